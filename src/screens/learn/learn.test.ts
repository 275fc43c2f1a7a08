/*
 * Checks what a family is shown for its dial code, and that a plan lists no feature it lacks.
 */
import { expect, test } from 'vitest';
import { getOfferingList, withPlan } from './course/planOfferings';
import { mathCreditsOf, standardsOf } from './credits';

test.each([
  ['91', 'CBSE and ICSE', 'stem cbse icse edu_forum'],
  ['1', 'Common Core state', 'stem common_core edu_forum'],
  ['971', 'CBSE', 'stem cbse edu_forum'],
  ['44', 'Common Core state', 'stem cambridge_international edu_forum'],
  ['49', 'Common Core state', 'stem common_core cambridge_international edu_forum'],
])('parents with +%s read of %s standards', (code, standards, credits) => {
  // 44 has credits of its own but no entry among the standards, and 49 has neither: both fall
  // back.
  expect(standardsOf(code).join(' and ')).toBe(standards);
  expect(mathCreditsOf(code).join(' ')).toBe(credits);
});

test('a plan promises only what it holds', () => {
  // The feature set to false must leave no heading, and the order of the others counts too.
  const rows = getOfferingList({ no_of_classes: 8, teacher_selection: true, learning_evolution: false }, 2);
  expect(rows.map(({ heading }) => heading)).toEqual(['Live Classes', 'Class Frequency', 'Teacher Selection']);
  expect(withPlan([{ plans: [] }, { plans: [{}] }])).toHaveLength(1);
});
