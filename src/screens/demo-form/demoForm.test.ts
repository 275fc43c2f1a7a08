/*
 * Checks the rules around booking a free class without drawing a screen: what a press on "Submit"
 * leads to, which child can be booked for, which days and times still count, and how the
 * assessment's closing message is read. Dates are counted from a fixed noon that is handed to the
 * functions as the present, so results don't hang on the day of the run.
 */
import { afterEach, expect, test } from 'vitest';
import type { StudentProduct, StudentRecord } from '../../constants/records';
import { childState, whyNotBookable } from '../../modals/demo-child-selection/childState';
import { checkTimeSlot, getFreeDays } from '../../modals/demo-date-time-selector/freeDays';
import { getISODate } from '../../utils/dates';
import { checkedSlot, NO_SLOT } from '../../utils/demoProducts';
import { getAssessmentId } from '../orva/message';
import { submitStep } from './submitStep';

// The third row shows that a changed number comes before the laptop answer: even with "NO" it has
// to be added first. The last two differ in that answer alone.
test.each([
  ['', false, '74', '', 'add mobile'],
  ['74', true, '74', '', 'book'],
  ['74', false, '75', 'NO', 'add mobile'],
  ['74', false, '74', 'NO', 'book'],
  ['74', false, '74', 'YES', 'verify'],
])('account number "%s", checked: %s, typed %s, laptop "%s": %s', (phone, isVerified, mobile, laptop, step) =>
  expect(submitStep({ phone, isVerified, mobile, laptop })).toBe(step),
);

/**
 * Months count from 0, so this is 12 January 2027, noon in the local zone.
 */
const NOON = new Date(2027, 0, 12, 12);
/**
 * Seconds, as the service's records have them: `at(0, 2)` is 2 pm on the same day, `at(-7)` noon
 * on 5 January.
 */
const at = (days: number, hours = 0) => new Date(2027, 0, 12 + days, 12 + hours).getTime() / 1000;
const DEMO = { can_schedule: false, device_availability: true };

// A coming class without a device leaves the child bookable. A child who can't schedule and has no
// class date gives `null`, which is neither bookable nor a reason to show.
test.each<[Partial<StudentProduct>, boolean, ReturnType<typeof childState>]>([
  [{ enrolled: true }, false, ['Enrolled in classes']],
  [{ can_schedule: true }, false, ['Free class unavailable for this grade']],
  [{ can_schedule: true, last_demoed_on: at(-3) }, true, 'bookable'],
  [{ ...DEMO, last_demoed_on: at(0, 2) }, true, ['Today is your Math class', 'Tue, 12 Jan / 2:00 pm']],
  [{ ...DEMO, last_demoed_on: at(3) }, true, ['3 days to your Math class', 'Fri, 15 Jan / 12:00 pm']],
  [{ can_schedule: false, device_availability: false, last_demoed_on: at(3) }, true, 'bookable'],
  [{ ...DEMO, last_demoed_on: at(-7) }, true, ['Math class taken on 5 Jan']],
  [DEMO, true, null],
])('a child with %o, grade offered: %s', (math, MATH, state) => {
  // `math` is spread last, so a row can set or override whatever it needs on the maths product.
  const products = [{ product: 'MTH_ONLINE_WT_TCHR', ...math }, { product: 'CODING' }];
  expect(childState({ id: 1, products, demo_product_grade_qualifier: { MATH } } as StudentRecord, NOON)).toEqual(state);
});

test('in place of "Submit" stands why, of all children where none can be chosen', () => {
  const childWith = (name: string, math: Partial<StudentProduct>): StudentRecord => ({
    id: name,
    name,
    products: [{ product: 'MTH_ONLINE_WT_TCHR', ...math }, { product: 'CODING' }],
    demo_product_grade_qualifier: { MATH: true },
  });
  const [asha, ben] = [childWith('Asha Rao', { enrolled: true }), childWith('Ben', DEMO)];
  const cara = childWith('Cara', { can_schedule: true });
  // Neither child can be booked for, so both reasons are listed, by first name. Ben's `null` state
  // turns into a sentence here.
  expect(whyNotBookable(asha, [asha, ben], NOON)).toEqual([
    'Asha: Enrolled in classes',
    'Ben: No free class is left to book',
  ]);
  // Cara can be chosen, so Ben's reason gives way to the advice to choose another child.
  expect(whyNotBookable(asha, [asha, ben, cara], NOON)).toEqual([
    'Asha: Enrolled in classes',
    'Please choose another child.',
  ]);
  expect(whyNotBookable(cara, [asha, ben, cara], NOON)).toEqual([]);
});

