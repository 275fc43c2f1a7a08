/*
 * Hands events, screens, clicks, login and logout to the engagement client, with attributes first
 * passed through JSON. Screens and clicks become ordinary events whose names and labels travel as
 * attributes.
 */
import type { Engagement } from '../../device/vendors.types';
import { type AnalyticsPlugin, CLICK, CTA, type Log, SCREEN_NAME, SCREEN_VIEW } from '../engine/types';
import { nativeValues } from './nativeValues';

type Options = { webengage: Pick<Engagement, 'event' | 'login' | 'logout'>; trackAllEvents?: boolean };

/** The engagement service gets everything, under its own name. */
export function webengagePlugin({ webengage, trackAllEvents = false }: Options): AnalyticsPlugin {
  let logger: Log | undefined;
  return {
    name: 'webengage',
    initialize(log) {
      logger = log;
      logger.log('Webengage: Initialized');
    },
    trackEvent(eventName, attributes) {
      webengage.event(eventName, nativeValues(attributes));
      logger?.log(`Webengage: Event: ${eventName}`, attributes);
    },
    // The screen name is spread in last, so it wins over an attribute with the same key; if it is
    // undefined, the JSON step drops the key.
    trackScreen: (screenName, attributes) =>
      webengage.event(SCREEN_VIEW, nativeValues({ ...attributes, [SCREEN_NAME]: screenName })),
    trackClick: (cta, screenName, attributes) =>
      webengage.event(CLICK, nativeValues({ ...attributes, [CTA]: cta, [SCREEN_NAME]: screenName })),
    // The client gets text even for a numeric id.
    login: (userId) => webengage.login(String(userId)),
    logout: () => webengage.logout(),
    canTrackAllEvents: () => trackAllEvents,
  };
}
