/*
 * Checks the functions that turn class and payment events into what the balance screen shows:
 * windows of time, courses merged from several answers, sums by month, and the wording of times
 * and counts. Nothing is drawn or fetched. `lesson` and `payment` build the events, and `at` turns
 * local times into the Unix seconds that the functions take.
 */
import { afterEach, expect, test } from 'vitest';
import type { ClassBalanceEvent, CourseBalanceInfo } from '../../store/resources/classBalanceAndPayments';
import {
  classesText,
  foldEvents,
  getClassTime,
  getPaymentText,
  isPayment,
  isPlentyLeft,
  monthsBetween,
} from './months';
import { mergeCourses, windowUpTo } from './windows';

const zone = process.env.TZ;
afterEach(() => {
  process.env.TZ = zone;
});

/**
 * A text with a time but no zone is read as local time, so the same text means other seconds in
 * London than in Kolkata.
 */
const at = (text: string) => new Date(text).getTime() / 1000;
const NOW = '2026-12-17T10:00:00';

test.each(['Europe/London', 'America/New_York', 'Asia/Kolkata'])('half years meet at month ends in %s', (name) => {
  process.env.TZ = name;
  // Six months before 17 December is 17 June, and the window begins at the last second of that
  // month. The next one ends at that very second.
  const first = windowUpTo(at(NOW));
  expect(first).toEqual({ from_ts: at('2026-06-30T23:59:59'), to_ts: at(NOW) });
  expect(windowUpTo(first.from_ts)).toEqual({ from_ts: at('2025-12-31T23:59:59'), to_ts: first.from_ts });
  // There is no 31 February: `subMonths` stops at the 28th, so the start doesn't slip into March.
  expect(windowUpTo(at('2026-08-31T12:00:00')).from_ts).toBe(at('2026-02-28T23:59:59'));
  // June's last second equals `from`, which still counts, so a window of six months back lists
  // seven names.
  expect(monthsBetween(at(NOW), first.from_ts)).toEqual(
    ['Dec', 'Nov', 'Oct', 'Sep', 'Aug', 'Jul', 'Jun'].map((month) => `${month} 2026`),
  );
});

test('no window begins before the floor, and no month stands before it', () => {
  const enrolled = at('2026-03-15T09:00:00');
  // Six months back would be 31 December 2025; the later enrolment wins.
  expect(windowUpTo(at('2026-06-30T23:59:59'), enrolled).from_ts).toBe(enrolled);
  expect(monthsBetween(at(NOW), enrolled).at(-1)).toBe('Mar 2026');
  expect(windowUpTo(at('2021-06-01T00:00:00')).from_ts).toBe(1617235200);
});

const lesson = (key: number | string, start: string, more: Partial<ClassBalanceEvent> = {}): ClassBalanceEvent => ({
  events_key: key,
  instance_of: 'class',
  class_start_ts: at(start),
  class_end_ts: at(start) + 3600,
  is_deductable: true,
  ...more,
});
const payment = (key: number | string, paid: string, amount: number, currency_symbol = '£'): ClassBalanceEvent => ({
  events_key: key,
  instance_of: 'payment',
  paid_on: at(paid),
  amount,
  currency_symbol,
  no_of_classes: 8,
});

test('what has no kind, no key and no end is shown as far as it is known', () => {
  // With no `instance_of`, a start makes a class, and a payment date without a start makes a
  // payment. With no keys, time decides the order.
  const [class_start_ts, paid_on] = [at('2026-03-19T16:30'), at('2026-03-20T10:00')];
  const events = foldEvents([{ class_start_ts }, { paid_on, no_of_classes: 8 }]).classLogsMap.get('Mar 2026') ?? [];
  expect(events.map((event) => (isPayment(event) ? getPaymentText(event) : getClassTime(event)))).toEqual([
    '8 classes',
    '19 Mar / 4:30 PM',
  ]);
});

test('a month adds up what was paid and used, and lists all of it, newest first', () => {
  const { classLogsMap, attendanceAndFeeInfo } = foldEvents([
    lesson('9', '2026-03-02T16:30'),
    payment(101, '2026-03-20T10:00', 0.2),
    payment(20, '2026-03-05T10:00', 49.9, '₹'),
    lesson(100, '2026-03-19T16:30', { is_deductable: false }),
    // Paid in March for a class in April.
    { ...payment(8, '2026-03-01T10:00', 0), class_start_ts: at('2026-04-01T10:00') },
    lesson(7, '2026-02-27T16:30'),
  ]);
  // Keys compare as numbers: as texts, "9" would stand before 100. Key 8 falls in March because
  // the payment date goes before the class's start.
  expect(classLogsMap.get('Mar 2026')?.map(({ events_key }) => events_key)).toEqual([101, 100, 20, '9', 8]);
  expect([...attendanceAndFeeInfo]).toEqual([
    ['Mar 2026', { fee: 50.1, attendance: 1, currency: '£' }],
    ['Feb 2026', { fee: 0, attendance: 1, currency: '' }],
  ]);
});

test('older answers add events to the courses that newer ones named', () => {
  const course = (course_name: string, classes_left: number, ...keys: number[]): CourseBalanceInfo => ({
    course_name,
    classes_left,
    events: keys.map((key) => lesson(key, NOW)),
  });
  // The newest answer comes first, so math keeps its 8 classes left and only gains the event of
  // the older answer. The empty answer changes nothing.
  const merged = mergeCourses([[course('math', 8, 3)], [], [course('coding', 2, 2), course('math', 9, 1)]]);
  expect([...merged].map(([name, { classes_left, events }]) => [name, classes_left, events.length])).toEqual([
    ['math', 8, 2],
    ['coding', 2, 1],
  ]);
});

// 7 January at 10:00 is exactly 21 full days away and passes; a minute earlier makes it 20. An
// unknown end doesn't count against a balance of 6, but an unknown balance counts as 0.
test.each([
  [6, '2027-01-07T10:00:00', true],
  [6, '2027-01-07T09:59:00', false],
  [5, '2027-06-01T10:00:00', false],
  [6, undefined, true],
  [undefined, undefined, false],
  [20, '2026-12-01T10:00:00', false],
])('%s classes until %s are plenty: %s', (balance, validity, plenty) => {
  expect(isPlentyLeft(balance, validity ? at(validity) : undefined, new Date(NOW))).toBe(plenty);
});

test('times and numbers as people read them', () => {
  expect(getClassTime(lesson(1, '2026-12-05T16:30'))).toBe('5 Dec / 4:30–5:30 PM');
  expect([undefined, 0, 1, 2].map(classesText)).toEqual(['No classes', 'No classes', '1 class', '2 classes']);
});
