// @vitest-environment node
import { describe, expect, test, vi } from 'vitest';
import { makeChannel } from './channel';
import { NEW_PAGE, pageAfter } from './page';
import { getGroups, getPosition, getShownItems, itemNumber } from './position';
import { getEventScript, readPageEvent } from './protocol';
import { getBand, getTime, getTimeSpent, makeStopwatch } from './stopwatch';

/**
 * Goes through the real reader, so data that fails its checks is dropped here as well. The cast
 * hides the null that an unknown name would give.
 */
const page = (name: string, data?: object) => readPageEvent(JSON.stringify({ name, data })) as never;

describe('the script for the page', () => {
  // Without data an empty object is sent. In the last case é is below 256 and takes two digits,
  // the dash takes four after a `u`, and the backslash is doubled by JSON before each of the two
  // is escaped.
  test.each([
    [undefined, '%7B%7D'],
    [{ itemIndex: 2, questionIndex: 0 }, '%7B%22itemIndex%22%3A2%2C%22questionIndex%22%3A0%7D'],
    [{ text: "é—'\\" }, '%7B%22text%22%3A%22%E9%u2014%27%5C%5C%22%7D'],
  ])('%j', (data, written) => expect(getEventScript('SUBMIT_SHEET', data)).toContain(`data: '${written}'`));
});

// "3" and "null" are proper JSON but no records. "constructor" and "toString" are found on any
// plain object by inheritance, so they show that only the list's own names count.
test.each(['no JSON', '3', 'null', '{}', '{"name":"constructor"}', '{"name":"toString","data":{}}'])(
  'the page says %s: nothing happens',
  (said) => expect(readPageEvent(said)).toBeNull(),
);

describe('the channel', () => {
  const start = () => {
    const heard: string[] = [];
    // Notes only the event's name, which comes first in the script. A script without one is noted
    // whole, so that a failing test shows it.
    const run = (script: string) => heard.push(script.match(/name: '(\w+)'/)?.[1] ?? script);
    return { heard, run, channel: makeChannel() };
  };

  test('a second press is lost, a sheet that is handed in waits', () => {
    const { heard, run, channel } = start();
    channel.send(run, 'CHANGE_QUESTION');
    channel.send(run, 'CHANGE_QUESTION');
    channel.send(run, 'SUBMIT_SHEET');
    // Neither of these answers an event: the change of question is still awaited, and the sheet
    // goes on waiting.
    for (const name of ['READY', 'ITEM_CHANGED']) channel.heard(run, page(name));
    expect(heard).toEqual(['CHANGE_QUESTION']);
    channel.heard(run, page('QUESTION_CHANGED'));
    expect(heard).toEqual(['CHANGE_QUESTION', 'SUBMIT_SHEET']);
    // The sheet is already the awaited event, so this press is neither run nor kept. The answer
    // after it finds nothing waiting, and the count stays at two.
    channel.send(run, 'SUBMIT_SHEET');
    channel.heard(run, page('SHEET_SUBMITTED'));
    expect(heard).toHaveLength(2);
  });

  test('of several measures only the last is told', () => {
    const { channel } = start();
    const run = vi.fn();
    // The first goes out at once. The other two wait under the same key, so 3 takes the place of
    // 2. INITIALIZED then sends it, and FULLY_LOADED finds nothing more to send.
    for (const gap of [1, 2, 3]) channel.send(run, 'INIT', { gap });
    channel.heard(run, page('INITIALIZED'));
    channel.heard(run, page('FULLY_LOADED'));
    expect(run.mock.calls.flat()).toEqual([getEventScript('INIT', { gap: 1 }), getEventScript('INIT', { gap: 3 })]);
  });
});

const open = { loaded: true, completed: false };
const done = { loaded: true, completed: true };
/**
 * Compares with the `done` object itself, so an equal copy wouldn't count as completed.
 */
const item = (...questions: object[]) => ({
  completed: questions.every((one) => one === done),
  questions,
});
/**
 * The usual sheet has two loaded questions in its first item, one done and one open. The second
 * item has a single question that isn't loaded yet.
 */
const at = (itemIndex: number, questionIndex: number, items = [item(done, open), item({ completed: false })]) => ({
  itemIndex,
  questionIndex,
  items,
});

