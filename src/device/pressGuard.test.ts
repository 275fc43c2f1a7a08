import { expect, test } from 'vitest';
import { ignoreSecondTap, makePressGuard, uncover } from './pressGuard';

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

test('a sheet that went at once takes the second tap along, but no press elsewhere or later', () => {
  const [close, beneath] = [makePressGuard(), makePressGuard()];
  const press = (time: number, pageX: number, pageY = 600) => beneath(time, [], { pageX, pageY });
  close(5000, [], { pageX: 200, pageY: 600 });
  uncover();
  expect([press(5200, 210), press(5210, 210, 500), press(5550, 210)]).toEqual([false, true, true]);
  expect(beneath(6000, [])).toBe(true);
});

test('a keyboard’s next press is meant for what has come to light', () => {
  const [choose, beneath] = [makePressGuard(), makePressGuard()];
  const spot = { pageX: 0, pageY: 0 };
  choose(7000, [], spot);
  uncover();
  expect(beneath(7100, [], spot)).toBe(true);
});

test('a press elsewhere in between ends the double tap', () => {
  const [close, beneath] = [makePressGuard(), makePressGuard()];
  const top = { pageX: 200, pageY: 40 };
  close(8000, [], top);
  uncover();
  beneath(8050, ['start'], { pageX: 200, pageY: 600 });
  expect(makePressGuard()(8100, [], top)).toBe(true);
});
