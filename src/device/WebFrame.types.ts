import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type WebFrameHandle = {
  reload(): void;
  /** Runs the script in the page. */
  run(script: string): void;
  /** Posts the text to the page, which hears it as a "message" event. */
  post(text: string): void;
};

export type WebFrameProps = {
  uri: string;
  /** What the page is, for those who can't see it. */
  title: string;
  style?: StyleProp<ViewStyle>;
  /** The address that the page is told it was opened from. A browser tells its own. */
  referer?: string;
  /** A script to run whenever a page has loaded. */
  script?: string;
  /** No link leads the frame to another origin. A browser can't forbid that, but hears nobody else either. */
  stays?: boolean;
  /** Gets the links to elsewhere of a page that stays; of others what somebody presses and no frame can show. */
  onLink?: (url: string) => void;
  bounces?: boolean;
  showsVerticalScrollIndicator?: boolean;
  /** The phone has ended the page, which loads anew and knows nothing of before. */
  onEnd?: () => void;
  onLoadStart?: () => void;
  /** With a `code` when the page could not be loaded. */
  onLoadEnd?: (end: { code?: number }) => void;
  /** Texts that the page posts. Pages from elsewhere, where a link may lead, are not heard: see `useOwnPages`. */
  onMessage?: (text: string) => void;
  ref?: Ref<WebFrameHandle>;
};

export type HtmlFrameProps = {
  html: string;
  css?: string;
  title: string;
  /** Links to the web open outside of the frame. */
  onLink: (url: string) => void;
};