const zone = process.env.TZ;
afterEach(() => {
  process.env.TZ = zone;
});

// Half past two in London is 15:30 in Paris, which is offered; 09:30 in New York, which isn't; and
// 03:30 on the 15th in Auckland, which is offered under that day.
test.each([
  ['Europe/Paris', '2027-01-14', 'its time is offered there', true],
  ['America/New_York', '2027-01-14', 'its time isn’t', false],
  ['Pacific/Auckland', '2027-01-15', 'its time is on the next day', true],
])('a day chosen in London, after a flight to %s: %s, %s', (timeZone, day, _, isTimeValid) => {
  // The zone has to be set before the dates are made: the choice belongs to London, the offer
  // below to the place of arrival.
  process.env.TZ = 'Europe/London';
  const chosen = { ...NO_SLOT, date: new Date(2027, 0, 14), day: '2027-01-14', time: new Date(2027, 0, 14, 14, 30) };
  process.env.TZ = timeZone;
  // A date text with a time but no zone is read as local time, so 03:30 and 15:30 are meant in the
  // new zone.
  const offered = [14, 15].map((date) => ({
    date: new Date(2027, 0, date).getTime() / 1000,
    time_slots: ['03:30', '15:30'].map((time) => ({
      time: new Date(`2027-01-${date}T${time}`).getTime() / 1000,
      status: true,
      product: 'MTH_ONLINE_WT_TCHR',
    })),
  }));
  const slot = checkedSlot(chosen, offered, NOON);
  // The day stays valid in New York, though its time is lost.
  expect([getISODate(slot.date), slot.isDateValid, slot.isTimeValid]).toEqual([day, true, isTimeValid]);
});

test('days without a time that is free and to come are left out; noon is morning, five is afternoon, midnight has its place', () => {
  const slot = (time: number, status: boolean) => ({ time, status, product: 'MTH_ONLINE_WT_TCHR' });
  // On the first day 11:00 is free but past, and 13:00 is to come but taken, so the day drops out.
  // The second keeps noon alone, hence the single count of 1.
  const days = [
    { date: at(0), time_slots: [slot(at(0, -1), true), slot(at(0, 1), false)] },
    { date: at(1), time_slots: [slot(at(1), true), slot(at(1, 1), false)] },
  ];
  expect(getFreeDays(days, NOON).map(({ times }) => times.length)).toEqual([1]);
  const chosenAt = (time: number) => ({ date: new Date(time * 1000), day: getISODate(time * 1000) });
  const chosen = [0, 1].map((day) => checkedSlot({ ...NO_SLOT, ...chosenAt(at(day)) }, days, NOON));
  expect(chosen.map(({ isDateValid }) => isDateValid)).toEqual([false, true]);
  // The limits belong to the earlier part of the day: 12:00 is still morning and 17:00 still
  // afternoon, while 17:30 is evening.
  const times = [0, 12, 17].map((hour) => checkTimeSlot(new Date(2027, 0, 12, hour)));
  expect([...times, checkTimeSlot(new Date(2027, 0, 12, 17, 30))]).toEqual([
    'Morning',
    'Morning',
    'Afternoon',
    'Evening',
  ]);
});

// An empty text means closed without an id, `null` that the message is no closing at all. A
// numeric id comes out as text, and text that isn't JSON must not throw.
test.each([
  ['{"type":"ORVA_CLOSED","assessmentId":"as-5"}', 'as-5'],
  ['{"type":"ORVA_CLOSED"}', ''],
  ['{"type":"ORVA_CLOSED","assessmentId":5}', '5'],
  ['{"type":"ORVA_CLOSED","assessmentId":null}', ''],
  ['{"type":"ORVA_STEP","assessmentId":"as-5"}', null],
  ['null', null],
  ['hello', null],
])('the assessment says %s', (message, id) => expect(getAssessmentId(message)).toBe(id));
