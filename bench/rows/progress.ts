/*
 * Measures what a parent sees of a child's progress: the timeline, the scores and the monthly
 * reports. Each opener goes to its screen by a link and returns an element that is ready to be
 * touched or scrolled. The long summary is made on the way, by changing the server's answer before
 * the page gets it; the other rows use answers as they come.
 */
import type { Bench, Row } from '../bench.ts';
import { scrollRows, touchAgain, touchToText } from '../measures.ts';

const ASHA = { as: 'par-1', child: 'st-101', links: 'on' };

async function openTimeline({ page, open, control }: Bench) {
  // Set before the app opens, so that it is there when the timeline first asks.
  await control('state', { timeline_visited: { 'enr-101': true } }, 'PATCH');
  await open({ ...ASHA, link: 'pendra:///timeline' });
  const today = page.getByText('TODAY', { exact: true });
  await today.click({ trial: true });
  return today;
}

async function openScores({ page, open }: Bench) {
  await open({ ...ASHA, link: 'pendra:///nd-progress' });
  // Several bars may carry this label; the last one is taken.
  const bar = page.getByRole('button', { name: /^Y'day/ }).last();
  await bar.click({ trial: true });
  return bar;
}

export const rows: Row[] = [
  ...scrollRows('Timeline of a year', openTimeline, 20_000),
  {
    name: 'Timeline: touch on its tab to today, slowed 4 times, data at hand',
    aim: 200,
    unit: 'ms',
    async measure(bench) {
      const { page, slow } = bench;
      await openTimeline(bench);
      await page.getByRole('tab', { name: 'Play' }).tap();
      // The timeline has been shown and left by now, so the touch on its tab finds the data
      // loaded.
      await page.waitForTimeout(1000);
      await slow(4);
      return touchToText(page, page.getByRole('tab', { name: /^Progress/ }), 'TODAY');
    },
  },
  {
    name: 'Scores: a touched bar shows its summary, slowed 4 times, data at hand',
    aim: 200,
    unit: 'ms',
    measure: async (bench) => touchAgain(bench, await openScores(bench), '25/30'),
  },
  ...scrollRows(
    'Scores: a summary of 30 tasks',
    async (bench) => {
      // The families' own sessions hardly scroll.
      await bench.page.route(/\/progress\/$/, async (route) => {
        // The request still goes to the server, and only its answer is changed.
        const response = await route.fetch();
        // The function given to JSON.parse sees each value at whatever depth, so a list under the
        // key "tasks" is found wherever it stands. It is repeated ten times: 3 tasks become 30.
        // Other values pass unchanged.
        const answer = JSON.parse(await response.text(), (key, value) =>
          key === 'tasks' && Array.isArray(value) ? Array.from({ length: 10 }, () => value).flat() : value,
        );
        // Status and headers come from the real response, and only the body is replaced.
        await route.fulfill({ response, json: answer });
      });
      await (await openScores(bench)).tap();
      const score = bench.page.getByText('25/30', { exact: true });
      await score.click({ trial: true });
      return score;
    },
    2000,
  ),
  {
    name: 'Reports: a touched meeting shows its report, slowed 4 times, data at hand',
    aim: 200,
    unit: 'ms',
    async measure(bench) {
      await bench.open({ ...ASHA, link: 'pendra:///monthly-reports' });
      // Without a trial click here, touchAgain gets the first meeting as a locator that is looked
      // up when used.
      const meeting = bench.page.getByRole('button', { name: /^PTM, / }).first();
      return touchAgain(bench, meeting, 'Key Need');
    },
  },
];
