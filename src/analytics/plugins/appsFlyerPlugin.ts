/*
 * Forwards events to the attribution client under lower-case names with JSON-ready attributes, and
 * sets the user id as text at login. Screens, clicks and logout are ignored, so a logout does not
 * clear that id here. Events that come before `initialize` are forwarded but not logged.
 */
import type { Attribution } from '../../device/vendors.types';
import type { AnalyticsPlugin, Log } from '../engine/types';
import { nativeValues } from './nativeValues';

type Options = { client: Pick<Attribution, 'event' | 'setUser'>; trackAllEvents?: boolean };

/** Attribution: events and who the customer is, nothing of what is seen or pressed. */
export function appsFlyerPlugin({ client, trackAllEvents = false }: Options): AnalyticsPlugin {
  let logger: Log | undefined;
  return {
    name: 'appsflyer',
    initialize(log) {
      logger = log;
      logger.log('Appsflyer: Initialized');
    },
    trackEvent(eventName, attributes) {
      client.event(eventName.toLowerCase(), nativeValues(attributes));
      logger?.log(`Appsflyer: Event: ${eventName}`);
    },
    trackScreen() {},
    trackClick() {},
    login: (userId) => client.setUser(String(userId)),
    logout() {},
    canTrackAllEvents: () => trackAllEvents,
  };
}
