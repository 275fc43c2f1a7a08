/*
 * Gives one child about five years of classes and payments and measures the class balance screen
 * with them. Both scroll rows go through all months first and time a second pass from the top; the
 * third row times the opening of the fullest month. The data goes to the service before the app
 * opens, and the slowing starts only once the screen stands.
 */
import type { Bench, Row } from '../bench.ts';
import { scrollFrames } from '../measures.ts';

/**
 * In seconds, as are the times in the events.
 */
const DAY = 86_400;
const range = (length: number) => Array.from({ length }, (_, place) => place);

/** Five years of a course: a class every third day, and a month with 40 of them. */
function course(now: number) {
  const lesson = (at: number) => ({
    events_key: at,
    instance_of: 'class',
    class_start_ts: at,
    class_end_ts: at + 3600,
    status: 'P',
    is_deductable: true,
  });
  const payment = (at: number) => ({
    events_key: at,
    instance_of: 'payment',
    id: `tx-${at}`,
    paid_on: at,
    amount: 96,
    currency_symbol: '£',
    no_of_classes: 10,
  });
  const middle = new Date(now * 1000);
  // Month and day are set in one call: on 31 March, setting the month alone would give 31
  // February, which rolls over into March again.
  middle.setUTCMonth(middle.getUTCMonth() - 1, 15);
  const busy = Math.floor(middle.getTime() / 1000);
  // The month's number alone would also match earlier years. Last month began 62 days ago at most,
  // so 70 days take in all of it.
  const isBusy = (at: number) => new Date(at * 1000).getUTCMonth() === middle.getUTCMonth() && at > now - 70 * DAY;
  // 600 classes three days apart reach back 1,797 days. Those in the busy month are dropped below,
  // so that it has exactly 40.
  const lessons = range(600).map((n) => now - 3 * n * DAY - 3600);
  return {
    course_name: 'math',
    classes_left: 8,
    validity_till_date: now + 40 * DAY,
    enrolled_on_ts: now - 1800 * DAY,
    events: [
      ...lessons.filter((at) => !isBusy(at)).map(lesson),
      ...range(40).map((n) => lesson(busy - n * 7200)),
      ...range(59).map((n) => payment(now - 30 * n * DAY - 7200)),
    ],
  };
}

async function openMonths(bench: Bench) {
  const { page, url, open } = bench;
  const body = JSON.stringify({ balance: { 'st-101': [course(Math.floor(Date.now() / 1000))] } });
  await fetch(`${url}/__control/state`, { method: 'PATCH', headers: { 'content-type': 'application/json' }, body });
  await open({ as: 'par-1', child: 'st-101', links: 'on', link: 'pendra:///classes-info' });
  const months = page.getByRole('button', { name: /\d+ classes$/ });
  await months.first().click({ trial: true });
  return months;
}

async function scrollMonths(bench: Bench) {
  const { page, slow } = bench;
  const months = await openMonths(bench);
  const oldest = new Date(Date.now() - 1800 * DAY * 1000);
  // The label is matched as text, and some versions of the locale data shorten September to
  // "Sept".
  const last = page.getByText(
    oldest.toLocaleString('en-GB', { month: 'short', year: 'numeric' }).replace('Sept', 'Sep'),
  );
  // Scrolls to the last month at hand until the oldest one exists, so that the measured pass finds
  // the months loaded.
  while (!(await last.count())) await months.last().scrollIntoViewIfNeeded();
  const newest = page.getByText('Classes utilised per month');
  while (!(await newest.isVisible())) await months.first().scrollIntoViewIfNeeded();
  await newest.scrollIntoViewIfNeeded();
  await slow(4);
  return scrollFrames(page, months.nth(2), 2300);
}

/** From the finger's touch to the first frame in which the month has its full height. */
async function openBusyMonth(bench: Bench) {
  const month = (await openMonths(bench)).filter({ hasText: '40 classes' });
  await bench.slow(4);
  // Not awaited yet: the listener has to be in place before the tap, and the promise ends only
  // after it.
  const shown = month.evaluate((header) => {
    // Open means higher than 40 lines of 24 pixels, 960 in all, so a month still unfolding doesn't
    // count.
    const isOpen = () => (header.parentElement?.offsetHeight ?? 0) > 40 * 24;
    return new Promise<number>((done) => {
      const look = (start: number) =>
        requestAnimationFrame(() => (isOpen() ? done(performance.now() - start) : look(start)));
      addEventListener('pointerdown', (event) => look(event.timeStamp), { once: true, capture: true });
    });
  });
  await month.tap();
  return shown;
}

export const rows: Row[] = [
  {
    name: 'Class balance: five years of months, slowed 4 times: late frames',
    aim: 10,
    unit: '%',
    measure: async (bench) => (await scrollMonths(bench)).late,
  },
  {
    name: 'Class balance: five years of months, slowed 4 times: longest frame',
    aim: 100,
    unit: 'ms',
    measure: async (bench) => (await scrollMonths(bench)).longest,
  },
  {
    name: 'Class balance: touch to a month with 40 classes, slowed 4 times',
    aim: 200,
    unit: 'ms',
    measure: openBusyMonth,
  },
];
