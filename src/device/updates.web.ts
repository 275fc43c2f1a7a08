/*
 * Records both checks, the script's with its deployment key, and looks for no update.
 */
import { record } from './browser/calls';
import type { Updates } from './push.types';

export const updates: Updates = {
  checkApp: () => record('updates.checkApp'),
  checkScript: async (deploymentKey) => record('updates.checkScript', deploymentKey),
};
