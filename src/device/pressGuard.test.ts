import { expect, test } from 'vitest';
import { ignoreSecondTap, makePressGuard } from './pressGuard';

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

test('what lies beneath something closed hears no second tap', () => {
  const counts = makePressGuard();
  ignoreSecondTap(1000);
  expect([counts(1200, ['switch child']), counts(1300, ['switch child'])]).toEqual([false, true]);
});
