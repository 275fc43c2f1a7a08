/*
 * Measures whether the app's store grows slower with the number of records in a slice. The store
 * is bundled alone, added to a page as a script and timed there by extraCost, which fills one
 * store with 10 records and another with 10,000 and feeds both the same answers. The row reports
 * the difference between their medians in percent.
 */
import { build, type Rolldown } from 'vite';
import { settingsText } from '../../scripts/settings.ts';
import type { Row } from '../bench.ts';

/**
 * Only a type here. The value exists in the page, where the bundle defines a global by the name
 * given to the build.
 */
declare const app: typeof import('../store.ts');

/** The app's store alone, as a script for a page. */
async function bundle() {
  const output = (await build({
    configFile: false,
    publicDir: false,
    logLevel: 'warn',
    define: {
      __DEV__: 'false',
      'process.env.NODE_ENV': '"production"',
      'process.env.EXPO_PUBLIC_SETTINGS': JSON.stringify(settingsText('local')),
    },
    resolve: { extensions: ['.web.ts', '.ts', '.js', '.json'] },
    build: { write: false, lib: { entry: 'bench/store.ts', formats: ['iife'], name: 'app' } },
  })) as Rolldown.RolldownOutput[];
  return output[0]?.output[0].code ?? '';
}
let script: Promise<string> | undefined;

/** By how many percent an answer costs more among 10,000 records of its slice than among 10. */
function extraCost() {
  // This function runs in the page, sent there as text, so it may use only the global app and what
  // it declares itself.
  const [few, many] = [10, 10_000].map((records) => {
    const { dispatch } = app.createStore();
    const answer = (n: number) => {
      // The remainder keeps the number of records fixed: among 10, answer 23 goes to st-3 again.
      const meta = app.itemEntry(`st-${n % records}`, { with_products: true });
      dispatch({ type: app.ACTIONS.GET, meta });
      dispatch({ type: app.ACTIONS.GET_SUCCESS, payload: { value: { id: n, name: 'Asha' }, code: 200 }, meta });
    };
    for (let n = 0; n < records; n++) answer(n);
    return { answer, times: [] as number[] };
  }) as [Slice, Slice];
  type Slice = { answer: (n: number) => void; times: number[] };

  // The two stores take turns in each round, so a machine that gets slower or faster affects both.
  for (let round = 0; round < 201; round++)
    for (const { answer, times } of [few, many]) {
      const start = performance.now();
      // Round 2 sends answers 14 to 513. Each round is timed as a whole, as a single answer would
      // be too short to time.
      for (let n = 0; n < 500; n++) answer(round * 7 + n);
      times.push(performance.now() - start);
    }
  // Of 201 sorted times, the one at place 100 has 100 on either side, so a few disturbed rounds
  // don't move it.
  const median = ({ times }: Slice) => times.sort((one, other) => one - other)[100] ?? Number.NaN;
  // Medians of 1.1 ms and 1 ms give 10; equal ones give 0.
  return (median(many) / median(few) - 1) * 100;
}

export const rows: Row[] = [
  {
    name: 'An answer among 10,000 records, dearer than among 10 by',
    aim: 10,
    unit: '%',
    async measure({ page, url }) {
      script ??= bundle();
      // The script is added only once the page has loaded, since going to a page discards what was
      // added before.
      const [content] = await Promise.all([script, page.goto(`${url}/__control/paths`)]);
      await page.addScriptTag({ content });
      return page.evaluate(extraCost);
    },
  },
];
