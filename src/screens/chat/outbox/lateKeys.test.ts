import { expect, test } from 'vitest';
import { noteCut, withoutCut } from './lateKeys';

test.each([
  ['a field that was never changed', ['Ok t', 'Ok to'], [' t', ' to']],
  ['the same word once more', ['Ok', 'Okay'], ['Ok', 'Okay']],
  ['other words, and then that one', ['N', 'Ok then'], ['N', 'Ok then']],
])('after "Ok" was sent: %s', (_, heard, counted) => {
  noteCut('t-7_par-1', 'Ok', 'Ok');
  expect(heard.map((field) => withoutCut('t-7_par-1', field))).toEqual(counted);
});
