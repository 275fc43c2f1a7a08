import type { SignedInStart } from './pageAddress.types';

/** Only a page has an address: a phone's app starts as it was left. */
export const linksForced = false;
export const signedInStart = (): SignedInStart | null => null;
export const galleryAsked: string | null = null;
