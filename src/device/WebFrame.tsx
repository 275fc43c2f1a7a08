import { useImperativeHandle, useRef } from 'react';
import { WebView } from 'react-native-webview';
import { clock } from './clock';
import { platform } from './platform';
import { useEndedPage } from './useEndedPage';
import { useOwnPages } from './useOwnPages';
import type { WebFrameProps } from './WebFrame.types';

/** How long after a touch the page may open something outside: it may ask its server first. */
const PRESS = 1000;
const IN_FRAME = /^(https?:|about:(blank|srcdoc)$)/i;

export function WebFrame({
  uri,
  title,
  style,
  referer,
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
  const { isOwn, ended } = useOwnPages(`${key} ${uri}`, uri);
  const touched = useRef(Number.NEGATIVE_INFINITY);
  return (
    <WebView<object>
      {...looks}
      {...ends}
      key={key}
      ref={view}
      source={{ uri, ...(referer && { headers: { Referer: referer } }) }}
      style={style}
      accessibilityLabel={title}
      injectedJavaScript={script}
      textZoom={100}
      // What the list leaves out would open outside of the app.
      originWhitelist={['*']}
      onTouchEnd={() => {
        touched.current = clock.steady();
      }}
      onShouldStartLoadWithRequest={({ url, isTopFrame }) => {
        if (stays ? isTopFrame === false || isOwn(url) : IN_FRAME.test(url)) return true;
        if (stays || clock.steady() - touched.current < PRESS) onLink?.(url);
        return false;
      }}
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
        ended(nativeEvent.url, code !== undefined);
        onLoadEnd?.(code === undefined ? {} : { code });
      }}
      onMessage={({ nativeEvent }) => {
        if (isOwn(nativeEvent.url)) onMessage?.(nativeEvent.data);
      }}
    />
  );
}
