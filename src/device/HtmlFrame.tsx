import { useState } from 'react';
import { WebView } from 'react-native-webview';
import { FONT_FOLDER } from './fontSource';
import { htmlPage, leadsTo } from './htmlPage';
import { useEndedPage } from './useEndedPage';
import type { HtmlFrameProps } from './WebFrame.types';

const TELL_HEIGHT = `
  new ResizeObserver(() => ReactNativeWebView.postMessage(String(document.documentElement.offsetHeight)))
    .observe(document.documentElement);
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
