/*
 * Passes both calls straight to expo-store-review, adding nothing.
 */
import { isAvailableAsync, requestReview } from 'expo-store-review';
import type { StoreReview } from './storeReview.types';

export const storeReview: StoreReview = { available: isAvailableAsync, ask: requestReview };
