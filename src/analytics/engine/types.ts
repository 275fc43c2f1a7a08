import type { Id } from '../../constants/records';
export type Attributes = Record<string, unknown>;

/** One recorded event, with its fields in the order in which they are stored and sent. */
export type AnalyticsEvent = {
  category: 'PRODUCT' | 'PERFORMANCE';
  app_id?: string;
  app_version?: string;
  session_id: string;
  event_id: string;
  event_name: string;
  event_ts: number;
  guest_id: string;
  user_id?: Id;
  user_type: string;
  attributes?: Attributes;
};

export type AnalyticsOverrides = {
  category?: string;
  userId?: Id;
  userType?: string;
  /** Uploads right after the recording. */
  immediate?: boolean;
  /** No plugin hears of this call. */
  plugginsDisabled?: boolean;
  /** A plugin's name with true: it hears of this call although it does not track all events. */
  [plugin: string]: unknown;
};

export type Log = { log(...values: unknown[]): void };

export const SCREEN_VIEW = 'Screen View';
export const CLICK = 'Click';
export const SCREEN_NAME = 'Screen Name';
export const CTA = 'CTA';

/** What the engine tells an outside service. */
export type AnalyticsPlugin = {
  name: string;
  initialize(logger: Log): void;
  trackEvent(eventName: string, attributes?: Attributes): void;
  trackScreen(screenName: string | undefined, attributes?: Attributes): void;
  trackClick(cta: string, screenName: string | undefined, attributes?: Attributes): void;
  login(userId: Id, userType?: string): void;
  logout(): void;
  canTrackAllEvents(): boolean;
};
