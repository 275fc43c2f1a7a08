import { InteractionManager } from 'react-native-web';

/** Milliseconds at a time. */
const MOST = 16;

export const lists = {
  /**
   * A browser's lists draw what comes next when it is idle. A busy machine, or one without a graphics card, isn't for a
   * quarter of a minute, and a page ended in white until then.
   */
  drawSoon: () => InteractionManager.setDeadline(MOST),
};
