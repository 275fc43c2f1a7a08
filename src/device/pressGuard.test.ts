import { expect, test } from 'vitest';
import { makePressGuard } from './pressGuard';

test.each([
  { presses: [0, 200], count: [0] },
  { presses: [0, 300], count: [0, 300] },
  { presses: [0, 350], count: [0, 350] },
  { presses: [0, 200, 390], count: [0] },
  { presses: [0, 100, 200, 300, 400, 500], count: [0, 400] },
])('of presses at $presses ms those at $count count', ({ presses, count }) => {
  const counts = makePressGuard();
  expect(presses.filter((time) => counts(time, ['act']))).toEqual(count);
});

test('a press that would do something else counts at once', () => {
  const counts = makePressGuard();
  expect([counts(0, ['open']), counts(50, ['close']), counts(100, ['close'])]).toEqual([true, true, false]);
});
