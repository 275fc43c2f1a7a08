/*
 * Checks a program's label and the group it is offered under, side by side because the two can
 * differ.
 */
import { expect, test } from 'vitest';
import { getProgramLabel, groupPrograms } from './programKind';

// MATH_AND_CODING reads "Math" but stands under CODING; CHESS has neither label nor group.
test.each([
  [undefined, 'Others', ['OTHERS']],
  ['MATH_PLUS', 'Math', ['MATH']],
  ['CODING', 'Coding', ['CODING']],
  ['MATH_AND_CODING', 'Math', ['CODING']],
  ['CHESS', '', []],
])('a program of the type %s reads "%s" and is offered under %j', (program_type, label, groups) => {
  expect(getProgramLabel({ program_type })).toBe(label);
  expect(groupPrograms([{ program_type }]).map(({ name }) => name)).toEqual(groups);
});

test('no program, no label', () => expect(getProgramLabel(undefined)).toBe(''));
