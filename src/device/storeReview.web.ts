/*
 * Takes availability from `answers.storeReview`; asking shows no prompt and is only recorded.
 */
import { answers } from './browser/answers';
import { record } from './browser/calls';
import type { StoreReview } from './storeReview.types';

export const storeReview: StoreReview = {
  available: async () => answers.storeReview,
  ask: async () => record('storeReview.ask'),
};
