/*
 * Drives the engine with real timers and real HTTP against a service that is told to drop, refuse
 * or hold uploads. Each of five rounds sets one such behaviour, records 200 events and kills the
 * app, while the phone's storage carries the queue into the next round. A last run with no such
 * behaviour set has to deliver everything. Ids are compared as sets, so an event that arrives
 * twice is no failure.
 */
import { setTimeout as sleep } from 'node:timers/promises';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { type Service, startService } from '../../../service/index.ts';
import { makePhone } from './testPhone';
import type { AnalyticsEvent } from './types';

let service: Service;
beforeEach(async () => {
  service = await startService({ port: 0 });
});
afterEach(() => service.stop());

const control = (method: string, path: string, body?: object) =>
  fetch(`${service.url}/__control${path}`, {
    method,
    headers: { 'content-type': 'application/json' },
    body: body && JSON.stringify(body),
  }).then((answer) => answer.json());

type Entry = { path: string; status: number | null; body: { events: AnalyticsEvent[] } };
const uploads = async (): Promise<Entry[]> =>
  (await control('GET', '/requests')).filter((entry: Entry) => entry.path === '/tovanalytics/v1/events');

const idsOf = (entries: Entry[]) => new Set(entries.flatMap(({ body }) => body.events.map((event) => event.event_id)));

test('1,000 events of a time without the collector all arrive, though the app is killed five times', async () => {
  const phone = makePhone(undefined, fetch);
  const made = new Set<string>();
  const run = async (options = {}) => {
    const app = phone.run({ baseURL: service.url, ...options });
    await sleep(5);
    return app;
  };
  const collectorDoes = async (what: object) => {
    await control('DELETE', '/answers');
    await control('POST', '/answers', { method: 'POST', path: '/tovanalytics/v1/events', ...what });
  };

  for (const state of [{ drop: 'before' }, { status: 503 }, { delay: 'hold' }, { drop: 'after' }, { delay: 'hold' }]) {
    await collectorDoes(state);
    const { engine, kill } = await run();
    for (let i = 0; i < 200; i++) {
      engine.trackEvent('Click', { i });
      // Pauses after i = 0, 50, 100 and 150 let writes and uploads run between the presses.
      if (i % 50 === 0) await sleep(5);
    }
    await vi.waitFor(async () => expect((await uploads()).length).toBeGreaterThan(0));
    // Ids are taken from storage, not from the calls: 5 × 200 gives 1,000 only if each event was
    // written before its kill under an id of its own.
    for (const event of phone.stored().events) made.add(event.event_id);
    kill();
  }
  expect(made.size).toBe(1000);

  await control('DELETE', '/answers');
  // The service's list still holds the uploads of the killed runs; only what follows them counts.
  const before = (await uploads()).length;
  await run({ syncInterval: 10 });
  await vi.waitFor(() => expect(phone.stored().events).toEqual([]));
  expect(idsOf((await uploads()).slice(before).filter(({ status }) => status === 200))).toEqual(made);
});
