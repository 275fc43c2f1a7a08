/*
 * Adds no styles on phones: `row` is left out.
 */
import type { Snapping } from './snapping.types';

export const snapping: Snapping = { item: () => undefined };
