import { asked } from './browser/address';
import type { OS, Platform } from './platform.types';

let os: OS = asked('os') === 'ios' ? 'ios' : 'android';

export const platform: Platform = {
  os: () => os,
  version: () => (os === 'ios' ? '17.2' : '14'),
};

/** For tests; what was read at the start stays as it was. */
export const playPlatform = (played: OS) => {
  os = played;
};
