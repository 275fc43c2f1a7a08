/*
 * Builds the monthly report as a finished page from the enrolment in the path and the month and
 * year in the query. Only the child's name comes from the data; the figures, topics and teacher's
 * words follow from the month number, so the same address gives the same report. The close button
 * sends MPR_CLOSED to the app through the script of styledPage.
 */
import type { Call } from '../core/endpoint.ts';
import { says, styledPage, text } from './page.ts';

/**
 * The close button hides its label with a font size of 0 and draws the cross in ::before, so the
 * label still stands in the markup.
 */
const STYLE = `
  body { background: #f6f6f6 }
  header { position: relative; padding: 20px 24px 28px; background: #fcf4e4; border-radius: 0 0 28px 28px }
  .close { position: absolute; top: 12px; right: 12px; width: 44px; height: 44px; padding: 0; border: 0; border-radius: 50%; font-size: 0; background: #fff }
  .close::before { content: "×"; font-size: 28px; line-height: 44px }
  h1 { margin: 0; max-width: 80%; font-size: 26px; line-height: 1.2 }
  header p { margin: 4px 0 0; color: #2b2b2bbf }
  section { margin: 16px; padding: 16px 20px; border-radius: 16px; background: #fff }
  h2 { margin: 0 0 4px; font-size: 17px }
  p { margin: 0 }
  b { font-size: 28px; line-height: 1.3 }
  .bar { height: 10px; margin: 10px 0 4px; border-radius: 5px; background: #e0e0e0; overflow: hidden }
  .bar i { display: block; height: 100%; border-radius: 5px }
  ul { margin: 8px 0 0; padding-left: 20px }
  .words { background: #ecf8ff }`;

/**
 * The position here is the month number used everywhere below, from 0 for JAN, so it has to match
 * the order of the full names.
 */
const MONTHS = ['JAN', 'FEB', 'MAR', 'APR', 'MAY', 'JUN', 'JUL', 'AUG', 'SEP', 'OCT', 'NOV', 'DEC'];
const NAMES = ['January', 'February', 'March', 'April', 'May', 'June', 'July', 'August', 'September', 'October'];
const nameOf = (month: number) => [...NAMES, 'November', 'December'][month];

const LEARNT = [
  ['Halves, quarters and eighths', 'Fractions on a number line'],
  ['Equal parts of a shape', 'Comparing two fractions'],
  ['Long multiplication', 'Estimating before counting'],
  ['Angles in a triangle', 'Measuring with a protractor'],
];
const WORDS = [
  'She asked good questions this month, and helped herself by drawing.',
  'A calm, steady month. The new topic took two classes more, and now it sits.',
  'Great joy in puzzles! I give her one at the end of every class.',
];

/**
 * The bar's width is a rounded percentage: 20 of 21 gives 95%. Title and unit go into the markup
 * unescaped, so pass fixed texts only.
 */
const part = (title: string, done: number, all: number, what: string, color: string) =>
  `<section><h2>${title}</h2><b>${done}</b> of ${all} ${what}
<div class="bar"><i style="width:${Math.round((done / all) * 100)}%;background:${color}"></i></div></section>`;

/** What a child did in a month, for the parent to read. */
export function progressReport({ data, params, query }: Call) {
  const child = Object.values(data.students).find((one) => String(one.intel_enrollment_id) === params.enr);
  // A month that is missing or not spelled as in MONTHS gives -1, which is lifted to 0, January.
  const month = Math.max(0, MONTHS.indexOf(String(query.month)));
  // Goes round the list by month: August is 7, so it takes entry 3 of the four topics and entry 1
  // of the three remarks.
  const one = <T>(list: readonly T[]) => list[month % list.length] as T;
  const name = child?.name?.split(' ')[0] ?? 'Your child';
  // For August the sums below give 7 of 8 classes, 20 of 21 worksheets and 12 of 28 days.
  return styledPage(
    'Monthly progress report',
    STYLE,
    `<header><h1>${nameOf(month)} ${Number(query.year) || ''}</h1>${text(`${name}’s month at Tovalen`)}${says('Close', { type: 'MPR_CLOSED' }, 'close')}</header>
${part('Classes', 8 - (month % 2), 8, 'attended', '#1eb5f0')}
${part('Worksheets', 17 + (month % 4), 21, 'completed', '#3dd771')}
${part('Daily practice', 12 + (month % 7), 28, 'days', '#ffba07')}
<section><h2>New this month</h2><ul>${one(LEARNT)
      .map((topic) => `<li>${topic}</li>`)
      .join('')}</ul></section>
<section class="words"><h2>Priya Nair writes</h2>${text(one(WORDS))}</section>`,
  );
}
