import { record } from './browser/calls';
import type { Orientation } from './orientation.types';

/** A window has the shape that its owner gives it. */
export const orientation: Orientation = {
  lockPortrait: async () => record('orientation.lockPortrait'),
  lockLandscape: async () => record('orientation.lockLandscape'),
};
