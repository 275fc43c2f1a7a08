import { availableParallelism } from 'node:os';
import { defineConfig } from '@playwright/test';
import { findBrowser } from './scripts/browser.ts';

/** A phone of middling size; each worker has a service of its own: see e2e/test.ts. */
export default defineConfig({
  testDir: 'e2e',
  globalSetup: './e2e/build.ts',
  fullyParallel: true,
  // Of the cores that it may use, not of all that the machine has.
  workers: Math.ceil(availableParallelism() * 0.75),
  // With a trace. The report names as flaky what needed it.
  retries: 1,
  reporter: 'list',
  // These end what hangs. No journey may depend on how fast the machine is.
  timeout: 300_000,
  expect: { timeout: 60_000 },
  use: {
    actionTimeout: 60_000,
    viewport: { width: 390, height: 844 },
    deviceScaleFactor: 2,
    hasTouch: true,
    isMobile: true,
    locale: 'en-GB',
    timezoneId: 'Europe/London',
    // Journeys about sheets, drags and loaders turn motion on: test.use({ contextOptions: {} })
    contextOptions: { reducedMotion: 'reduce' },
    trace: 'on-first-retry',
    // A new browser context for each test takes longer than most tests. What this doesn't empty: permissions that a
    // test grants, `setOffline`, `setGeolocation`.
    reuseContext: true,
    launchOptions: {
      executablePath: findBrowser(),
      args: ['--disable-background-networking', '--disable-component-update', '--disable-sync'],
    },
  },
});
