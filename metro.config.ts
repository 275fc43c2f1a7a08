import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import {
  unstableBeforeAssetSerializationDebugIdPlugin,
  withSentryExcludeServerOnlyResolver,
  withSentryResolver,
} from '@sentry/react-native/metro.js';
import { getDefaultConfig } from 'expo/metro-config';

/** Xcode and Android Studio bundle the scripts anew: what `npm run phone` built the project with lies there. */
const phone = process.argv.find((word) => word === 'android' || word === 'ios') ?? '';
const kept = join(import.meta.dirname, phone, 'settings.json');
if (!process.env.EXPO_PUBLIC_SETTINGS && phone && existsSync(kept))
  process.env.EXPO_PUBLIC_SETTINGS = readFileSync(kept, 'utf8');
if (!process.env.EXPO_PUBLIC_SETTINGS)
  throw new Error('There are no settings, without which the app would end at its start: begin with `npm run phone`.');

/** Crash reports name their script by an id: an update changes neither its file's name nor the release. */
const config = getDefaultConfig(import.meta.dirname, {
  unstable_beforeAssetSerializationPlugins: [unstableBeforeAssetSerializationDebugIdPlugin],
});
type Resolve = NonNullable<typeof config.resolver.resolveRequest>;

/** In a browser this file asks for all of React Native, to find one thing that phones no longer have either. */
const isGreedy = (from: string, name: string) =>
  /@react-navigation.stack/.test(from) && name === '../InteractionManager';

const resolveRequest: Resolve = (context, name, platform) =>
  platform === 'web' && isGreedy(context.originModulePath, name)
    ? { type: 'empty' }
    : context.resolveRequest(context, name, platform);

/**
 * Modules run when something in them is first needed, not all at the start. Whoever needs what a module does when it
 * runs, imports it without names: see `index.ts`. But each use of what is imported so late costs a call. So what is drawn
 * with gets its imports at once, and so do those vendors' files that use each other thousands of times at each start.
 *
 * In browsers only the screens wait: there some packages need what others do as they run.
 */
const AT_ONCE = {
  web: /^(?!.*src.navigation.later.)/,
  phones:
    /src.(components|hooks|screens|store|theme|utils)\b|node_modules.(color-convert|react-native-worklets|scheduler)\b/,
};
/** What is drawn with everywhere, whoever imports it. */
const DRAWING = ['react', 'react/jsx-runtime', 'react/compiler-runtime', 'react-native', 'react-redux', 'scheduler'];

const getTransformOptions = async (_: unknown, { platform }: { platform?: string | null }) => ({
  transform: {
    experimentalImportSupport: true,
    inlineRequires: {
      // Meant as a list of paths. The bundler asks `path in blockList` for each file: yes, if it gets its imports at once.
      blockList: new Proxy({}, { has: (_, path) => AT_ONCE[platform === 'web' ? 'web' : 'phones'].test(String(path)) }),
    },
    nonInlinedRequires: DRAWING,
  },
});

const ours = {
  ...config,
  resolver: { ...config.resolver, resolveRequest },
  transformer: Object.assign({}, config.transformer, { getTransformOptions }),
};
/** The crash reporter's halves for servers, and for recording browsers, stay out of the phones' scripts. */
export default withSentryExcludeServerOnlyResolver(withSentryResolver(ours, false));
