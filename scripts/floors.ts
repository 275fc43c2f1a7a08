// Writes the import rules into biome.json: each folder knows only those before it.
import { readFileSync, writeFileSync } from 'node:fs';

/** From the ground up; folders of one floor may use each other. */
export const FLOORS = [
  ['device'],
  ['constants', 'utils'],
  ['analytics'],
  ['store'],
  ['routes'],
  ['theme'],
  ['hooks'],
  ['components', 'img', 'lottie', 'sounds'],
  ['modals'],
  ['screens'],
  ['navigation'],
  ['app'],
];

/** Libraries without a browser half: a browser build that meets one of them breaks or stays silent. */
const PHONE_ONLY = [
  '@react-native-async-storage/async-storage',
  '@react-native-community/datetimepicker',
  '@react-native-firebase/analytics',
  '@react-native-firebase/app',
  '@react-native-google-signin/google-signin',
  '@sentry/react-native',
  'expo-apple-authentication',
  'expo-calendar',
  'expo-calendar/legacy',
  'expo-file-system',
  'expo-file-system/legacy',
  'expo-notifications',
  'expo-screen-orientation',
  'expo-secure-store',
  'expo-store-review',
  'expo-tracking-transparency',
  'expo-updates',
  'lottie-react-native',
  'react-native-appsflyer',
  'react-native-fbsdk-next',
  'react-native-image-crop-picker',
  'react-native-share',
  'react-native-view-shot',
  'react-native-webengage',
  'react-native-webview',
];

const phone = {
  'react-native': { importNames: ['Platform'], message: 'Which phone it is, src/device/platform says.' },
  ...Object.fromEntries(PHONE_ONLY.map((name) => [name, 'Phone libraries stay behind src/device.'])),
};

/** The compiler does it: see docs/how-it-is-built.md. `memo` is for the rows of a long list. */
const kit = {
  ...phone,
  react: { importNames: ['useCallback', 'useMemo'], message: 'The compiler keeps what need not be made anew.' },
};

const TOUCHABLES = ['Opacity', 'Highlight', 'WithoutFeedback', 'NativeFeedback'].map((kind) => `Touchable${kind}`);
const fromKit = {
  importNames: ['Button', 'Pressable', 'Text', ...TOUCHABLES],
  message:
    'Take it from src/components: there a press is reported and a double tap counts once, and texts have the theme.',
};

/** Screens draw with the kit. */
const aboveKit = {
  ...kit,
  'react-native': {
    importNames: [...phone['react-native'].importNames, ...fromKit.importNames],
    message: `${fromKit.message} ${phone['react-native'].message}`,
  },
  'react-native-gesture-handler': fromKit,
};
const KIT = FLOORS.findIndex((folders) => folders.includes('components'));

/** Up from any depth, so that a file that has the name of a floor (`slices/app`) stays free. */
const UP = '{../,../../,../../../,../../../../,../../../../../}';

/** An override replaces the general options instead of adding to them: so one whole rule for each floor. */
const overrides = FLOORS.map((folders, floor) => {
  const above = FLOORS.slice(floor + 1).flat();
  const folder = `${UP}{${above}}`;
  const patterns =
    above.length > 0
      ? [{ group: [folder, `${folder}/**`], message: 'That folder stands above: see docs/how-it-is-built.md.' }]
      : [];
  const paths = floor > KIT ? aboveKit : floor === KIT ? kit : phone;
  return {
    includes: folders.map((name) => `src/${name}/**`),
    linter: {
      rules: { style: { noRestrictedImports: { level: 'error', options: { ...(floor > 0 && { paths }), patterns } } } },
    },
  };
});

const clock = { includes: ['src/**', '!src/device/**', '!**/*.test.*'], plugins: ['./scripts/clock.grit'] };
const sharedValues = { includes: ['src/**', '!**/*.test.*'], plugins: ['./scripts/sharedValues.grit'] };

const file = new URL('../biome.json', import.meta.url);
const config = JSON.parse(readFileSync(file, 'utf8'));
writeFileSync(file, `${JSON.stringify({ ...config, overrides: [...overrides, clock, sharedValues] }, null, 2)}\n`);
