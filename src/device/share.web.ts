/*
 * Records each share with its content, then leaves the outcome to `sharing()`, which is told
 * nothing of it.
 */
import { answers } from './browser/answers';
import { record } from './browser/calls';
import { sharing } from './browser/sharing';
import { platform } from './platform.web';
import type { Share } from './share.types';

export const share: Share = {
  open(content) {
    record('share.open', content);
    return sharing();
  },
  whatsApp(file, type) {
    record('share.whatsApp', file, type);
    return sharing();
  },
  // The set answer counts only while the platform is Android.
  hasWhatsApp: async () => platform.os() === 'android' && answers.whatsApp,
};
