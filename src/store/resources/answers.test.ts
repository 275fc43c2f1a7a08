import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import type { ResourceRecord } from '../requests/records';
import { startStore } from '../testStore';
import { table } from './addresses.fixture';

const reads = table.filter(([, , sent]) => sent.startsWith('GET '));

let world: Awaited<ReturnType<typeof startStore>>;
let ask: (name: string, given: unknown[]) => Promise<ResourceRecord>;

beforeAll(async () => {
  world = await startStore();
  const { resources } = await import('.');
  const { store, signIn } = world.newStore();
  await signIn('par-1');
  ask = (name, given) => {
    const [key, creator] = name.split('.') as ['students', 'get'];
    return store.dispatch(resources[key][creator](...(given as ['']))) as Promise<ResourceRecord>;
  };
});
afterAll(() => world.service.stop());

const withoutNulls = (value: unknown) => JSON.parse(JSON.stringify(value, (_, one) => one ?? undefined));

test.each(reads)('%s takes all that the service sends', async (name, given) => {
  const heard = vi.spyOn(Response.prototype, 'text');
  const { data } = await ask(name, given);
  const answer = JSON.parse((await heard.mock.results[0]?.value) ?? '');
  heard.mockRestore();
  expect(data, 'an accepted answer').toBeDefined();
  expect(withoutNulls(data)).toEqual(withoutNulls(answer));
});

const ODD = [{}, [], null, 'busy', [null]];
/** A list may be empty, a record may do without all its fields; everything else has to be asked for again. */
const SOUND = [
  ['failed', [], 'failed', 'failed', []],
  ['failed', [], 'failed', 'failed', 'failed'],
  [{}, 'failed', 'failed', 'failed', 'failed'],
  ['failed', 'failed', 'failed', 'failed', 'failed'],
];

test.each(reads)('%s is a sound record or a failed one, whatever comes', async (name, given) => {
  const outcomes: unknown[] = [];
  for (const odd of ODD) {
    const answer = vi.spyOn(globalThis, 'fetch').mockResolvedValueOnce(new Response(JSON.stringify(odd)));
    const { isLoaded, data } = await ask(name, given);
    answer.mockRestore();
    outcomes.push(isLoaded ? data : 'failed');
  }
  expect(SOUND).toContainEqual(outcomes);
});

test('rewards of a kind that the service leaves out are none; without any kind they are unknown', async () => {
  const belts = [{ program_id: 31, last_achieved: 'Green' }];
  const path = '/api/v1.3/students/*/reward-summary/';
  const restore = await world.set({ method: 'GET', path, body: { stones: [], belts, elements: null } });
  expect(await ask('winsSummary.get', ['st-101'])).toMatchObject({ data: { stones: [], belts } });
  await restore();
  const restoreAll = await world.set({ method: 'GET', path, body: {} });
  expect(await ask('winsSummary.get', ['st-102'])).toMatchObject({ isProcessingFailed: true });
  await restoreAll();
});

test('while the practice is being prepared, a feed without a list is an empty one', async () => {
  const restore = await world.set({ method: 'GET', path: '/api/v1.3/students/*/feed/', status: 206, body: {} });
  expect(await ask('feeds.getAll', [{ studentId: 'st-101' }])).toMatchObject({ data: [], __CODE__: 206 });
  await restore();
});

test.each([
  ['streakSummary.get', 'st-102', 'streak-summary', { current_date: '2027-01-12', date_wise_sessions: null }],
  ['progress.get', 'st-102', 'progress', { total_sessions: 0, previous_sessions: null }],
])('%s: a child who has never played has no list yet', async (name, child, path, body) => {
  const restore = await world.set({ method: 'GET', path: `/api/v1.3/students/${child}/${path}/`, body });
  expect(await ask(name, [child])).toMatchObject({ isLoaded: true });
  await restore();
});
