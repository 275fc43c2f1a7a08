import { useImperativeHandle, useRef } from 'react';
import { WebView } from 'react-native-webview';
import { originOf } from './origin';
import type { WebFrameProps } from './WebFrame.types';

export function WebFrame({
  uri,
  title,
  style,
  script,
  onLoadStart,
  onLoadEnd,
  onMessage,
  ref,
  ...looks
}: WebFrameProps) {
  const view = useRef<WebView<object>>(null);
  const refusal = useRef<number>(undefined);
  useImperativeHandle(ref, () => ({
    reload: () => view.current?.reload(),
    run: (text) => view.current?.injectJavaScript(text),
    post: (text) => view.current?.postMessage(text),
  }));
  return (
    <WebView<object>
      {...looks}
      ref={view}
      source={{ uri }}
      style={style}
      accessibilityLabel={title}
      injectedJavaScript={script}
      allowsInlineMediaPlayback
      allowsFullscreenVideo
      mediaPlaybackRequiresUserAction
      renderError={() => <></>}
      onLoadStart={() => {
        refusal.current = undefined;
        onLoadStart?.();
      }}
      // The server's words for a failure load like any page.
      onHttpError={({ nativeEvent }) => {
        refusal.current = nativeEvent.statusCode;
      }}
      onLoadEnd={({ nativeEvent }) => {
        const code = 'code' in nativeEvent ? nativeEvent.code : refusal.current;
        onLoadEnd?.(code === undefined ? {} : { code });
      }}
      onMessage={({ nativeEvent }) => {
        if (originOf(nativeEvent.url) === originOf(uri)) onMessage?.(nativeEvent.data);
      }}
    />
  );
}
