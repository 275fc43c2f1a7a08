/*
 * Checks which value wins when a build's settings are merged, and which mistakes are refused with
 * what message. The merging runs on small files made up here and on an environment given by each
 * case, so neither the real settings nor the machine can change the outcome. Only the last test
 * reads the real files, through `settingsText`.
 */
import { expect, test } from 'vitest';
import { BUILDS, type Build, mergeSettings, settingsText } from './settings.ts';

/**
 * Nightly has both kinds of gap, an empty value and a missing key. Local is complete, because
 * nothing is filled in for it.
 */
const files = {
  production: { DOMAIN_URL: 'https://api.example', PUBLIC_KEY: 'prod', APPS_FLYER_DEV_KEY: 'flyer' },
  nightly: { DOMAIN_URL: 'https://staging.example', PUBLIC_KEY: '' },
  local: { DOMAIN_URL: '', PUBLIC_KEY: 'here', APPS_FLYER_DEV_KEY: '/' },
};
/**
 * Values only, so the expected lists depend on the order: the build type first, then the keys as
 * the files have them.
 */
const merged = (build: Build, environment = {}) => Object.values(mergeSettings(build, files, environment));

test.each<[string, Build, Record<string, string>, string[]]>([
  ['production', 'production', {}, ['PRODUCTION', 'https://api.example', 'prod', 'flyer']],
  ['nightly fills gaps from production', 'nightly', {}, ['NIGHTLY', 'https://staging.example', 'prod', 'flyer']],
  ['debug talks to production', 'debug', {}, ['DEBUG', 'https://api.example', 'prod', 'flyer']],
  ['local keeps to itself', 'local', {}, ['DEBUG', '', 'here', '/']],
  ['local, whatever its type', 'local', { BUILD_TYPE: 'PRODUCTION' }, ['PRODUCTION', '', 'here', '/']],
  [
    'environment',
    'nightly',
    { SETTING_PUBLIC_KEY: 'mine', HOME: '/' },
    ['NIGHTLY', 'https://staging.example', 'mine', 'flyer'],
  ],
])('%s', (_, build, environment, expected) => expect(merged(build, environment)).toEqual(expected));

test.each<[Build, Record<string, string>, RegExp]>([
  ['local', { SETTING_DOMAIN: 'x' }, /^SETTING_DOMAIN names no setting/],
  ['local', { SETTING_DOMAIN_URL: 'localhost:4000' }, /^The setting DOMAIN_URL is no web address: localhost:4000/],
  ['local', { SETTING_DOMAIN_URL: 'http://localhost:4000/' }, /must not end in "\/"/],
  ['local', { BUILD_TYPE: 'prod' }, /^BUILD_TYPE is prod/],
  ['production', { SETTING_PUBLIC_KEY: '' }, /^The setting PUBLIC_KEY is empty/],
])('a wrong setting is named: %s %o', (build, environment, line) =>
  expect(() => merged(build, environment)).toThrow(line),
);

test('a forgotten or misspelt key never leads to the real service', () => {
  const { DOMAIN_URL, ...rest } = files.local;
  // Gives a function, as `toThrow` has to make the call itself; `own` takes the place of that
  // build's file alone.
  const merge = (build: Build, own: object) => () => mergeSettings(build, { ...files, [build]: own }, {});
  expect(merge('local', rest)).toThrow('settings/local.json has no DOMAIN_URL');
  expect(merge('nightly', { DOMAIN_ULR: 'https://staging.example' })).toThrow('DOMAIN_ULR in settings/nightly.json');
});

// The token is accepted only if the build's settings already have an `AUTH_TOKEN`, so this checks
// the real files for that name too.
test.each(BUILDS)('the settings of %s pass their own check', (build) =>
  expect(JSON.parse(settingsText(build, { SETTING_AUTH_TOKEN: 'Basic eA==' }))).toMatchObject({
    BUILD_TYPE: build === 'local' ? 'DEBUG' : build.toUpperCase(),
  }),
);
