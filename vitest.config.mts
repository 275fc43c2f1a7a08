/*
 * Sets up Vitest for the app's code. A plugin passes some sources through builtCode ahead of the
 * ordinary plugins, and aliases lead imports of native packages to ones that run on the web. Two
 * projects extend these shared settings: .test.ts files run under Node, .test.tsx files under
 * jsdom.
 */
import { fileURLToPath } from 'node:url';
import { defineConfig, type Plugin } from 'vitest/config';
import { builtCode, isDrawn } from './scripts/appCode.ts';
import { settingsText } from './scripts/settings.ts';

const appCode: Plugin = {
  name: 'app-code',
  enforce: 'pre',
  async transform(code, id) {
    const isChanged = isDrawn(id, code) || (id.endsWith('.ts') && code.includes('react-native-reanimated'));
    // Null leaves a file to the next plugin as it is: anything from node_modules, and what is
    // neither drawn nor a .ts file that mentions react-native-reanimated.
    if (id.includes('/node_modules/') || !isChanged) return null;
    const out = await builtCode(id, code);
    return out?.code ? { code: out.code, map: out.map } : null;
  },
};

/**
 * The values under define are put in as code, so a text needs quotes of its own: '"web"' becomes
 * the string "web", a bare web would be a variable.
 */
export default defineConfig({
  plugins: [appCode],
  define: {
    __DEV__: 'true',
    'process.env.EXPO_OS': '"web"',
    'process.env.EXPO_PUBLIC_SETTINGS': JSON.stringify(settingsText('local')),
  },
  resolve: {
    alias: [
      { find: /^expo$/, replacement: fileURLToPath(new URL('test/expo.ts', import.meta.url)) },
      { find: /^react-native$/, replacement: 'react-native-web' },
      { find: '@react-native/assets-registry/registry', replacement: 'react-native-web/dist/modules/AssetRegistry' },
    ],
    extensions: ['.web.tsx', '.web.ts', '.web.js', '.tsx', '.ts', '.js', '.mjs', '.json'],
    mainFields: ['browser', 'module', 'main'],
  },
  test: {
    // These end what hangs. No test may depend on how fast the machine is.
    testTimeout: 120_000,
    hookTimeout: 120_000,
    expect: { poll: { timeout: 60_000 } },
    setupFiles: ['./vitest.setup.ts'],
    server: { deps: { inline: true } },
    projects: [
      { extends: true, test: { name: 'rules', include: ['{src,service,scripts}/**/*.test.ts'], environment: 'node' } },
      // Not so the others: a thread can't change its time zone.
      { extends: true, test: { name: 'drawn', include: ['src/**/*.test.tsx'], environment: 'jsdom', pool: 'threads' } },
    ],
  },
});
