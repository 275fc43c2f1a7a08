import { record } from './browser/calls';
import { platform } from './platform.web';
import type { Share } from './share.types';

export const share: Share = {
  open: async (content) => record('share.open', content),
  whatsApp: async (file, type) => record('share.whatsApp', file, type),
  hasWhatsApp: async () => platform.os() === 'android',
};
