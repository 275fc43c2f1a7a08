import type { Unsubscribe } from './events.types';

export type Attributes = Record<string, unknown>;

/** The attribution service. */
export type Attribution = {
  start(options: { devKey: string; appId: string; oneLinkHost?: string }): Promise<void>;
  /** What brought the installation about; comes once after a start. */
  onInstall(listener: (record: Attributes) => void): Unsubscribe;
  /** A link of the service that opened the app. */
  onOpen(listener: (record: Attributes) => void): Unsubscribe;
  event(name: string, attributes: Attributes): void;
  setUser(id: string): void;
  /** The id of this installation. */
  id(): Promise<string | null>;
};

/** The engagement service. */
export type Engagement = {
  start(options: { license: string }): void;
  event(name: string, attributes: Attributes): void;
  login(id: string): void;
  logout(): void;
  setUser(user: { email?: string; phone?: string; firstName?: string; lastName?: string }): void;
  setUserAttribute(name: string, value: string | number | boolean): void;
};

export type GoogleAnalytics = {
  start(options: { measurementId?: string }): void;
  screen(screen: { screen_name: string; screen_class: string }): void;
  event(name: string, attributes: Attributes): void;
  login(method: string): void;
  setUser(id: string | null): void;
};

export type CrashReports = {
  start(options: { dsn: string; release: string; dist: string }): void;
  /** Null once nobody is signed in. */
  setUser(user: Record<string, unknown> | null): void;
  note(category: string, message: string, attributes?: Attributes, level?: 'fatal'): void;
  error(error: unknown): void;
};

/** iOS asks whether the app may track; Android has no such question and answers "authorized". */
export type Tracking = {
  status(): Promise<TrackingStatus>;
  ask(): Promise<TrackingStatus>;
};
export type TrackingStatus = 'not-determined' | 'denied' | 'authorized' | 'restricted';
