import type production from '../../settings/production.json';
import { environment } from '../device/environment';
import { pageOrigin } from '../device/pageOrigin';
import { platform } from '../device/platform';

type Settings = typeof production & { SERVICE_URL?: string };

// Exactly this name is replaced when the app is built, by scripts/settings.ts.
const settings: Settings = JSON.parse(process.env.EXPO_PUBLIC_SETTINGS || '{}');

/** Where a local run finds everything: the address that the page came from, on a phone the one it was built with. */
const here = settings.SERVICE_URL || pageOrigin;

/** The same process under its other name: embedded pages come from another origin, as in real life. */
const nextDoor = here.includes('//localhost')
  ? here.replace('//localhost', '//127.0.0.1')
  : here.replace('//127.0.0.1', '//localhost');

/** Local settings leave a host out, or name a path only. */
const from = (origin: string, address = '') => (/^https?:/.test(address) ? address : origin + address);
const hostOf = (address: string) => address.replace(/^https?:\/\//, '');

const isIos = platform.os() === 'ios';

export const { APP_ID, APP_VERSION, APP_VERSION_NUMBER } = environment;
export const IS_NIGHTLY_BUILD = environment.BUILD_TYPE === 'NIGHTLY';
export const IS_PRODUCTION_BUILD = environment.BUILD_TYPE === 'PRODUCTION';
export const APP_CODE = isIos ? '400084' : '500084';
export const STORE_KEY = '1.2.0';
/** Label of an over-the-air patch. */
export const CODEPUSH_PATCH_VERSION: string = '';
export const CODE_PUSH_DEPLOYMENT_KEY = isIos
  ? settings.CODE_PUSH_DEPLOYMENT_KEY_IOS
  : settings.CODE_PUSH_DEPLOYMENT_KEY_ANDROID;

// The service
const TREL_DOMAIN_URL = from(here, settings.TREL_DOMAIN_URL);
export const BASE_URL = `${from(here, settings.DOMAIN_URL)}/api/v1.3`;
export const TREL_BASE_URL = `${TREL_DOMAIN_URL}/api/v2`;
export const TREL_BASE_URL_V1 = `${TREL_DOMAIN_URL}/api/v1`;
export const TREL_BASE_URL_V2_2 = `${TREL_DOMAIN_URL}/api/v2.2`;
export const PUBLIC_KEY = settings.PUBLIC_KEY;

// Pages that the app embeds
const PAGES_URL = from(nextDoor, settings.PAGES_URL);
export const TREL_WORKSHEET_HOST = hostOf(PAGES_URL);
export const TREL_WORKSHEET_URL = `${PAGES_URL}/trel-learnosity-player/v1.0.1/index.html`;
export const LEARNOSITY_QUESTION_PLAYER_URL = `${PAGES_URL}/trel-question-player/v1.0.0/index.html`;
export const MPR_DOMAIN_URL = from(nextDoor, settings.MPR_DOMAIN_URL);
export const MPR_BASE_URL = `${MPR_DOMAIN_URL}/progress-report`;
/** Where children go for their live classes, on a laptop. */
export const CLASS_PLATFORM_HOST = hostOf(settings.CLASS_PLATFORM_URL);
/** The assessment page's site. */
export const CLASS_WEB_URL = from(nextDoor, settings.CLASS_WEB_URL);

// Files
export const STATIC_URL = from(here, settings.STATIC_URL);
export const MEDIA_URL = from(here, settings.MEDIA_URL);
export const CourseVideoHost = from(here, settings.VIDEO_URL);

// Links and pages outside the app
export const DEEP_LINK_UNIVERSAL_URL = `${settings.DEEP_LINK_DOMAIN_URL}/apps/tovalen`;
export const DEEP_LINK_CUSTOM_URL = 'pendra://';
export const TOVALEN_WEBSITE = from(here, settings.TOVALEN_WEBSITE);
/** Where the finding on early maths comes from. */
export const EARLY_MATH_STUDY_URL = from(here, settings.EARLY_MATH_STUDY_URL);
export const STORE_URL = from(here, isIos ? settings.APP_STORE_URL : settings.PLAY_STORE_URL);
export const APP_STORE_ID = settings.APP_STORE_ID;
/** What an invitation holds: it leads to the app's store page and tells attribution where from. */
export const INSTALL_LINK = `${from(here, settings.INSTALL_LINK_URL)}/Zb5o/app`;
export const INSTALL_LINK_HOST = hostOf(from(here, settings.INSTALL_LINK_URL));

// Analytics: API_URL takes the events of production builds, TEST_ENV_API_URL all others
export const API_URL = from(here, settings.API_URL);
export const TEST_ENV_API_URL = from(here, settings.TEST_ENV_API_URL);
export const AUTH_TOKEN = settings.AUTH_TOKEN;
export const SENTRY_DSN = settings.SENTRY_DSN;
export const APPS_FLYER_DEV_KEY = settings.APPS_FLYER_DEV_KEY;
export const WEBENGAGE_LICENSE = settings.WEBENGAGE_LICENSE;
export const WEBENGAGE_DASHBOARD_URL = from(here, settings.WEBENGAGE_DASHBOARD_URL);
export const GOOGLE_ANALYTICS_ID = settings.GOOGLE_ANALYTICS_ID;

// Sign-in, chat, places
export const GOOGLE_WEB_CLIENT_ID = settings.GOOGLE_WEB_CLIENT_ID;
export const GOOGLE_IOS_CLIENT_ID = settings.GOOGLE_IOS_CLIENT_ID;
export const PUB_NUB_URL = from(here, settings.PUB_NUB_URL);
export const PUB_NUB_PUBLISHER_KEY = settings.PUB_NUB_PUBLISHER_KEY;
export const PUBNUB_SUSCRIBER_KEY = settings.PUB_NUB_SUSCRIBER_KEY;
export const ZIRODURIZE_PUSH_TOPIC = settings.ZIRODURIZE_PUSH_TOPIC;
// What the teachers' app is told with each push message of the chat
export const { CHAT_PUSH_EXPERIMENT_ID, CHAT_PUSH_LICENSE_CODE, CHAT_PUSH_NOTIFICATION_ID } = settings;
export const PLACES_URL = from(here, settings.PLACES_URL);
export const GoogleLocationAPI_ID = settings.GoogleLocationAPI_ID;

// Printed on every belt certificate
export const CERTIFICATE_SIGNATORY_NAME = settings.CERTIFICATE_SIGNATORY_NAME;
export const CERTIFICATE_SIGNATORY_TITLE = settings.CERTIFICATE_SIGNATORY_TITLE;

/** The native logger's two calls: nothing listens to them. */
export const setLogLevels = (_levels: string[]) => {};
export const loggerLog = (_message: string) => {};
