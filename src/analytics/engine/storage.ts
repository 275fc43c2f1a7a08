import type { TextStore } from '../../device/storage.types';
import { eventsText } from './eventText';
import type { AnalyticsEvent, Log } from './types';

export const STORAGE_KEY = 'TOVALEN_ANALYTICS';

/** What outlives a restart. */
export type AnalyticsState = {
  sessionId: string;
  guestId: string;
  /** Oldest first. */
  events: AnalyticsEvent[];
  lastEventTime: number;
};

/** The first events of a long queue stand in entries of their own, written once: a press writes only the last ones. */
type Block = { name: number; events: AnalyticsEvent[] };
const LONGEST = 100;

type Stored = AnalyticsState & { blocks?: number[] };

export const keyOf = (block: number) => `${STORAGE_KEY}/${block}`;

const areEvents = (events: unknown): events is AnalyticsEvent[] =>
  Array.isArray(events) && events.every((event) => typeof event?.event_id === 'string');

const isStored = (state: Partial<Stored> | null): state is Stored =>
  typeof state?.sessionId === 'string' &&
  typeof state.guestId === 'string' &&
  typeof state.lastEventTime === 'number' &&
  areEvents(state.events) &&
  (state.blocks === undefined || Array.isArray(state.blocks));

function textOf({ sessionId, guestId, lastEventTime }: AnalyticsState, events: AnalyticsEvent[], blocks: Block[]) {
  const fields = [
    `"sessionId":${JSON.stringify(sessionId)}`,
    `"guestId":${JSON.stringify(guestId)}`,
    `"events":${eventsText(events)}`,
    `"lastEventTime":${lastEventTime}`,
  ];
  if (blocks.length) fields.push(`"blocks":${JSON.stringify(blocks.map(({ name }) => name))}`);
  return `{${fields.join()}}`;
}

/** Reads and writes the state. One write at a time: it relies on what the former one left. */
export function makeStateStore(storage: TextStore, logger: Log) {
  /** As the stored state names them. */
  let blocks: Block[] = [];

  async function parsed(key: string): Promise<unknown> {
    try {
      return JSON.parse((await storage.get(key)) || 'null');
    } catch {
      return null;
    }
  }

  async function readBlock(name: number): Promise<Block> {
    const events = await parsed(keyOf(name));
    return { name, events: areEvents(events) ? events : [] };
  }

  return {
    /** Nothing where there is no state or none that makes sense. */
    async readFromStorage(): Promise<AnalyticsState | undefined> {
      logger.log('Reading from local storage');
      const state = (await parsed(STORAGE_KEY)) as Stored | null;
      logger.log('Local storage data', state);
      if (!isStored(state)) return undefined;
      blocks = await Promise.all((state.blocks ?? []).map(readBlock));
      return { ...state, events: [...blocks.flatMap(({ events }) => events), ...state.events] };
    },

    async saveToStorage(state: AnalyticsState): Promise<void> {
      logger.log('Updating local storage with:', state);
      const { events } = state;
      // Events leave at the front, and by whole entries: to look at both ends of an entry is enough.
      const kept: Block[] = [];
      let at = 0;
      for (const block of blocks) {
        const { length } = block.events;
        if (!length || events[at] !== block.events[0] || events[at + length - 1] !== block.events[length - 1]) continue;
        kept.push(block);
        at += length;
      }
      for (; events.length - at >= LONGEST; at += LONGEST) {
        // A name that the stored state doesn't use yet: it holds until the new one is written.
        const name = Math.max(0, ...[...blocks, ...kept].map((block) => block.name)) + 1;
        const block = { name, events: events.slice(at, at + LONGEST) };
        await storage.set(keyOf(name), eventsText(block.events));
        kept.push(block);
      }
      await storage.set(STORAGE_KEY, textOf(state, events.slice(at), kept));

      const gone = blocks.filter((block) => !kept.includes(block));
      blocks = kept;
      for (const { name } of gone) await storage.remove(keyOf(name));
    },
  };
}
