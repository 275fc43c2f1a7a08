/*
 * Holds every creator of the resources against its row in the table, with `fetch` stubbed so that
 * nothing leaves the process.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { createStore } from '../createStore';
import { resources } from '.';
import { table } from './addresses.fixture';

/**
 * Functions that begin with `invalidate` are left out, as they have no row to be tested by.
 */
const creators = Object.entries(resources).flatMap(([key, module]) =>
  Object.entries(module)
    .filter(([name, value]) => typeof value === 'function' && !name.startsWith('invalidate'))
    .map(([name, creator]) => [`${key}.${name}`, creator] as const),
);
const creator = Object.fromEntries(creators) as Record<string, (...given: unknown[]) => never>;

afterEach(() => void vi.unstubAllGlobals());

test('every creator has its row', () => {
  // Sorting makes the order free, but a missing, surplus or doubled row still fails.
  expect(table.map(([name]) => name).sort()).toEqual(creators.map(([name]) => name).sort());
});

test.each(table)('%s', async (name, given, sent, kind) => {
  // With a 400 the first answer is also the last, so one call is all there may be.
  const fetch = vi.fn(async (_url: string, _letter: RequestInit) => new Response('{}', { status: 400 }));
  vi.stubGlobal('fetch', fetch);
  await createStore().dispatch(creator[name]?.(...given) as never);
  expect(fetch).toHaveBeenCalledOnce();
  const [url, { method, headers, body }] = fetch.mock.calls[0] as [string, RequestInit];
  expect(`${method} ${url}`).toBe(sent);
  expect('Learnosity-Host' in (headers as object)).toBe(kind === 'player');
  expect(body instanceof FormData).toBe(kind === 'form');
});
