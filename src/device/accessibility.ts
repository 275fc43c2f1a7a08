/*
 * Keeps the last known motion setting, so that it can be read without waiting; the first answer
 * and later changes both pass through `note`.
 */
import { AccessibilityInfo } from 'react-native';
import type { Accessibility } from './accessibility.types';

let reduced = false;
const listeners = new Set<() => void>();
const note = (now: boolean) => {
  reduced = now;
  for (const listener of listeners) listener();
};
// Until this answers, and if it fails, `reduced` stays false.
AccessibilityInfo.isReduceMotionEnabled().then(note, () => {});
AccessibilityInfo.addEventListener('reduceMotionChanged', note);

export const accessibility: Accessibility = {
  reducedMotion: () => reduced,
  subscribe(listener) {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
  announce: (text) => AccessibilityInfo.announceForAccessibility(text),
};
