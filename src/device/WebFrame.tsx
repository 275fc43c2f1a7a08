import { useImperativeHandle, useRef } from 'react';
import { WebView } from 'react-native-webview';
import { originOf } from './origin';
import { platform } from './platform';
import { useEndedPage } from './useEndedPage';
import type { WebFrameProps } from './WebFrame.types';

export function WebFrame({
  uri,
  title,
  style,
  script,
  stays = false,
  onLink,
  onEnd,
  onLoadStart,
  onLoadEnd,
  onMessage,
  ref,
  ...looks
}: WebFrameProps) {
  const view = useRef<WebView<object>>(null);
  const refusal = useRef<number>(undefined);
  const [key, ends] = useEndedPage(onEnd);
  useImperativeHandle(ref, () => ({
    reload: () => view.current?.reload(),
    run: (text) => view.current?.injectJavaScript(text),
    post: (text) => view.current?.postMessage(text),
  }));
  const isOwn = (url: string) => originOf(url) === originOf(uri);
  // What the list leaves out would open outside of the app.
  const bound = stays && {
    originWhitelist: ['*'],
    onShouldStartLoadWithRequest: ({ url, isTopFrame }: { url: string; isTopFrame: boolean }) => {
      if (isTopFrame === false || isOwn(url)) return true;
      onLink?.(url);
      return false;
    },
  };
  return (
    <WebView<object>
      {...looks}
      {...bound}
      {...ends}
      key={key}
      ref={view}
      source={{ uri }}
      style={style}
      accessibilityLabel={title}
      injectedJavaScript={script}
      textZoom={100}
      // Else Android opens a link for a new window where nobody sees it.
      setSupportMultipleWindows={false}
      allowsInlineMediaPlayback
      allowsFullscreenVideo
      mediaPlaybackRequiresUserAction
      renderError={() => <></>}
      onLoadStart={({ nativeEvent }) => {
        // Android tells of every new address: a page that changes its own, or a failure, ends no more.
        if (nativeEvent.loading || platform.os() === 'ios') onLoadStart?.();
      }}
      // The server's words for a failure load like any page. Android tells of the refusal before the start.
      onHttpError={({ nativeEvent }) => {
        refusal.current = nativeEvent.statusCode;
      }}
      onLoadEnd={({ nativeEvent }) => {
        const code = 'code' in nativeEvent ? nativeEvent.code : refusal.current;
        refusal.current = undefined;
        onLoadEnd?.(code === undefined ? {} : { code });
      }}
      onMessage={({ nativeEvent }) => {
        if (isOwn(nativeEvent.url)) onMessage?.(nativeEvent.data);
      }}
    />
  );
}
