/*
 * Measures the learn tab before and after a class is booked, and the Maths and Coding pages that
 * belong to it. The openers bring the app to a screen, wait until something on it can be touched
 * and return that element, which the measures then touch or scroll. State is set through the
 * control before the app opens. Rows that time a touch or frames visit the screen at full speed
 * first and slow the page only afterwards.
 */
import type { Locator, Page } from '@playwright/test';
import type { Bench, Row } from '../bench.ts';
import { countDrawings } from '../drawings.ts';
import { AS_KEY, scrollFrames, scrollRows, touchAgain, touchToText } from '../measures.ts';

const BEN = { as: 'par-1', child: 'st-102', links: 'on' };

export async function openLearn({ page, open }: Bench) {
  await open(BEN);
  await page.getByRole('tab', { name: 'Learn' }).tap();
  const math = page.getByRole('button', { name: /^Math/ }).first();
  // A trial click waits until the button is in place and uncovered, but leaves the tab as it is.
  await math.click({ trial: true });
  return math;
}

/**
 * Returns an opener rather than opening at once, which is the form that scrollRows takes. The text
 * is both the sign that the page has come and the element handed on.
 */
const openPage = (path: string, text: string | RegExp) => async (bench: Bench) => {
  await bench.open({ ...BEN, links: 'on', link: `pendra:///${path}` });
  const found = bench.page.getByText(text).first();
  await found.click({ trial: true });
  return found;
};

/** What a booked class puts on the learn tab, before and after it has a teacher. */
const CARDS = {
  'a booked class': { teacher: false, text: 'Add to Calendar' },
  'a teacher': { teacher: true, text: 'I’ll be there!' },
};

async function bringIntoSight(page: Page, wanted: Locator) {
  // The wheel acts on what lies under the mouse, so the mouse has to be over the page first.
  await page.mouse.move(195, 400);
  // Goes down at most 60 times 400, or 24,000 pixels, with a pause at each step for more content
  // to be drawn. It ends early once the element is visible, and ends without an error if it never
  // is.
  for (let step = 0; step < 60 && !(await wanted.isVisible()); step += 1) {
    await page.mouse.wheel(0, 400);
    await page.waitForTimeout(100);
  }
  // Playwright calls an element visible even when it lies outside the window, so it still has to
  // be brought to the middle.
  await wanted.evaluate((element) => element.scrollIntoView({ block: 'center', inline: 'nearest' }));
  await page.waitForTimeout(500);
}

export const rows: Row[] = [
  {
    name: 'Maths page: press to its first section, slowed 4 times, data at hand',
    aim: 200,
    unit: 'ms',
    measure: async (bench) => touchAgain(bench, await openLearn(bench), 'Give Ben an early math headstart', AS_KEY),
  },
  {
    name: 'Coding page: link to its first section, slowed 4 times, data at hand',
    aim: 200,
    unit: 'ms',
    async measure(bench) {
      const { page, slow } = bench;
      const title = 'Give Ben an early coding headstart';
      // Playwright sends this function to the page as text. It can't use variables from here,
      // which is why the link is written out in it.
      const openLink = () => {
        // The watch starts with a click.
        document.body.click();
        window.device?.openLink('pendra:///learn/coding-course');
      };
      const learn = await openLearn(bench);
      // A first visit and the way back, at full speed, put the data at hand before the measured
      // visit.
      await page.evaluate(openLink);
      await page.getByText(title).click({ trial: true });
      await page.evaluate(() => window.device?.back());
      await learn.click({ trial: true });
      await slow(4);
      // The link is opened by openLink, handed over as the action to be timed, since nothing on
      // the learn tab is touched.
      return touchToText(page, learn, title, () => page.evaluate(openLink));
    },
  },
  {
    name: 'Maths page: the offerings are swiped, slowed 4 times: late frames',
    aim: 10,
    unit: '%',
    async measure(bench) {
      await openPage('learn/math-course', /early math headstart/)(bench);
      const offering = bench.page.getByText('School Math', { exact: true }).first();
      await bringIntoSight(bench.page, offering);
      await bench.slow(4);
      return (await scrollFrames(bench.page, offering, 600, 'x')).late;
    },
  },
  {
    name: 'Learn tab before the first class: drawn again while scrolling',
    unit: 'drawings',
    async measure(bench) {
      const drawn = await countDrawings(bench.page);
      await openLearn(bench);
      await bench.page.waitForTimeout(2000);
      // The first way down draws what is new there; the second has nothing new to show.
      const scroll = (way: number) => async () => {
        await bench.page.mouse.move(195, 400);
        for (let step = 0; step < 12; step += 1) {
          await bench.page.mouse.wheel(0, way * 250);
          await bench.page.waitForTimeout(60);
        }
        await bench.page.waitForTimeout(500);
      };
      await scroll(1)();
      await scroll(-1)();
      return drawn(scroll(1));
    },
  },
  ...Object.entries(CARDS).flatMap(([card, { teacher, text }]): Row[] => {
    const openTab = async (bench: Bench) => {
      // In seconds, 26 hours from now: 93,600 more than the present time.
      const last_demoed_on = Date.now() / 1000 + 26 * 3600;
      const product = { can_schedule: false, device_availability: true, can_reschedule: true, last_demoed_on };
      const products = [{ product: 'MTH_ONLINE_WT_TCHR', ...product }, { product: 'CODING' }];
      // The products, and the teacher if there is one, must be set before the app opens and reads
      // them.
      await bench.control('state', { students: { 'st-102': { products } } }, 'PATCH');
      if (teacher) await bench.control('demo-teacher', { child: 'st-102' });
      await bench.open(BEN);
      const learn = bench.page.getByRole('tab', { name: 'Learn' });
      await learn.tap();
      // The text may stand in the page more than once, so hidden matches are passed over.
      const shown = bench.page.getByText(text).filter({ visible: true }).first();
      await shown.click({ trial: true });
      return shown;
    };
    return [
      {
        name: `Learn tab with ${card}: touch to the card, slowed 4 times, data at hand`,
        aim: 200,
        unit: 'ms',
        async measure(bench) {
          await openTab(bench);
          // The tab has been seen once by now. Leaving it lets the touch that brings it back be
          // measured with its data loaded.
          await bench.page.getByRole('tab', { name: 'Account' }).tap();
          await bench.page.waitForTimeout(1000);
          await bench.slow(4);
          return touchToText(bench.page, bench.page.getByRole('tab', { name: 'Learn' }), text);
        },
      },
      ...scrollRows(`Learn tab with ${card}`, openTab, 2500),
    ];
  }),
  ...scrollRows('Learn tab before the first class', openLearn, 2500),
  ...scrollRows('Maths page', openPage('learn/math-course', /early math headstart/), 2500),
  ...scrollRows('Coding page', openPage('learn/coding-course', /coding headstart/), 2500),
];
