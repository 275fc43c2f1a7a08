/*
 * Turns engine calls into calls of the analytics client, passing names, the login method and the
 * user id but dropping event attributes. `initialize` supplies the logger, and without it calls
 * still go through unlogged.
 */
import type { GoogleAnalytics } from '../../device/vendors.types';
import { type AnalyticsPlugin, CLICK, CTA, type Log, SCREEN_VIEW } from '../engine/types';

type Options = {
  client: Omit<GoogleAnalytics, 'start'>;
  loginMethod: string;
  trackAllEvents?: boolean;
};

/** Names only, in lower case: attributes stay here. */
export function googleAnalyticsPlugin({ client, loginMethod, trackAllEvents = false }: Options): AnalyticsPlugin {
  let logger: Log | undefined;
  return {
    name: 'googleAnalytics',
    initialize(log) {
      logger = log;
      logger.log('Google Analytics: Initialized');
    },
    trackEvent(eventName) {
      client.event(eventName.toLowerCase(), {});
      logger?.log(`Google Analytics: Event: ${eventName}`);
    },
    trackScreen(screenName) {
      // A route without a label arrives with no name, and then no screen is reported.
      if (!screenName) return;
      const name = screenName.toLowerCase();
      client.screen({ screen_name: name, screen_class: name });
      logger?.log(`Google Analytics: : ${SCREEN_VIEW}`, screenName);
    },
    trackClick(cta) {
      // The pressed label is the one value sent along, as in `{ cta: 'Start' }`.
      client.event(CLICK.toLowerCase(), { [CTA.toLowerCase()]: cta });
      logger?.log(`Google Analytics: : ${CLICK}`, cta);
    },
    login(userId) {
      client.login(loginMethod);
      client.setUser(String(userId));
    },
    // Null takes back the user id that `login` set.
    logout: () => client.setUser(null),
    canTrackAllEvents: () => trackAllEvents,
  };
}
