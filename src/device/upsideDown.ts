/*
 * Gives undefined for every list, so there is nothing to undo.
 */
import type { UpsideDown } from './upsideDown.types';

export const upsideDown: UpsideDown = { settle: () => undefined };
