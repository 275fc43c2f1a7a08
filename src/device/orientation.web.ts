import { record } from './browser/calls';
import type { Orientation } from './orientation.types';

/** A window has the shape that its owner gives it: in an upright one the page's style lays the app on its side. */
const lie = (isLandscape: boolean) => document.documentElement.classList.toggle('landscape', isLandscape);

export const orientation: Orientation = {
  async lockPortrait() {
    record('orientation.lockPortrait');
    lie(false);
  },
  async lockLandscape() {
    record('orientation.lockLandscape');
    lie(true);
  },
};
