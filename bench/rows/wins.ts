/*
 * Measures the Wins tab inside a running page: the delay from a touch to its first content,
 * scrolling in a long bank of stones, and how much is drawn again when a stone is chosen. The bank
 * comes from an answer laid down beforehand, so that has to be set before the app opens.
 */
import type { Bench, Row } from '../bench.ts';
import { countDrawings } from '../drawings.ts';
import { scrollRows, touchToText } from '../measures.ts';

const wins = ({ page }: Bench) => page.getByRole('tab', { name: 'Wins' });

async function openBank(bench: Bench) {
  const { page, open, control } = bench;
  const stones = Array.from({ length: 300 }, (_, n) => ({
    name: `Stone ${n + 1}`,
    hex: '#FF7E3B',
    reward_url: '',
    awarded_at: 1_700_000_000 + n,
  }));
  await control('answers', { method: 'GET', path: '/api/v1.3/students/*/rewards/', body: stones });
  await open({ as: 'par-1', child: 'st-101' });
  await wins(bench).tap();
  await page.getByRole('button', { name: 'Primes' }).tap();
  const stone = page.getByRole('button', { name: 'Stone 5', exact: true });
  // A trial click waits until the stone could be clicked but doesn't click it, so it is handed
  // over not yet chosen.
  await stone.click({ trial: true });
  return stone;
}

export const rows: Row[] = [
  {
    name: 'Wins: touch on the tab to its first content, slowed 4 times, data at hand',
    aim: 200,
    unit: 'ms',
    async measure(bench) {
      const { page, open, slow } = bench;
      await open({ as: 'par-1', child: 'st-101' });
      await wins(bench).tap();
      // The tab is visited once and left again, which puts its data at hand; only then is the page
      // slowed and the second touch timed.
      await page.getByRole('button', { name: 'Primes' }).click({ trial: true });
      await page.getByRole('tab', { name: 'Play' }).tap();
      await page.waitForTimeout(1000);
      await slow(4);
      return touchToText(page, wins(bench), 'Primes');
    },
  },
  ...scrollRows('Wins: a bank of 300 stones', openBank, 3000),
  {
    name: 'Wins: drawn again in the grid when another stone is chosen',
    unit: 'drawings',
    async measure(bench) {
      const drawn = await countDrawings(bench.page);
      const stone = await openBank(bench);
      await bench.page.waitForTimeout(1000);
      return drawn(async () => {
        await stone.tap();
        await bench.page.waitForTimeout(500);
      });
    },
  },
];
