import type { CrashReports } from '../../device/vendors.types';
import { type AnalyticsPlugin, CLICK, SCREEN_VIEW } from '../engine/types';
import { nativeValues } from './nativeValues';

type Options = { client: Pick<CrashReports, 'note'>; trackAllEvents?: boolean };

/** A crash report tells what was done before the crash. */
export function sentryPlugin({ client, trackAllEvents = false }: Options): AnalyticsPlugin {
  return {
    name: 'sentry',
    initialize() {},
    trackEvent: (eventName, attributes) => client.note('event', eventName, nativeValues(attributes)),
    trackScreen: (screenName, attributes) => client.note(SCREEN_VIEW, screenName ?? '', nativeValues(attributes)),
    trackClick: (cta, screenName, attributes) => client.note(CLICK, cta, nativeValues({ ...attributes, screenName })),
    login: () => client.note('login', 'signed in'),
    logout: () => client.note('login', 'signed out'),
    canTrackAllEvents: () => trackAllEvents,
  };
}
