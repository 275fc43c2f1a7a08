// `npm run bench`, with nothing else running; `npm run bench -- touch` for the rows with that word.
// `YARDSTICK=131 npm run bench` slows a slow machine down less, so that its tap yardstick takes 131 ms, too.
import { globSync } from 'node:fs';
import type { Browser } from '@playwright/test';
import { run } from '../scripts/plain.ts';
import { webBuild } from '../scripts/webBuild.ts';
import { launch, once, type Row } from './bench.ts';

/**
 * The number of rounds, so also how many values a row can have for its median.
 */
const RUNS = Number(process.env.RUNS ?? 5);
/**
 * Zero, the default, means that the rows' slowing stays as they ask.
 */
const YARDSTICK = Number(process.env.YARDSTICK ?? 0);
/**
 * Sorts a copy. With an even count it takes the upper of the two middle values: 1, 2, 3, 4 gives
 * 3. An empty list gives undefined.
 */
const median = (values: number[]) => values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)];

async function readRows(word: string) {
  const files = globSync('bench/rows/*.ts').sort();
  const all = await Promise.all(files.map((file) => import(`../${file}`) as Promise<{ rows: Row[] }>));
  const rows = all.flatMap((file) => file.rows);
  // Yardstick rows stay in whatever the word is, as findPace looks for one of them here. An empty
  // word matches all rows.
  return rows.filter(({ name }) => /^yardstick/i.test(name) || name.toLowerCase().includes(word.toLowerCase()));
}

async function findPace(browser: Browser, web: string, rows: Row[]) {
  const yardstick = rows.find(({ name }) => name.startsWith('Yardstick: a tap'));
  if (!YARDSTICK || !yardstick) return 1;
  const times: number[] = [];
  for (let run = 0; run < 5; run += 1) times.push((await once(browser, web, yardstick)) ?? 0);
  const taken = median(times) ?? YARDSTICK;
  // With YARDSTICK=131 and a tap of 262 ms the pace is 0.5, so a row asking for 4 gets 2. `once`
  // never goes below 1.
  const pace = YARDSTICK / taken;
  console.log(`Slowed ${(4 * pace).toFixed(1)} times where a row says 4: the tap took ${taken.toFixed()} ms.`);
  return pace;
}

run(async () => {
  const web = await webBuild(console.log);
  const rows = await readRows(process.argv[2] ?? '');
  const results = rows.map((row) => ({
    row,
    values: [] as number[],
    fault: row.waitsFor && `not yet: ${row.waitsFor}`,
  }));
  const width = Math.max(...rows.map(({ name }) => name.length)) + 2;
  const read = ({ row: { name, aim, unit }, values, fault }: (typeof results)[number]) => {
    const value = fault ? null : Number(median(values)?.toFixed(unit === '%' || unit === 'times' ? 1 : 0));
    // A row with a fault has no value, even if earlier rounds measured some.
    return { name, value, unit, aim: aim ?? null, ...(fault && { fault }) };
  };
  const show = (result: (typeof results)[number]) => {
    const { name, value, unit, aim, fault } = read(result);
    const found = fault ?? `${value} ${unit}`.padEnd(14);
    console.log(`${name.padEnd(width)}${found}${fault || aim === null ? '' : `aim ${aim}`}`);
  };
  const end = () =>
    console.log(`\n${JSON.stringify(results.filter(({ values, fault }) => fault || values.length).map(read))}`);

  const browser = await launch();
  // Stopping early still prints the medians so far; rows with neither a value nor a fault are left
  // out.
  process.once('SIGINT', () => {
    end();
    process.exit(130);
  });
  const pace = await findPace(browser, web, rows);
  // In rounds, so that a machine that slows down slows all rows alike, and a whole table stands after the first.
  for (let round = 1; round <= RUNS; round += 1) {
    console.log(`\nRound ${round} of ${RUNS}${round > 1 ? ', medians so far' : ''}:`);
    for (const result of results) {
      if (!result.fault)
        await once(browser, web, result.row, pace).then(
          (value) => result.values.push(value ?? 0),
          (error: Error) => {
            // A failed row isn't run again in later rounds, while the others go on. The first line
            // of the message keeps the table to one line a row.
            result.fault = `failed: ${error.message.split('\n')[0]}`;
          },
        );
      show(result);
    }
  }
  await browser.close();
  end();
});
