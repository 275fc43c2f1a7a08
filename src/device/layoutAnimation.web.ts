/*
 * Records both calls and animates nothing, so callers need no special case for the browser.
 */
import { record } from './browser/calls';
import type { LayoutAnimation } from './layoutAnimation.types';

/** In the browser layouts jump. */
export const layoutAnimation: LayoutAnimation = {
  enable: () => record('layoutAnimation.enable'),
  next: (config) => record('layoutAnimation.next', config),
};
