/*
 * Times work that has nothing of the app in it: a calculation within the page, and a tap that adds
 * 1000 paragraphs to a page set here.
 */
import type { Row } from '../bench.ts';
import { touchToText } from '../measures.ts';

/** The same work on every day: tells a slower machine from a slower app. */
export const rows: Row[] = [
  {
    name: 'Yardstick: a fixed calculation',
    unit: 'ms',
    measure: ({ page }) =>
      page.evaluate(() => {
        const start = performance.now();
        const words = new Map<string, number>();
        // The remainder is 0 again at i = 50,021, so later rounds overwrite old words and the map
        // stops growing.
        for (let i = 0; i < 400_000; i += 1) words.set(`word ${(i * 7919) % 50_021}`, i);
        const sum = [...words].sort(([a], [b]) => (a < b ? -1 : 1)).reduce((total, [, value]) => total + value, 0);
        // Reading the sum gives the work a use; it is above 0, so the time is returned.
        return sum ? performance.now() - start : 0;
      }),
  },
  {
    name: 'Yardstick: a tap in a fixed page, slowed 4 times',
    unit: 'ms',
    measure: async ({ page, slow }) => {
      await page.setContent(`<button onclick="
        const row = (_, i) => '<p style=&quot;padding:8px;border:1px solid&quot;>Row ' + i + '</p>';
        document.body.insertAdjacentHTML('beforeend', Array.from({ length: 1000 }, row).join('') + '<b>Done</b>');
      ">Go</button>`);
      await slow(4);
      return touchToText(page, page.getByRole('button'), 'Done');
    },
  },
];
