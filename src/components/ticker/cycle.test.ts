/*
 * Checks the ticker's arithmetic without running an animation: the position at given times, and
 * the start after a change.
 */
import { expect, test } from 'vitest';
import { getPosition, getStart } from './cycle';

/**
 * A slot takes 2500 ms and a cycle 7500, so 2250 is halfway through the first move: position 0.5.
 */
const three = { delay: 2000, transition: 500, items: 3 };

test('each item stands still and then makes room for the next, the last for the first', () => {
  const times = [-900, 0, 2000, 2250, 2500, 4500, 7000, 7250, 7500];
  const positions = times.map((time) => getPosition(time / 7500, three));
  expect(positions.map((position) => Math.round(position * 1000) / 1000)).toEqual([0, 0, 0, 0.5, 1, 1, 2, 2.5, 3]);
});

test.each([
  ['at first', 0, 0, 3, 0],
  ['in the second slot', 2800 / 7500, 7500, 4, 1 / 4],
  ['just after a slot began', 2510 / 7500, 7500, 4, 0],
  ['when the list has shrunk', 0.9, 7500, 2, 1],
])('starts %s', (_, progress, former, items, start) => {
  expect(getStart(progress, former, { ...three, items })).toBe(start);
});
