/*
 * Reads the motion setting straight from the browser's media query, so nothing is stored here.
 * Where `matchMedia` doesn't exist, motion isn't reduced and subscribing does nothing.
 */
import type { Accessibility } from './accessibility.types';
import { record } from './browser/calls';

const media = globalThis.matchMedia?.('(prefers-reduced-motion: reduce)');

export const accessibility: Accessibility = {
  reducedMotion: () => media?.matches ?? false,
  subscribe(listener) {
    media?.addEventListener('change', listener);
    return () => media?.removeEventListener('change', listener);
  },
  // The page's alerts are read out by themselves.
  announce: (text) => record('accessibility.announce', text),
};
