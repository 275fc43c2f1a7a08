import { useState } from 'react';
import { WebView } from 'react-native-webview';
import type { HtmlFrameProps } from './WebFrame.types';

const TELL_HEIGHT = `
  new ResizeObserver(() => ReactNativeWebView.postMessage(String(document.documentElement.offsetHeight)))
    .observe(document.documentElement);
  true;`;

/** A piece of HTML as tall as its content. */
export function HtmlFrame({ html, css = '', title, onLink }: HtmlFrameProps) {
  const [height, setHeight] = useState(0);
  const page = `<meta name="viewport" content="width=device-width, initial-scale=1"><style>${css}</style>${html}`;
  return (
    <WebView<object>
      source={{ html: page, baseUrl: '' }}
      originWhitelist={['*']}
      style={{ height }}
      scrollEnabled={false}
      accessibilityLabel={title}
      injectedJavaScript={TELL_HEIGHT}
      onMessage={({ nativeEvent }) => setHeight(Number(nativeEvent.data) || 0)}
      onShouldStartLoadWithRequest={({ url }) => {
        if (!url.startsWith('http')) return true;
        onLink(url);
        return false;
      }}
    />
  );
}
