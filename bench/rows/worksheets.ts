/*
 * Measures the worksheet from its overview to its report: opening, a running clock, scrolling a
 * long report and a celebration. The rows share one path, from the Learn tab down to a block, and
 * two of them go on through handing the sheet in. Answers of the service are altered before that
 * path is walked, and the page is slowed only once the screen to be measured has been reached.
 */
import type { Page } from '@playwright/test';
import type { Bench, Row } from '../bench.ts';
import { countDrawings } from '../drawings.ts';
import { scrollFrames, touchToText } from '../measures.ts';
import { framesOf, isLate } from './sheets.ts';

/**
 * Takes the last match, because screens further down may hold a button of the same name.
 */
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).last();

const answer = ({ control }: Bench, body: object) => control('answers', body);
const node = (merge: object) => ({ method: 'PATCH', path: '/api/v2/students/*/nodes/*', merge });

async function openBlock({ page, open }: Bench) {
  await open({ as: 'par-1', child: 'st-101' });
  await page.getByRole('tab', { name: 'Learn' }).tap();
  await button(page, /^Fractions/).tap();
  await button(page, /Parts of a whole/).tap();
  return button(page, /^(Start|Resume), Halves/);
}

/**
 * The three results add up to 10, the questions per goal that the row's name promises.
 */
const goals = Array.from({ length: 30 }, (_, n) => ({ description: `Goal ${n + 1}`, tag_result: [6, 3, 1] }));
const report = { accuracy_message: 'Well done!', goals, skills: [] };

/** As far as the result, which the service answers like this. */
async function handIn(bench: Bench, result: object) {
  const { page } = bench;
  const questions = [{ text: 'Ready?', options: ['yes', 'no'], right: 'yes' }];
  // The request is a string of JSON inside the answer, so it is encoded here by itself before the
  // answer is merged.
  await answer(bench, node({ signed_request: JSON.stringify({ request: { session: 'bench', questions } }) }));
  await answer(bench, { method: 'PATCH', path: '/api/v2/student-attempts/*/', action: 'submit', body: result });
  await (await openBlock(bench)).tap();
  await button(page, 'Start Sheet').tap();
  await page.frameLocator('iframe[title="Worksheet"]').getByText('yes').tap();
  for (const name of ['Check', 'Summary', 'Submit Sheet']) await button(page, name).tap();
}

export const rows: Row[] = [
  {
    name: 'Worksheet: touch to its overview, slowed 4 times',
    aim: 200,
    unit: 'ms',
    async measure(bench) {
      const { page, slow } = bench;
      const opener = await openBlock(bench);
      await opener.tap();
      // Opening and closing once leaves only the drawing of the overview to the timed touch; the
      // trial click then waits until nothing covers the opener any more.
      await button(page, 'Close').tap();
      await opener.click({ trial: true });
      await slow(4);
      return touchToText(page, opener, 'total problems');
    },
  },
  {
    // The clock, its bar and its text; with anything else it would be more.
    name: 'Worksheet: drawn again by a tick of the clock',
    aim: 12,
    unit: 'drawings',
    async measure(bench) {
      const { page } = bench;
      const drawn = await countDrawings(page);
      await answer(bench, node({ is_timed: true, sheet_time: 600 }));
      await (await openBlock(bench)).tap();
      await button(page, 'Start Sheet').tap();
      // Lets the drawings of the sheet's opening pass before the count begins.
      await page.waitForTimeout(2000);
      // Three seconds are watched and the count is shared out over them: 36 drawings would give 12
      // a second.
      return Math.round((await drawn(() => page.waitForTimeout(3000))) / 3);
    },
  },
  {
    name: 'Worksheet: a report of 30 goals with 10 questions each, slowed 4 times: late frames',
    aim: 10,
    unit: '%',
    async measure(bench) {
      const { page, slow } = bench;
      await handIn(bench, { accuracy: 90, chapter_assessment_report: report });
      const first = page.getByText('Goal 1', { exact: true });
      await first.click({ trial: true });
      await slow(4);
      return (await scrollFrames(page, first, 1500)).late;
    },
  },
  {
    name: 'Worksheet: a celebration comes and goes, slowed 4 times: late frames',
    aim: 10,
    unit: '%',
    async measure(bench) {
      const { page, slow } = bench;
      const completed_entities = [{ card_type: 'BLOCK' }];
      await handIn(bench, { accuracy: 90, completed_entities });
      const show = () => button(page, 'Continue').tap();
      const hide = () => page.keyboard.press('Escape');
      // The celebration is shown and hidden once at full speed, so what is measured is a repeat;
      // waiting for its text to be detached keeps the two showings apart.
      await show();
      await page.waitForTimeout(500);
      await hide();
      await page.getByText('BLOCK COMPLETED!').waitFor({ state: 'detached' });
      await slow(4);
      const frames = [await framesOf(page, show), await framesOf(page, hide)].flat();
      // The late share of both movements taken together: 3 late frames among 60 give 5.
      return (100 * frames.filter(isLate).length) / frames.length;
    },
  },
];
