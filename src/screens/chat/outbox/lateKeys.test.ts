/*
 * Checks that words cut out on sending stay out when the field is heard of late, while the same
 * words typed anew are kept.
 */
import { expect, test } from 'vitest';
import { noteCut, withoutCut } from './lateKeys';

// The title doubles as the channel, so no case meets another's cuts. "Ok t" loses "Ok", but a bare
// "Ok" equals the field as last heard and counts as new.
test.each([
  ['a field that was never changed', ['Ok t', 'Ok to'], [' t', ' to']],
  ['the same word once more', ['Ok', 'Okay'], ['Ok', 'Okay']],
  ['other words, and then that one', ['N', 'Ok then'], ['N', 'Ok then']],
])('after "Ok" was sent: %s', (chat, heard, counted) => {
  noteCut(chat, 'Ok', 'Ok');
  expect(heard.map((field) => withoutCut(chat, field))).toEqual(counted);
});

test.each([
  ['both still stand in the field', 'Ok then, b', ', b'],
  ['only the second does', ' then, b', ', b'],
])('after "Ok" and " then" were sent by somebody who types on: %s', (chat, heard, counted) => {
  noteCut(chat, 'Ok', 'Ok');
  expect(withoutCut(chat, 'Ok then')).toBe(' then');
  noteCut(chat, ' then', ' then');
  expect(withoutCut(chat, heard)).toBe(counted);
  expect(withoutCut(chat, 'New')).toBe('New');
});
