/*
 * Measures the calendar for moving a class while it holds a year of classes: the time from a touch
 * on a day to its mark, and what that touch draws again. openYear plants a made-up answer through
 * the control address, walks to the next month and returns the button of a day there. Both rows
 * begin with that walk and touch the same button, so opening and walking stay out of the time and
 * the count.
 */
import type { Bench, Row } from '../bench.ts';
import { countDrawings } from '../drawings.ts';
import { touchToText } from '../measures.ts';

const SLOTS = '/api/v1.3/students/enr-101/reschedule-slots/';
const DAY = 24 * 3600;

/** A class on every day of a year; gives a day in the middle of next month. */
async function openYear({ page, url, open }: Bench) {
  const now = Math.floor(Date.now() / 1000);
  const units = { reschedule_info: { available_units: 100 } };
  const student_courses = [
    { id: 'c-1', course: { type: 'math', name: 'Maths' }, ...units },
    { id: 'c-2', course: { type: 'coding', name: 'Coding' }, ...units },
  ];
  // Seven recurring slots start on seven days in a row and run to day 400, so together they fill
  // each weekday of the 365-day range. Even places go to c-1 and odd ones to c-2.
  const slots = Array.from({ length: 7 }, (_, place) => ({
    id: `sl-${place}`,
    type_name: 'RECURRING',
    calendar_start_date_time: now + place * DAY,
    end_date: now + 400 * DAY,
    student_course_id: place % 2 ? 'c-2' : 'c-1',
    student_id: 'enr-101',
    teacher_slot_id: 'ts-1',
  }));
  const body = { calendar_range: { min_ts: now, max_ts: now + 365 * DAY }, student_courses, slots, reschedules: [] };
  // The answer has to be planted before the app opens and asks for it.
  await fetch(`${url}/__control/answers`, {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify({ method: 'GET', path: SLOTS, body }),
  });
  await open({ as: 'par-1', child: 'st-101' });
  await page.getByRole('tab', { name: 'Account' }).tap();
  await page.getByRole('button', { name: 'Reschedule class' }).tap();
  await page.getByRole('button', { name: 'Next month' }).tap();
  // Each month has a 15th, whatever today is.
  const day = page.getByRole('button', { name: /, 15 / });
  // A trial click only waits until the day can be touched; it doesn't choose it.
  await day.click({ trial: true });
  return day;
}

export const rows: Row[] = [
  {
    name: 'Touch to the mark on a day among a year of classes, slowed 4 times',
    aim: 200,
    unit: 'ms',
    async measure(bench) {
      const day = await openYear(bench);
      await bench.slow(4);
      return touchToText(bench.page, day, '-1');
    },
  },
  {
    // That day, the counts and the button. A month would be some 300 more.
    name: 'A class is chosen: drawn again, among a year of classes',
    aim: 100,
    unit: 'drawings',
    async measure(bench) {
      const drawn = await countDrawings(bench.page);
      const day = await openYear(bench);
      await bench.page.waitForTimeout(1000);
      return drawn(async () => {
        await day.tap();
        await bench.page.getByText('-1', { exact: true }).waitFor();
      });
    },
  },
];
