// @vitest-environment jsdom
import { expect, test, vi } from 'vitest';

/**
 * The constants are worked out once, while the module loads. So the address is set first and the
 * module cache emptied: a cached copy would still hold the values of the previous address.
 */
const configAt = (address: string) => {
  history.replaceState(null, '', address);
  vi.resetModules();
  return import('./config');
};

test('a local run finds the service where the page came from, and embedded pages next door', async () => {
  const config = await configAt('/');
  const { host, port } = location;
  expect(config).toMatchObject({
    BASE_URL: `http://${host}/api/v1.3`,
    STORE_URL: `http://${host}/store`,
    TREL_WORKSHEET_HOST: `127.0.0.1:${port}`,
    TREL_WORKSHEET_URL: `http://127.0.0.1:${port}/trel-learnosity-player/v1.0.1/index.html`,
    DEEP_LINK_UNIVERSAL_URL: 'https://www.tovalen.example/apps/tovalen',
  });
});

// Each row lists just the constants it is about; `toMatchObject` ignores the others.
test.each([
  ['/?os=android', { APP_CODE: '500084', CODE_PUSH_DEPLOYMENT_KEY: 'local-android', IS_PRODUCTION_BUILD: false }],
  [
    '/?os=ios&build=production',
    { APP_CODE: '400084', CODE_PUSH_DEPLOYMENT_KEY: 'local-ios', IS_PRODUCTION_BUILD: true },
  ],
  ['/?build=nightly', { IS_NIGHTLY_BUILD: true, IS_PRODUCTION_BUILD: false }],
])('%s', async (address, expected) => expect(await configAt(address)).toMatchObject(expected));
