import { availableParallelism } from 'node:os';
import { defineConfig } from '@playwright/test';
import type { PhoneStart } from './test.ts';

/** Where the phone is; the machine may be anywhere. */
process.env.TZ = 'Europe/London';

/** Each journey runs on both phones. There is no browser: see docs/phones.md. */
export default defineConfig<object, PhoneStart>({
  testDir: 'journeys',
  outputDir: '../dist/phone-journeys',
  globalSetup: './build.ts',
  fullyParallel: true,
  workers: Math.ceil(availableParallelism() * 0.75),
  reporter: 'list',
  // Ends what hangs: the phone's own time decides everything else.
  timeout: 300_000,
  expect: { timeout: 60_000 },
  projects: [
    { name: 'android', use: { os: 'android' } },
    { name: 'ios', use: { os: 'ios' } },
  ],
});
