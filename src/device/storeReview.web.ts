import { record } from './browser/calls';
import type { StoreReview } from './storeReview.types';

export const storeReview: StoreReview = {
  available: async () => true,
  ask: async () => record('storeReview.ask'),
};
