import type { UpsideDown } from './upsideDown.types';

export const upsideDown: UpsideDown = { turnWheel: () => undefined };
