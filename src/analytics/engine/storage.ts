import type { TextStore } from '../../device/storage.types';
import { writeLatest } from '../../utils/writeLatest';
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

const isEvent = (event: Partial<AnalyticsEvent> | null) => typeof event?.event_id === 'string';

const isState = (state: Partial<AnalyticsState> | null): state is AnalyticsState =>
  typeof state?.sessionId === 'string' &&
  typeof state.guestId === 'string' &&
  typeof state.lastEventTime === 'number' &&
  Array.isArray(state.events) &&
  state.events.every(isEvent);

/** The stored state; nothing where there is none or none that makes sense. */
export async function readFromStorage(storage: TextStore, logger: Log): Promise<AnalyticsState | undefined> {
  logger.log('Reading from local storage');
  try {
    const state = JSON.parse((await storage.get(STORAGE_KEY)) || 'null');
    logger.log('Local storage data', state);
    return isState(state) ? state : undefined;
  } catch {
    return undefined;
  }
}

const stateText = ({ sessionId, guestId, events, lastEventTime }: AnalyticsState) =>
  `{"sessionId":${JSON.stringify(sessionId)},"guestId":${JSON.stringify(guestId)},"events":${eventsText(events)},"lastEventTime":${lastEventTime}}`;

/** Gives the function that writes the present state. */
export const makeSaveToStorage = (getState: () => AnalyticsState, storage: TextStore, logger: Log) =>
  writeLatest(async () => {
    const state = getState();
    logger.log('Updating local storage with:', state);
    await storage.set(STORAGE_KEY, stateText(state));
  });
