/*
 * Simulates a phone for the tests: a map as storage, a replaceable collector and app-state
 * listeners around a real engine. The map and the list of batches belong to the phone, while each
 * run gets its own engine, listeners and alive flag. So a second run on the same phone finds what
 * the first one wrote. Storage and fetch pass through a guard that cuts a killed run off.
 */
import type { TextStore } from '../../device/storage.types';
import type { AnalyticsOptions } from './options';
import { keyOf, STORAGE_KEY } from './storage';
import { TovAnalytics } from './TovAnalytics';
import type { AnalyticsEvent } from './types';

type Batch = { sent_ts: number; environment: string; events: AnalyticsEvent[]; system_attributes: object };

let ids = 0;
/**
 * Has the shape of a UUID and counts up across all phones of a test file, so no id repeats: the
 * first ends in 000000000001.
 */
export const id = () => `00000000-0000-4000-8000-${String(++ids).padStart(12, '0')}`;

/** A phone whose storage outlives the runs of the app on it. */
export function makePhone(stored?: string, fetch?: typeof globalThis.fetch) {
  const texts = new Map(stored === undefined ? [] : [[STORAGE_KEY, stored]]);
  const batches: Batch[] = [];
  const read = (key: string) => JSON.parse(texts.get(key) ?? 'null');
  let collector: (batch: Batch) => Promise<Response> | Response = () => new Response();

  return {
    batches,
    answer(next: typeof collector) {
      collector = next;
    },
    stored() {
      // Joins the blocks and the main entry, as the engine does on reading. Needs a saved state:
      // without one, read gives null and this throws.
      const { blocks = [], ...state } = read(STORAGE_KEY);
      return { ...state, events: [...blocks.flatMap((block: number) => read(keyOf(block))), ...state.events] };
    },
    entries: () => [...texts.keys()],
    /** Starts the app. A killed one writes nothing more and hears no answer. */
    run(options: Partial<AnalyticsOptions> = {}) {
      let isAlive = true;
      const never = new Promise<never>(() => {});
      // Checks twice: a dead run starts no work, and work that was under way at the kill may
      // finish, but its result never arrives. The endless promise leaves the old engine's code
      // suspended, where an error would set off its failure handling.
      const whileAlive = async <T>(work: () => T | Promise<T>): Promise<T> => {
        if (!isAlive) return never;
        const result = await work();
        return isAlive ? result : never;
      };
      const storage: TextStore = {
        get: (key) => whileAlive(() => texts.get(key) ?? null),
        set: (key, text) => whileAlive(() => void texts.set(key, text)),
        remove: (key) => whileAlive(() => void texts.delete(key)),
      };
      const listeners = new Set<(state: 'active' | 'background') => void>();
      const engine = new TovAnalytics({
        now: Date.now,
        uuid: id,
        storage,
        fetch: (url, request) =>
          whileAlive(() => {
            // With a fetch given, requests really go out and batches stays empty.
            if (fetch) return fetch(url, request);
            const batch = JSON.parse(String(request?.body));
            batches.push(batch);
            return collector(batch);
          }),
        appState: {
          subscribe(listener) {
            listeners.add(listener);
            return () => listeners.delete(listener);
          },
        },
        systemAttributes: {},
        environment: 'TESTING',
        ...options,
      });
      return {
        engine,
        become: (state: 'active' | 'background') => listeners.forEach((listener) => void listener(state)),
        // Timers of the old engine may still fire; the guard keeps them from reaching storage or
        // the collector.
        kill() {
          isAlive = false;
          listeners.clear();
        },
      };
    },
  };
}

export const names = (events: AnalyticsEvent[] = []) => events.map((event) => event.event_name);
