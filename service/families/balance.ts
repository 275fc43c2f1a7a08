/*
 * Works out class balances and their histories for three children, counted from the given day.
 * balance picks the plans; payments and weekly or attended make the lists, and course adds them up
 * into one record. The lists are made on each call, so most events move along with the day.
 */
import { timeline } from './timeline.ts';
import type { Today } from './today.ts';

/**
 * isUsed decides whether a lesson costs a class, and status doesn't: an absence can still use one
 * up.
 */
type Lesson = { start: number; end: number; status: string; isUsed: boolean };
type Payment = { at: number; amount: number; classes: number };

const TWICE_A_WEEK = { amount: 96, classes: 7 };
const ONCE_A_WEEK = { amount: 56, classes: 4 };
const EXTRA = { amount: 28, classes: 2 };

/** One course's classes and payments. What is left is what was bought and not used. */
function course(name: string, validity: number | null, enrolled: number, lessons: Lesson[], payments: Payment[]) {
  // With 24 classes bought and no lessons, as for child 40002, classes_left is 24.
  const bought = payments.reduce((sum, { classes }) => sum + classes, 0);
  const used = lessons.filter(({ isUsed }) => isUsed).length;
  return {
    course_name: name,
    classes_left: bought - used,
    validity_till_date: validity,
    enrolled_on_ts: enrolled,
    events: [
      ...lessons.map(({ start, end, status, isUsed }) => ({
        events_key: end,
        instance_of: 'class',
        class_start_ts: start,
        class_end_ts: end,
        status,
        is_deductable: isUsed,
      })),
      ...payments.map(({ at, amount, classes }) => ({
        events_key: at,
        instance_of: 'payment',
        id: `tx-${name}-${at}`,
        paid_on: at,
        amount,
        currency_symbol: '£',
        no_of_classes: classes,
      })),
    ],
  };
}
/**
 * Taken from what course returns, so a change there changes this type too.
 */
export type Course = ReturnType<typeof course>;

/** On the first day of each month since the enrolment, and now and then some more on the 15th. */
function payments({ at, date }: Today, daysAgo: number, monthly: typeof EXTRA): Payment[] {
  // Runs from today (0) back to the day after the enrolment. The enrolment day has its own payment
  // below, so an enrolment on the 1st isn't paid twice.
  const days = Array.from({ length: daysAgo }, (_, ago) => ago);
  const paidOn = (day: string, paid: typeof EXTRA) =>
    days.filter((ago) => date(-ago, 'd') === day).map((ago) => ({ at: at(-ago, '09:00'), ...paid }));
  // The newest comes first, and places 0, 4 and 8 remain. 300 days hold nine or ten 15ths, which
  // makes three extras; 120 days give one.
  const extras = paidOn('15', EXTRA).filter((_, place) => place % 4 === 0);
  return [{ at: at(-daysAgo, '12:00'), ...monthly }, ...paidOn('1', monthly), ...extras];
}

/** Once a week. */
const weekly = ({ at }: Today, daysAgo: number, time: string, end: string): Lesson[] =>
  Array.from({ length: Math.floor(daysAgo / 7) }, (_, week) => {
    // The newest lesson was two days ago. For 120 days there are 17 lessons, the oldest 7 * 16 + 2
    // = 114 days ago, so none falls before the enrolment.
    const ago = 7 * week + 2;
    return { start: at(-ago, time), end: at(-ago, end), status: week % 9 === 4 ? 'A' : 'P', isUsed: true };
  });

/** The lessons of the timeline; those that the teacher missed or that were moved cost nothing. */
const attended = (today: Today, enrolled: number): Lesson[] =>
  timeline(today).flatMap(({ lesson }) => {
    // A lesson without a stored state is left out, as is one that began before the enrolment.
    if (!lesson?.state || lesson.start < enrolled) return [];
    const { start, end, state } = lesson;
    const wasThere = state === 'ATTENDED';
    return [{ start, end, status: wasThere ? 'P' : 'A', isUsed: wasThere || state === 'MISSED' }];
  });

/** By child: the plans for live classes. */
export function balance(today: Today): Record<string, Course[]> {
  const { at } = today;
  const since = (ago: number) => at(-ago, '12:00');
  return {
    'st-101': [course('math', at(47), since(300), attended(today, since(300)), payments(today, 300, TWICE_A_WEEK))],
    40001: [
      course('math', at(30), since(300), weekly(today, 300, '16:30', '17:30'), payments(today, 300, ONCE_A_WEEK)),
      course('coding', at(12), since(120), weekly(today, 120, '18:00', '19:00'), payments(today, 120, ONCE_A_WEEK)),
    ],
    40002: [course('math', null, since(3), [], [{ at: since(3), amount: 288, classes: 24 }])],
  };
}
