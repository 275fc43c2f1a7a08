import type { Attributes } from '../engine/types';

/** The vendors' native sides take what JSON can hold: dates go as text, functions not at all. */
export const nativeValues = (attributes?: Attributes): Attributes => JSON.parse(JSON.stringify(attributes ?? {}));
