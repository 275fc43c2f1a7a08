/*
 * Checks where chooseQuestions starts among twelve questions: 5 and 12 are kept, while 13, 0, -3,
 * NaN and undefined begin at the first.
 */
import { expect, test } from 'vitest';
import { chooseQuestions } from './launch';

const twelve = Array.from({ length: 12 }, (_, place) => place + 1);

test.each([
  [5, 5],
  [12, 12],
  [13, 1],
  [1, 1],
  [0, 1],
  [-3, 1],
  [Number.NaN, 1],
  [undefined, 1],
])('a start at %s begins with question %s', (offset, first) => {
  expect(chooseQuestions(twelve, offset)).toEqual(twelve.slice(first - 1));
});
