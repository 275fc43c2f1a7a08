/*
 * Measures in a page how long one reported press keeps the code busy while 10 or 1000 events wait.
 * The module is bundled apart from the app and put into a page of the service, after which
 * requests are answered with a 503. `pressTime` runs inside the page, so it can use only its
 * argument and what is global there.
 */
import { build, type Rolldown } from 'vite';
import { settingsText } from '../../scripts/settings.ts';
import type { Row } from '../bench.ts';

declare const analytics: typeof import('../../src/analytics/index.ts');

/** The front module alone, as a script for a page. */
async function bundle() {
  const output = (await build({
    configFile: false,
    publicDir: false,
    logLevel: 'warn',
    define: { __DEV__: 'false', 'process.env.EXPO_PUBLIC_SETTINGS': JSON.stringify(settingsText('local')) },
    resolve: { extensions: ['.web.ts', '.ts', '.js', '.json'] },
    build: { write: false, lib: { entry: 'src/analytics/index.ts', formats: ['iife'], name: 'analytics' } },
  })) as Rolldown.RolldownOutput[];
  return output[0]?.output[0].code ?? '';
}
/**
 * Kept as a promise, so that the bundle is built once and shared by both rows and all rounds.
 */
let script: Promise<string> | undefined;

/** What one reported press takes, in microseconds, while so many events wait for a collector that is down. */
async function pressTime(waiting: number) {
  analytics.trackScreen({ routeName: 'learn-screen', params: { studentId: 7 } });
  for (let i = 0; i < waiting; i++) analytics.trackEvent('WORK_SHEET_STARTED', { board: 'CBSE', isTimed: true });
  const times: number[] = [];
  for (let i = 0; i < 21; i++) {
    await new Promise((done) => setTimeout(done, 30));
    const start = performance.now();
    analytics.onTouchableClick({ label: 'Go', params: { id: i } });
    // From milliseconds to microseconds: 0.05 becomes 50.
    times.push((performance.now() - start) * 1000);
  }
  return times.sort((one, other) => one - other)[10] ?? Number.NaN;
}

export const rows: Row[] = [10, 1000].map((waiting) => ({
  name: `Reporting a press with ${waiting} events waiting`,
  unit: 'µs',
  measure: async ({ page, url }) => {
    script ??= bundle();
    // The page has to load before the next line, which would answer it with a 503, too.
    const [content] = await Promise.all([script, page.goto(`${url}/__control/paths`)]);
    await page.route('**/*', (route) => route.fulfill({ status: 503 }));
    await page.addScriptTag({ content });
    return page.evaluate(pressTime, waiting);
  },
}));
