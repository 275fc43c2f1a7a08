/*
 * Measures the Play tab and the game of tables on it: what is drawn again while something moves by
 * itself or slides away, and how soon a touch shows its effect. openPlay leads to the card of the
 * tables, where most of the rows begin. Those that count drawings let the screen settle before
 * they start counting.
 */
import type { Bench, Row } from '../bench.ts';
import { countDrawings } from '../drawings.ts';
import { AS_KEY, touchAgain, touchToText } from '../measures.ts';

const ASHA = { as: 'par-1', child: 'st-101' };

async function openPlay({ page, open }: Bench) {
  await open(ASHA);
  await page.getByRole('tab', { name: 'Play' }).tap();
  const card = page.getByRole('button', { name: 'Practice your tables' });
  await card.click({ trial: true });
  return card;
}

export const rows: Row[] = [
  {
    name: 'Play: drawn again while the streak’s pill changes its colours',
    aim: 0,
    unit: 'drawings',
    async measure(bench) {
      const drawn = await countDrawings(bench.page);
      await openPlay(bench);
      await bench.page.waitForTimeout(2000);
      // Nothing is touched in these three seconds, so what is counted comes from the screen
      // itself.
      return drawn(() => bench.page.waitForTimeout(3000));
    },
  },
  {
    name: 'Play: drawn again while the streak slides back',
    aim: 0,
    unit: 'drawings',
    async measure(bench) {
      const { page, open } = bench;
      const drawn = await countDrawings(page);
      await open(ASHA);
      await page.getByRole('tab', { name: 'Wins' }).tap();
      await page.getByRole('button', { name: /^Streak/ }).tap();
      // Waits until the streak's own screen can be touched; only then is there something to slide
      // back.
      await page.getByRole('button', { name: 'Start Game' }).click({ trial: true });
      await page.waitForTimeout(1500);
      // Until shortly before its end, which takes the route away.
      return drawn(() => page.evaluate(() => window.device?.back()).then(() => page.waitForTimeout(100)));
    },
  },
  {
    name: 'Tables: touch on their card to the choice of a table, slowed 4 times',
    aim: 200,
    unit: 'ms',
    async measure(bench) {
      return touchAgain(bench, await openPlay(bench), 'Pick a table', AS_KEY);
    },
  },
  {
    name: 'Tables: touch on a key to its digit, slowed 4 times',
    aim: 100,
    unit: 'ms',
    async measure(bench) {
      const { page, slow } = bench;
      await (await openPlay(bench)).tap();
      await page.getByRole('button', { name: 'Table of 7, level 2' }).tap();
      await page.getByRole('button', { name: 'Start' }).tap();
      // Exact, so that a longer label with a 4 in it doesn't match.
      const key = page.getByRole('button', { name: '4', exact: true });
      // This first touch, at full speed, leaves one 4 in the answer. The measured touch then makes
      // it "44", a text that tells the new digit from the one already there.
      await key.tap();
      await slow(4);
      return touchToText(page, key, '44');
    },
  },
];
