/*
 * Checks which state a chapter shows and whether that counts as locked, with locking switched on
 * and off.
 */
import { expect, test } from 'vitest';
import { getShownState, isLocked } from './chapterState';

// TEACHER_LOCKED hides STARTED only while locking is enabled; LOCKED holds even beside
// TEACHER_UNLOCKED.
test.each([
  ['STARTED', 'TEACHER_LOCKED', true, 'TEACHER_LOCKED', true],
  ['STARTED', 'TEACHER_LOCKED', false, 'STARTED', false],
  ['LOCKED', 'TEACHER_UNLOCKED', true, 'LOCKED', true],
  ['LEARNT', 'SYSTEM_UNLOCKED', true, 'LEARNT', false],
  ['MASTERED', undefined, true, 'MASTERED', false],
])('%s with %s, locks count: %s', (state, lock_state, isLockingEnabled, shown, locked) => {
  expect(getShownState({ state, lock_state }, isLockingEnabled)).toBe(shown);
  expect(isLocked(shown)).toBe(locked);
});
