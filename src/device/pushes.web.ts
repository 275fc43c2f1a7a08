import type { Pushes } from './push.types';

/** No push reaches a browser. */
export const pushes: Pushes = { showUnless() {} };
