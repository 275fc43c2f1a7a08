import type { Attributes } from './engine/types';

const KEPT_OBJECTS = new Set(['eventData', 'student', 'demoTime']);

/** The entries that are plain, and the few objects that reports are made for. */
export const safeObject = (from: Attributes): Attributes =>
  Object.fromEntries(
    Object.entries(from).filter(
      ([key, value]) =>
        value != null && typeof value !== 'function' && (typeof value !== 'object' || KEPT_OBJECTS.has(key)),
    ),
  );