test('what comes without a position keeps the last one, without controls shows none', () => {
  const navigation = at(0, 1);
  const before = pageAfter(NEW_PAGE, page('FULLY_LOADED', { navigation, controls: { checkButton: true } }));
  expect(before).toMatchObject({ sheetLoaded: true, navigation, controls: { checkButton: true } });
  // With new measures it begins again, and tells of what it has loaded only once.
  expect(pageAfter(before, page('INITIALIZED')).sheetLoaded).toBe(true);
  // The event brings no data, so the navigation stays and the controls are emptied. `toEqual`
  // passes over the `given: undefined` that this event also sets.
  expect(pageAfter(before, page('QUESTION_SUBMITTED'))).toEqual({ ...before, controls: {} });
  // An item that is no record spoils the whole navigation, so the page keeps the position it had.
  const broken = { itemIndex: 0, questionIndex: 0, items: [null] };
  expect(pageAfter(before, page('QUESTION_CHANGED', { navigation: broken })).navigation).toEqual(navigation);
});

// Each case checks only the fields it names. The same open question blocks the way forward in
// LINEAR mode but not in OPEN. A next question that isn't loaded is still returned, with its arrow
// disabled. Place 99, -4 is pulled back to item 1, question 0.
test.each([
  ['first question', at(0, 0), 'LINEAR', { backwardDisabled: true, forwardDisabled: false, lonelyQuestion: false }],
  ['an open question, in order', at(0, 1, [item(done, open), item(open)]), 'LINEAR', { forwardDisabled: true }],
  ['an open question, in any order', at(0, 1, [item(done, open), item(open)]), 'OPEN', { forwardDisabled: false }],
  ['the next one is on its way', at(0, 1), 'OPEN', { forwardDisabled: true, next: { itemIndex: 1, questionIndex: 0 } }],
  [
    'last question',
    at(1, 0),
    'OPEN',
    { forwardDisabled: true, next: undefined, previous: { itemIndex: 0, questionIndex: 1 }, lonelyQuestion: true },
  ],
  ['a place beyond the sheet', at(99, -4), 'OPEN', { itemIndex: 1, questionIndex: 0, forwardDisabled: true }],
])('%s', (_, navigation, mode, position) => expect(getPosition(navigation, mode)).toMatchObject(position));

test('who goes in order sees the tiles up to the first open one', () => {
  const items = Array.from({ length: 10 }, (_, place) => item(place < 3 ? done : open));
  const tiles = (mode: string, list = items) =>
    getGroups(getShownItems(list, mode)).map((group) =>
      group.items.map((_, place) => itemNumber(group.baseIndex + place)),
    );
  // Items 0 to 2 are done and item 3 is the first open one, so four tiles are shown: a row of
  // three and a row of one.
  expect(tiles('LINEAR')).toEqual([['01', '02', '03'], ['04']]);
  // Ten items in rows of three make four rows, the last with one tile.
  expect(tiles('OPEN').at(-1)).toEqual(['10']);
  // With no open item nothing is cut off.
  expect(tiles('LINEAR', [item(done), item(done)])).toEqual([['01', '02']]);
});

describe('the stopwatch', () => {
  test('rests with the app, and tells every ten seconds', () => {
    const watch = makeStopwatch(300, 0);
    // Exactly ten seconds isn't enough: a sync is due only after more than that.
    expect(watch.beat(10_000)).toEqual({ spent: 310, isSyncDue: false });
    expect(watch.resume(10_500)).toBe(false);
    watch.pause(11_000);
    expect(watch.resume(41_000)).toBe(true);
    // The pause from 11,000 to 41,000 moves the start by 30,000, so 12 seconds are added to the
    // 300. The sync doesn't leave the pause out: its last mark is still 0, so it is due.
    expect(watch.beat(42_000)).toEqual({ spent: 312, isSyncDue: true });
    expect(watch.beat(43_000).isSyncDue).toBe(false);
  });

  // Parts of a second are cut off, not rounded: 598.8 is 9 minutes and 58.
  test.each([
    [600, '00 : 10 : 00'],
    [598.8, '00 : 09 : 58'],
    [3700, '01 : 01 : 40'],
  ])('%s seconds are %s', (seconds, text) => expect(getTime(seconds)).toBe(text));

  // Compares the very same arrays, not equal ones. 66.68 is twice 33.34 and so opens the last
  // band, which 100 still belongs to.
  test.each([
    [33.33, 0],
    [33.34, 1],
    [66.68, 2],
    [100, 2],
  ])('at %s %% the bar has colour %i', (progress, band) =>
    expect(getBand(progress)).toBe([getBand(0), getBand(50), getBand(90)][band]),
  );

  // A key that is there without a value counts as zero, so the other count wins. A key that isn't
  // there at all gives zero for both.
  test.each([
    [{ time_spent: 300, vm_time_spent: 420 }, 420],
    [{ time_spent: 300, vm_time_spent: undefined }, 300],
    [{ time_spent: 300 }, 0],
  ])('%j begins at %i', (node, spent) => expect(getTimeSpent(node)).toBe(spent));
});
