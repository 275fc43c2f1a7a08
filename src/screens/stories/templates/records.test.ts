/*
 * Pins three rules of the simulated records: when rows are replaced, in what form records are
 * handed over, and how sections are ordered.
 */
import { expect, test } from 'vitest';
import { DEFAULT_RESOURCE, getResources, getRows, getSections, getUpdatedState } from './records';

test('a record keeps its rows until new ones are there', () => {
  const loaded = getUpdatedState(DEFAULT_RESOURCE, 'processed', 3);
  expect(loaded.data).toHaveLength(3);
  // The length 5 asked for here must be ignored: the three rows loaded before stay.
  for (const state of ['processing', 'failed', 'stale'] as const)
    expect(getUpdatedState(loaded, state, 5)).toMatchObject({ data: loaded.data, isProcessed: false });
  expect(getUpdatedState(loaded, 'processed', 5).data).toHaveLength(5);
});

test('one record goes alone, none as an empty list', () => {
  const [r1, r2] = [{ isProcessing: true }, { isStale: true }];
  expect([getResources(r1, r2), getResources(undefined, r2), getResources()]).toEqual([[r1, r2], r2, []]);
});

// 'two' comes first because row a opens it, and c from the second record joins it there. Each id
// is printed with its source, so 'cr2' is row c of r2.
test('sections come in the order of their first rows', () => {
  const row = (id: string, category: string) => ({ id, category, value: '' });
  const rows = getRows({ data: [row('a', 'two'), row('b', 'one')] }, { data: [row('c', 'two')] });
  expect(getSections(rows).map(({ id, data }) => [id, data.map((each) => each.id + each.resource)])).toEqual([
    ['two', ['ar1', 'cr2']],
    ['one', ['br1']],
  ]);
});
