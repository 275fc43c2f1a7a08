import type { Row } from '../bench.ts';
import { framesOf, isLate } from './sheets.ts';

/** Until both share buttons stand. */
const LENGTH = 4500;

export const rows: Row[] = [
  {
    name: 'Achievement: from the touch to the last button, slowed 4 times: late frames',
    aim: 10,
    unit: '%',
    measure: async ({ page, open, slow }) => {
      await open({ as: 'par-1', child: 'st-101', links: 'on', link: 'pendra:///timeline' });
      await page.getByRole('button', { name: 'Activate Now' }).tap();
      const card = page.getByRole('button', { name: /^GOAL MASTERED/ }).first();
      await card.click({ trial: true });
      await slow(4);
      const frames = await framesOf(page, () => card.tap(), LENGTH);
      return (100 * frames.filter(isLate).length) / frames.length;
    },
  },
];
