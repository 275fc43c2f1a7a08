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
      onLoadStart={() => onLoadStart?.()}
      onLoadEnd={({ nativeEvent }) => onLoadEnd?.('code' in nativeEvent ? { code: nativeEvent.code } : {})}
      onMessage={({ nativeEvent }) => {
        if (originOf(nativeEvent.url) === originOf(uri)) onMessage?.(nativeEvent.data);
      }}
    />
  );
}
