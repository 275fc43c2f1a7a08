/*
 * Builds the app's one reporting setup when it is first imported: it starts two vendor clients,
 * creates the engine with its plugins and exports the front's functions bound to them.
 * `nameScreens` fills the label map that the front reads whenever a screen is entered, so routes
 * must be named before that, or the screen is reported without a name.
 */
import {
  APP_VERSION,
  CODEPUSH_PATCH_VERSION,
  GOOGLE_ANALYTICS_ID,
  IS_PRODUCTION_BUILD,
  WEBENGAGE_LICENSE,
} from '../constants/config';
import { appState } from '../device/appState';
import { attribution } from '../device/attribution';
import { clock } from '../device/clock';
import { crashReports } from '../device/crashReports';
import { engagement } from '../device/engagement';
import { googleAnalytics } from '../device/googleAnalytics';
import { platform } from '../device/platform';
import { uuid4 } from '../device/random';
import { storage } from '../device/storage';
import { TovAnalytics } from './engine/TovAnalytics';
import { makeFront } from './front';
import { appsFlyerPlugin } from './plugins/appsFlyerPlugin';
import { googleAnalyticsPlugin } from './plugins/googleAnalyticsPlugin';
import { sentryPlugin } from './plugins/sentryPlugin';
import { webengagePlugin } from './plugins/webengagePlugin';
import { quietly } from './quietly';

// Attribution waits for the tracking question: whoever asks it starts that client.
quietly(() => engagement.start({ license: WEBENGAGE_LICENSE }));
// Wrapped apart from the start above, so that if one client throws, the other is still started and
// the import goes on.
quietly(() => googleAnalytics.start({ measurementId: GOOGLE_ANALYTICS_ID }));

/** Screen names by route. */
const labels = new Map<string, string>();

/** Tells what the screens are called: the routes lie above this folder. */
export function nameScreens(routes: readonly { ROUTE: string; LABEL: string }[]) {
  // Adds to the same map object the front holds; a route given twice keeps its last label.
  for (const { ROUTE, LABEL } of routes) labels.set(ROUTE, LABEL);
}

const appVersion = [APP_VERSION, CODEPUSH_PATCH_VERSION].filter(Boolean).join('.');

const engine = new TovAnalytics({
  environment: IS_PRODUCTION_BUILD ? 'PRODUCTION' : 'TESTING',
  userType: 'STUDENT',
  appId: 'com.mirelund.zivezoduvu',
  appVersion,
  plugins: [
    webengagePlugin({ webengage: engagement, trackAllEvents: true }),
    googleAnalyticsPlugin({ client: googleAnalytics, loginMethod: 'tovalen' }),
    appsFlyerPlugin({ client: attribution }),
    sentryPlugin({ client: crashReports, trackAllEvents: true }),
  ],
  systemAttributes: {
    os_name: platform.os() === 'ios' ? 'iOS' : 'Android',
    // Slow the first time, and not wanted before the first upload.
    get timezone() {
      // Keep this a getter: spreading the object around it would read the zone at once.
      return clock.zone();
    },
  },
  now: () => clock.now().getTime(),
  uuid: uuid4,
  storage,
  // The wrapper looks up the global `fetch` at each request, not once at import.
  fetch: (...request) => fetch(...request),
  appState,
});

export const {
  setCurrentAttributes,
  trackEvent,
  proxyStudentEvent,
  updateStudentProfile,
  trackLater,
  enterScreen,
  trackScreen,
  trackClick,
  trackDebug,
  onTouchableClick,
  login,
  logout,
  setEmail,
  setPhone,
  setFirstName,
  setLastName,
  setEmailVerified,
  setATTStatus,
} = makeFront({
  engine,
  engagement,
  appVersion,
  labels,
});

export type { LoginUserData, ToldLater, TouchClick } from './front';
export { EVENT_ATTRIBUTES, EVENTS } from './vocabulary';
