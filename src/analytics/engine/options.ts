import type { AppState } from '../../device/events.types';
import type { TextStore } from '../../device/storage.types';
import type { AnalyticsPlugin } from './types';

export const DEFAULTS = {
  userType: 'UNKNOWN',
  plugins: [] as AnalyticsPlugin[],
  logEnabled: false,
  syncInterval: 30_000,
  /** Half a minute of silence ends a session. */
  sessionTimeout: 30_000,
  fetchTimeout: 25_000,
  /** A queue longer than this is uploaded at once. */
  maxBucketSize: 10,
};

export type AnalyticsOptions = Partial<typeof DEFAULTS> & {
  now: () => number;
  uuid: () => string;
  storage: TextStore;
  fetch: typeof fetch;
  appState: Pick<AppState, 'subscribe'>;
  systemAttributes: { browser_name?: string; os_name?: string; timezone?: string };
  environment: 'PRODUCTION' | 'TESTING';
  appId?: string;
  appVersion?: string;
  /** In place of the environment's collector. */
  baseURL?: string;
};
