/*
 * Bundles the analytics front module for a blank page and prints how long a reported press takes
 * there with 10, 100 and 1000 events waiting. The browser's requests are answered by a route:
 * posts get a 503, so the collector counts as down, and the rest gets an empty page. The bundle
 * goes in after the page has opened, since a navigation would drop it.
 */
import { chromium } from '@playwright/test';
import { build, type Rolldown } from 'vite';
import { findBrowser } from '../scripts/browser.ts';
import { run } from '../scripts/plain.ts';
import { settingsText } from '../scripts/settings.ts';

type Front = typeof import('../src/analytics/index.ts');
declare const analytics: Front;

const WAITING = [10, 100, 1000];

/** The front module alone, as a script for a page. */
async function bundle() {
  const output = (await build({
    configFile: false,
    publicDir: false,
    logLevel: 'warn',
    define: {
      __DEV__: 'false',
      'process.env.EXPO_PUBLIC_SETTINGS': JSON.stringify(settingsText('local')),
    },
    resolve: { extensions: ['.web.ts', '.ts', '.js', '.json'] },
    build: { write: false, lib: { entry: 'src/analytics/index.ts', formats: ['iife'], name: 'analytics' } },
  })) as Rolldown.RolldownOutput[];
  return output[0]?.output[0].code ?? '';
}

/** Milliseconds that a reported press takes while so many events wait for a collector that is down; medians. */
async function pressTimes(waiting: number[]) {
  const times: number[][] = [];
  const pause = () => new Promise((done) => setTimeout(done, 30));
  // The queue carries over between counts: the 21 presses after 10 events leave 31, so only 69
  // more are needed to reach 100.
  let queued = 0;
  analytics.trackScreen({ routeName: 'learn-screen', params: { studentId: 7 } });
  for (const count of waiting) {
    for (; queued < count; queued++) analytics.trackEvent('WORK_SHEET_STARTED', { board: 'CBSE', isTimed: true });
    const taken: number[] = [];
    for (let i = 0; i < 21; i++) {
      // The pause lies outside the measured time and lets work left by the last press run first.
      await pause();
      const start = performance.now();
      analytics.onTouchableClick({ label: 'Go', params: { id: i } });
      taken.push(performance.now() - start);
      queued++;
    }
    times.push(taken.sort((one, other) => one - other));
  }
  // Place 10 of 21 sorted times is the median.
  return times.map((taken) => taken[10] ?? Number.NaN);
}

run(async () => {
  const browser = await chromium.launch({ executablePath: findBrowser() });
  try {
    const page = await browser.newPage();
    await page.route('**/*', (route) =>
      route.request().method() === 'POST'
        ? route.fulfill({ status: 503 })
        : route.fulfill({ contentType: 'text/html', body: '<!doctype html><title>Analytics</title>' }),
    );
    await page.goto('http://localhost/');
    await page.addScriptTag({ content: await bundle() });
    const medians = await page.evaluate(pressTimes, WAITING);
    for (const [i, count] of WAITING.entries())
      console.log(`a press with ${count} events waiting: ${medians[i]?.toFixed(2)} ms`);
  } finally {
    await browser.close();
  }
});
