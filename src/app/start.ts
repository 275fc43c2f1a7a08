import '../device/early';
import { LogBox } from 'react-native';
import { quietly } from '../analytics/quietly';
import {
  APP_ID,
  APP_VERSION,
  APP_VERSION_NUMBER,
  CODE_PUSH_DEPLOYMENT_KEY,
  CODEPUSH_PATCH_VERSION,
  IS_PRODUCTION_BUILD,
  SENTRY_DSN,
} from '../constants/config';
import { appState } from '../device/appState';
import { coveredScreens } from '../device/coveredScreens';
import { crashReports } from '../device/crashReports';
import { layoutAnimation } from '../device/layoutAnimation';
import { lists } from '../device/lists';
import { orientation } from '../device/orientation';
import { platform } from '../device/platform';
import { sizes } from '../device/sizes';
import { updates } from '../device/updates';

const patch = IS_PRODUCTION_BUILD ? CODEPUSH_PATCH_VERSION : '';
const release = `${APP_ID}@${APP_VERSION}+${patch || APP_VERSION_NUMBER}`;

/** What is due once, before anything is drawn. Nothing here may keep the app from starting. */
export function start() {
  // First, so that it hears of whatever breaks from here on.
  quietly(() => crashReports.start({ dsn: SENTRY_DSN, release, dist: String(APP_VERSION_NUMBER) }));
  quietly(() => layoutAnimation.enable());
  quietly(() => sizes.tellTogether());
  quietly(() => coveredScreens.hide());
  quietly(() => lists.drawSoon());
  LogBox.ignoreLogs(['Could not find image']);
  orientation.lockPortrait().catch(() => {});
  if (platform.os() === 'android') quietly(() => updates.checkApp());
  const lookForScript = () => void updates.checkScript(CODE_PUSH_DEPLOYMENT_KEY).catch(() => {});
  // Who closes the app after each use never comes back to it.
  lookForScript();
  appState.subscribe((state) => {
    if (state === 'active') lookForScript();
  });
}
