/*
 * Plays presses with made-up times and places against the guards, and checks which of them count.
 * The guards share one last press across the whole module, so the order in which they are made and
 * pressed decides the outcome.
 */
import { beforeEach, expect, test } from 'vitest';
import { countPressInGame, makePressGuard, uncover } from './pressGuard';

/** The presses of each test come long after those of the one before. */
let start = 0;
beforeEach(() => {
  start += 10_000;
});

const view = (isConnected = true) => ({ isConnected });
/**
 * A press at 0 gets 0 for its height too, and one without a place gets none: neither is ever near
 * another.
 */
const at = (pageX?: number, pageY = pageX && 600, currentTarget = view()) => ({
  nativeEvent: { pageX, pageY },
  currentTarget,
});

test.each([
  { presses: [0, 200], count: [0] },
  { presses: [0, 300], count: [0, 300] },
  { presses: [0, 350], count: [0, 350] },
  { presses: [0, 200, 390], count: [0] },
  { presses: [0, 100, 200, 300, 400, 500], count: [0, 400] },
])('of presses at $presses ms those at $count count', ({ presses, count }) => {
  const [button, next] = [makePressGuard(), () => makePressGuard()];
  // With presses at 0, 200 and 390 the last is 190 ms after the one before and 390 after the
  // counted one, so it is dropped; at 400 it would count.
  expect(presses.filter((time) => button(start + time, ['act'], at(200)))).toEqual(count);
  // The same holds where the first press brings another button.
  start += 5000;
  button(start, ['act'], at(200));
  // Made only after the press above, so this guard is new to the spot.
  const other = next();
  const onOther = presses.slice(1).filter((time) => other(start + time, ['go on'], at(200)));
  expect(onOther).toEqual(count.slice(1));
});

const after = (first: ReturnType<typeof at>, second: ReturnType<typeof at>, isNew: boolean) => {
  // Both exist before the first press, so the old one is dropped only if what was pressed has
  // gone.
  const [button, old] = [makePressGuard(), makePressGuard()];
  button(start, [], first);
  return (isNew ? makePressGuard() : old)(start + 200, [], second);
};

test.each([
  { press: 'what came under the finger', first: at(200), second: at(210), isNew: true, counts: false },
  { press: 'what came elsewhere', first: at(200), second: at(200, 500), isNew: true, counts: true },
  { press: 'a neighbour close by', first: at(200), second: at(210), isNew: false, counts: true },
  { press: 'what lay beneath', first: at(200, 600, view(false)), second: at(210), isNew: false, counts: false },
  { press: 'what came, by keyboard', first: at(0), second: at(0), isNew: true, counts: true },
  { press: 'what came, by a screen reader', first: at(), second: at(), isNew: true, counts: true },
])('200 ms after a press one on $press counts: $counts', ({ first, second, isNew, counts }) => {
  expect(after(first, second, isNew)).toBe(counts);
});

test('what lies beneath a sheet that has left hears no second half, though the sheet may still be drawn', () => {
  const [close, beneath] = [makePressGuard(), makePressGuard()];
  close(start, [], at(200));
  uncover();
  // The first is 10 away from the closing press and dropped; the second is 100 away in height and
  // counts.
  expect([beneath(start + 200, [], at(210)), beneath(start + 210, [], at(210, 500))]).toEqual([false, true]);
});

test('a button that changes what it does counts at once', () => {
  const button = makePressGuard();
  const press = (time: number, action: string) => button(start + time, [action], at(200));
  // The second press has another action than the first and counts; the third repeats it 50 ms
  // later.
  expect([press(0, 'open'), press(50, 'close'), press(100, 'close')]).toEqual([true, true, false]);
});

test('a press elsewhere in between ends the double tap', () => {
  const [close, begin] = [makePressGuard(), makePressGuard()];
  close(start, [], at(200, 40));
  begin(start + 50, [], at(200));
  // A new guard at the old spot, but the last press was 560 lower, so it isn't a second half.
  expect(makePressGuard()(start + 100, [], at(200, 40))).toBe(true);
  expect([begin(start + 150, [], at(200)), close(start + 200, [], at(200, 40))]).toEqual([true, true]);
});

test('the second half of a press that closed a game falls on nothing', () => {
  const beneath = makePressGuard();
  countPressInGame(start);
  // A game's press has no place, so it matches any spot. The dropped press at 200 starts the quiet
  // time anew, and 500 is just 300 ms later.
  expect([beneath(start + 200, [], at(300)), beneath(start + 500, [], at(300))]).toEqual([false, true]);
});
