import { useState } from 'react';
import { WebView } from 'react-native-webview';
import { FONT_FOLDER } from './fontSource';
import { htmlPage, leadsTo } from './htmlPage';
import { useEndedPage } from './useEndedPage';
import type { HtmlFrameProps } from './WebFrame.types';

// Also at once: a phone may draw nothing, and so observe nothing, of a page that has no height yet.
const TELL_HEIGHT = `
  const tell = () => ReactNativeWebView.postMessage(String(document.documentElement.offsetHeight));
  new ResizeObserver(tell).observe(document.documentElement);
  tell();
  true;`;

/** A piece of HTML as tall as its content. */
export function HtmlFrame({ html, css = '', title, onLink }: HtmlFrameProps) {
  const [height, setHeight] = useState(0);
  const [key, ends] = useEndedPage();
  return (
    <WebView<object>
      {...ends}
      key={key}
      source={{ html: htmlPage(html, css), baseUrl: FONT_FOLDER }}
      originWhitelist={['*']}
      style={{ height, backgroundColor: 'transparent' }}
      containerStyle={{ flex: 0, height }}
      scrollEnabled={false}
      bounces={false}
      textZoom={100}
      accessibilityLabel={title}
      injectedJavaScript={TELL_HEIGHT}
      onMessage={({ nativeEvent }) => setHeight(Number(nativeEvent.data) || 1)}
      onShouldStartLoadWithRequest={({ url }) => {
        const way = leadsTo(url, FONT_FOLDER);
        if (way === 'outside') onLink(url);
        return way === 'inside';
      }}
    />
  );
}
