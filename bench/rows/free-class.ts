/*
 * Measures the form for a free class: how soon it follows the touch, and how smoothly its sheet of
 * times comes and goes. Both rows start on the learn tab that openLearn prepares, and the second
 * judges its frames by the same limit as the other sheets.
 */
import type { Row } from '../bench.ts';
import { touchAgain } from '../measures.ts';
import { openLearn } from './learn-pages.ts';
import { framesOf, isLate } from './sheets.ts';

export const rows: Row[] = [
  {
    name: 'Free class: touch to the form, slowed 4 times, data at hand',
    aim: 200,
    unit: 'ms',
    async measure(bench) {
      await openLearn(bench);
      const { page } = bench;
      // The form is left through its own question, so touchAgain is told how.
      const leave = () => page.getByRole('button', { name: 'Yes, exit' }).tap();
      return touchAgain(bench, page.getByRole('button', { name: 'Book a Free Class' }), 'Book a free class', { leave });
    },
  },
  {
    name: 'Free class: the sheet of times comes and goes, slowed 4 times: late frames',
    aim: 10,
    unit: '%',
    async measure(bench) {
      const { page, slow } = bench;
      await openLearn(bench);
      await page.getByRole('button', { name: 'Book a Free Class' }).tap();
      const day = page.getByRole('button', { name: /^Day/ });
      const show = () => day.tap();
      const hide = () => page.keyboard.press('Escape');
      // One round at full speed comes first, so that the slowed frames don't include the first
      // opening.
      await show();
      await page.waitForTimeout(500);
      await hide();
      // This waits until the closing sheet no longer covers the day.
      await day.click({ trial: true });
      await slow(4);
      const frames = [await framesOf(page, show), await framesOf(page, hide)].flat();
      return (100 * frames.filter(isLate).length) / frames.length;
    },
  },
];
