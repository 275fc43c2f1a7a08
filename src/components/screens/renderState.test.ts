/*
 * Checks the plain state functions behind the screens without drawing anything: how records are
 * merged, what a screen shows after each change, how a web page moves between its states and how
 * repeated keys are told apart. The screen cases replay a series of records through `drawn`, which
 * carries the memory from step to step as the hook does between draws.
 */
import { describe, expect, test } from 'vitest';
import { uniqueKeys } from './keys';
import { FIRST_LOAD, type PageEvent, pageState } from './pageState';
import { decide, getResourceState, NOTHING_YET, type RenderMode, remember } from './renderState';

const RECORDS = {
  new: {},
  loading: { isProcessing: true },
  loaded: { isProcessed: true },
  failed: { isProcessingFailed: true },
};
type Name = keyof typeof RECORDS;

// An empty list counts as loaded because `every` holds for no records, and a load under way
// outranks a failure.
test.each<[Name[], string]>([
  [[], 'loaded'],
  [['new'], ''],
  [['loaded', 'loaded'], 'loaded'],
  [['loaded', 'loading'], 'loading'],
  [['failed', 'loading'], 'loading'],
  [['failed', 'loaded'], 'failed'],
])('the records %j count as "%s"', (names, expected) => {
  const state = getResourceState(names.map((name) => RECORDS[name]));
  // Collecting the names of all set flags also proves that no second flag is on.
  expect(Object.entries(state).flatMap(([name, is]) => (is ? name : []))).toEqual(expected ? [expected] : []);
});

/** What is drawn after each change of the one record. */
function drawn(mode: RenderMode, names: Name[]) {
  let memory = NOTHING_YET;
  return names.map((name) => {
    const state = getResourceState(RECORDS[name]);
    memory = remember(memory, state);
    const { awaited, ...shown } = decide(state, memory, mode);
    // The order matters: a failure hides content, so it is asked about first.
    if (shown.shouldRenderFailure) return 'failure';
    if (shown.shouldRenderContent) return shown.shouldRenderSyncLoader ? 'content, dots' : 'content';
    return awaited ? 'rocket soon' : 'nothing';
  });
}

describe('a screen', () => {
  test.each<[RenderMode, string]>([
    ['lite', 'content, dots'],
    ['strict', 'rocket soon'],
  ])('shows, while it is loaded anew in "%s" mode: %s', (mode, meanwhile) => {
    const shown = drawn(mode, ['new', 'loading', 'loaded', 'loading', 'loaded']);
    expect(shown).toEqual(['nothing', 'rocket soon', 'content', meanwhile, 'content']);
  });

  test('keeps its failure until a load succeeds', () => {
    // A load under way is not settled, so the memory keeps its failure through "loading" and drops
    // it only at the last "loaded".
    const shown = drawn('lite', ['loaded', 'loading', 'failed', 'loading', 'failed', 'loading', 'loaded']);
    expect(shown).toEqual(['content', 'content, dots', 'failure', 'failure', 'failure', 'failure', 'content']);
  });
});

describe('a web page', () => {
  const after = (os: string, ...events: PageEvent[]) =>
    events.reduce((state, event) => pageState(state, event, os), FIRST_LOAD);

  // Only the named fields are compared. The last case shows that a later load sets `loading` again
  // without bringing the rocket back.
  test.each<[string, PageEvent[], object]>([
    ['android', ['started', 'failed'], { rocket: false, failure: true }],
    ['ios', ['started', 'failed'], { rocket: true, failure: false }],
    ['ios', ['started', 'failed', 'rocketGone'], { rocket: false, failure: true }],
    ['ios', ['started', 'loaded', 'rocketGone'], { rocket: false, failure: false }],
    ['android', ['loaded', 'rocketGone', 'started', 'failed'], { rocket: false, failure: true }],
    ['android', ['loaded', 'rocketGone', 'started'], { loading: true, rocket: false, failure: false }],
  ])('on %s after %j', (os, events, expected) => {
    expect(after(os, ...events)).toMatchObject(expected);
  });
});

test('no two items of a list have the same key', () => {
  expect(uniqueKeys(['a', 'b', 'a', 'a'], (item) => item)).toEqual(['a', 'b', 'a (2)', 'a (3)']);
});
