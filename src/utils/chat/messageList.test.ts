/*
 * Feeds messages into a chat's list one after another and compares the order that results, mostly
 * by the short names that `names` gives the rows. Rows of the service carry a sender and are
 * sorted by token; waiting photos have none and keep their place. The later tests follow a waiting
 * row through being taken, given back, refused and restored, which works through the `instead`
 * that `withMessage` leaves on a photo placed by a guess.
 */
import { expect, test } from 'vitest';
import { withFailedPhoto, withMessage, withPage, withReadMark, withSentPhoto, withWaitingAgain } from './messageList';
import type { ChatMessage } from './messages';

const CHANNEL = 't-7_par-1';
/**
 * A number becomes the last digit of a 17-digit token, so 1 to 5 are neighbours in time; a string
 * is the whole token. Without a sender the field `uuid` is left out, which makes the row one that
 * only the phone knows.
 */
const row = (timetoken: number | string, uuid: string | undefined, message: object): ChatMessage => ({
  channel: CHANNEL,
  timetoken: typeof timetoken === 'number' ? `1799748000000000${timetoken}` : timetoken,
  ...(uuid && { uuid }),
  message,
});
const text = (token: number) => row(token, 't-7', { type: 0, content: `${token}` });
const photo = (token: number, id: string, name = 'a.jpg', uuid = 'par-1') =>
  row(token, uuid, { type: 4, file: { id, name } });
/** The phone's clock is a year behind, or ahead. */
const waiting = (token: string, name = 'a.jpg') => row(token, undefined, { type: 5, file: { name, uri: token } });

type List = readonly ChatMessage[];
/**
 * Messages count as live here unless told otherwise, while `withMessage` itself assumes the
 * opposite.
 */
const all = (list: List, messages: List, isLive = true) =>
  messages.reduce((held, message) => withMessage(held, message, isLive), list);
/**
 * A waiting photo is shown by its token, since `waiting` uses that as `uri`: '1' may be a text or
 * a waiting row.
 */
const names = (list: List) => list.map(({ message }) => message.file?.id ?? message.file?.uri ?? message.content);

test('each message stands once and in its order, whichever way it comes', () => {
  const list = all([], [text(3), text(5), text(1), text(4), text(3), text(2)]);
  expect(names(list)).toEqual(['1', '2', '3', '4', '5']);
  expect(all(list, [text(2), text(5)])).toBe(list);
  // Kept by an older release as a number, which lost the last digit.
  const rounded = [{ ...text(5), timetoken: Number(text(5).timetoken) }];
  // As a number, 17997480000000005 ends in 4, and the two must still count as the same token.
  expect(all(rounded, [text(5)])).toBe(rounded);
});

test('what the service tells later of a message is added, and the own read mark stays', () => {
  const mark = { uuid: 'par-1', actionTimetoken: 1 };
  const marked = withReadMark([text(1), text(2)], text(1).timetoken, mark);
  expect(withReadMark(marked, text(1).timetoken, { ...mark, actionTimetoken: 2 })).toBe(marked);
  const delivered = [{ uuid: 'par-1', actionTimetoken: '1' }];
  const told = withMessage(marked, { ...text(1), actions: { receipt: { delivered } } });
  // The receipts are merged, so news of `delivered` doesn't wipe out `read`.
  expect(told[0]?.actions).toEqual({ receipt: { delivered, read: [mark] } });
});

test.each(['17682120000000000', '18312840000000000'])('a photo on its way stays where it was put: %s', (token) => {
  const list = all([text(1), waiting(token)], [text(3), text(2)]);
  expect(names(list)).toEqual(['1', token, '2', '3']);
  expect(names(all(list, [photo(4, 'f1')]))).toEqual(['1', '2', '3', 'f1']);
});

test('the first page of a chat stands above a photo that was sent before it came', () => {
  // The page goes in from its newest message on. Text 3 then stands above the waiting row when the
  // photo with token 2 comes, which is older and so can't be that row's, though the names agree.
  expect(names(withPage([waiting('1')], [text(1), photo(2, 'f1'), text(3)]))).toEqual(['1', 'f1', '3', '1']);
});

// The columns: rows held, messages that come, whether they are live, and the names expected.
test.each<[string, List, List, boolean, string[]]>([
  ['by its name', [waiting('1', 'a'), waiting('2', 'b')], [photo(3, 'f1', 'a')], true, ['2', 'f1']],
  ['the newest, if no name fits', [waiting('1', 'a'), waiting('2', 'b')], [photo(3, 'f1', 'c')], true, ['1', 'f1']],
  ['none for the teacher’s photo', [waiting('1')], [photo(3, 'f1', 'a.jpg', 't-7')], true, ['1', 'f1']],
  ['none for an older photo of that name', [text(4), waiting('1')], [photo(3, 'f1')], false, ['f1', '4', '1']],
  ['none by guess for a photo from history', [waiting('1', 'a')], [photo(3, 'f1', 'b')], false, ['f1', '1']],
  [
    'one for a file that is announced twice',
    [waiting('1'), waiting('2')],
    [photo(3, 'f1'), photo(5, 'f1')],
    true,
    ['2', 'f1'],
  ],
])('an own photo takes one waiting row: %s', (_, held, come, isLive, expected) =>
  expect(names(all(held, come, isLive))).toEqual(expected),
);

test('two photos of one name: the sending tells which row is whose, before or after the photo is back', () => {
  const held = [waiting('1'), waiting('2')];
  // The row now bears the file's id, which goes before the name: without it the first row would be
  // taken.
  const told = withSentPhoto(held, '2', 'f2');
  expect(names(all(told, [photo(3, 'f2')]))).toEqual(['1', 'f2']);
  // Guessed wrong: the first row was taken for the second photo.
  const guessed = all(held, [photo(3, 'f2')]);
  expect(names(guessed)).toEqual(['2', 'f2']);
  // File f2 is already there, so the row of token 2 gives way to the one that was wrongly taken.
  const mended = withSentPhoto(guessed, '2', 'f2');
  expect(names(mended)).toEqual(['1', 'f2']);
  expect(names(withSentPhoto(all(mended, [photo(4, 'f1')]), '1', 'f1'))).toEqual(['f2', 'f1']);
});

test('a refused photo stays when the family’s other phone sends one, before or after the refusal', () => {
  const refused = withFailedPhoto([waiting('1')], '1', true);
  expect(names(all(refused, [photo(3, 'f1')]))).toEqual(['1', 'f1']);
  const taken = all([waiting('1')], [photo(3, 'f1')]);
  expect(names(taken)).toEqual(['f1']);
  // The row comes back below the photo that took it, marked as refused, so f2 finds no row to
  // take.
  const back = withFailedPhoto(taken, '1', true);
  expect(names(all(back, [photo(4, 'f2')]))).toEqual(['f1', '1', 'f2']);
});

test('at the next start a photo waits again whose place another one took, unless it has arrived', () => {
  const taken = all([text(1), waiting('1')], [photo(3, 'other')]);
  expect(names(withWaitingAgain(taken))).toEqual(['1', '1', 'other']);
  // The sending names the file of token 1, which clears the `instead` on the other photo: nothing
  // is left to restore.
  const sent = withSentPhoto(all(taken, [photo(4, 'own')]), '1', 'own');
  expect(names(withWaitingAgain(sent))).toEqual(['1', 'other', 'own']);
});
