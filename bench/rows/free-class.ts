import type { Bench, Row } from '../bench.ts';
import { AS_KEY, scrollRows, touchAgain } from '../measures.ts';
import { framesOf, isLate } from './sheets.ts';

const BEN = { as: 'par-1', child: 'st-102' };

async function openLearn({ page, open }: Bench) {
  await open(BEN);
  await page.getByRole('tab', { name: 'Learn' }).tap();
  const math = page.getByRole('button', { name: /^Math/ }).first();
  await math.click({ trial: true });
  return math;
}

const openPage = (path: string, text: string | RegExp) => async (bench: Bench) => {
  await bench.open({ ...BEN, links: 'on', link: `pendra:///${path}` });
  const found = bench.page.getByText(text).first();
  await found.click({ trial: true });
  return found;
};

export const rows: Row[] = [
  {
    name: 'Free class: touch to the form, slowed 4 times, data at hand',
    aim: 200,
    unit: 'ms',
    async measure(bench) {
      await openLearn(bench);
      const { page } = bench;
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
      await show();
      await page.waitForTimeout(500);
      await hide();
      await day.click({ trial: true });
      await slow(4);
      const frames = [await framesOf(page, show), await framesOf(page, hide)].flat();
      return (100 * frames.filter(isLate).length) / frames.length;
    },
  },
  {
    name: 'Maths page: press to its first section, slowed 4 times, data at hand',
    aim: 200,
    unit: 'ms',
    measure: async (bench) => touchAgain(bench, await openLearn(bench), 'Give Ben an early math headstart', AS_KEY),
  },
  ...scrollRows('Learn tab before the first class', openLearn, 2500),
  ...scrollRows('Maths page', openPage('learn/math-course', /early math headstart/), 2500),
  ...scrollRows('Coding page', openPage('learn/coding-course', /coding headstart/), 2500),
];
