import { defineConfig } from '@playwright/test';
import { findBrowser } from './scripts/browser.ts';

/** A phone of middling size; each test brings its own service: see e2e/test.ts. */
export default defineConfig({
  testDir: 'e2e',
  globalSetup: './e2e/build.ts',
  fullyParallel: true,
  workers: '75%',
  // A machine that is busy with other things may come late once; the report names what needed it as flaky.
  retries: 1,
  reporter: 'list',
  expect: { timeout: 10_000 },
  use: {
    viewport: { width: 390, height: 844 },
    deviceScaleFactor: 2,
    hasTouch: true,
    isMobile: true,
    locale: 'en-GB',
    timezoneId: 'Europe/London',
    // Journeys about sheets, drags and loaders turn motion on: test.use({ contextOptions: {} })
    contextOptions: { reducedMotion: 'reduce' },
    trace: 'retain-on-failure',
    launchOptions: {
      executablePath: findBrowser(),
      args: ['--disable-background-networking', '--disable-component-update', '--disable-sync'],
    },
  },
});
