/*
 * Checks what a child's products mean for the free class: its state, what can still be booked, the
 * days left, and which slots remain. Every case hands in its own moment, and products are built by
 * `math` and `coding`, with only the fields that matter to the case.
 */
import { expect, test } from 'vitest';
import type { StudentProduct, StudentRecord } from '../constants/records';
import * as demo from './demoProducts';

/**
 * Built from local parts, as are the other dates here, so that midnights fall in the same place in
 * any zone.
 */
const NOW = new Date(2027, 0, 12, 10, 0, 0, 0);
const seconds = (...date: [number, number, number, number?, number?]) => new Date(...date).getTime() / 1000;
const IN_AN_HOUR = seconds(2027, 0, 12, 11);
const LAST_WEEK = seconds(2027, 0, 5, 16);

const math = (own: Partial<StudentProduct> = {}): StudentProduct => ({ product: 'MTH_ONLINE_WT_TCHR', ...own });
const coding = (own: Partial<StudentProduct> = {}): StudentProduct => ({ product: 'CODING', ...own });
/**
 * A class counts as scheduled only with both a time and `device_availability`; `can_schedule:
 * false` keeps the form from offering another.
 */
const booked = { last_demoed_on: IN_AN_HOUR, device_availability: true, can_schedule: false };

const MINUTE = 60;
/**
 * A class lasts 60 minutes and its end is compared strictly: begun 60 minutes ago it is still
 * scheduled, 61 minutes ago it is over.
 */
const began = (minutes: number) => ({ ...booked, last_demoed_on: NOW.getTime() / 1000 - minutes * MINUTE });

// Each row holds a name, the products, the state of the maths class, and what a child who
// qualifies for both can still book.
test.each<[string, StudentProduct[] | undefined, 'scheduled' | 'completed' | null, 'both' | 'CODING' | 'nothing']>([
  ['nothing booked', [math({ can_schedule: true }), coding()], null, 'both'],
  ['booked', [math(booked), coding({ can_schedule: true })], 'scheduled', 'nothing'],
  ['booked, coding listed first', [coding(), math(booked)], 'scheduled', 'nothing'],
  ['booked, and another may be', [math({ ...booked, can_schedule: true }), coding()], 'scheduled', 'both'],
  ['booked without a laptop', [math({ ...booked, device_availability: false }), coding()], null, 'both'],
  ['under way', [math(began(60)), coding()], 'scheduled', 'nothing'],
  ['under way, and another may be', [math({ ...began(1), can_schedule: true }), coding()], 'scheduled', 'nothing'],
  ['over', [math(began(61)), coding()], 'completed', 'CODING'],
  ['over, and coding is booked', [math(began(61)), coding(booked)], 'completed', 'nothing'],
  ['over, and coding is enrolled', [math(began(61)), coding({ enrolled: true })], 'completed', 'nothing'],
  ['held, and offered again', [math({ last_demoed_on: LAST_WEEK, can_schedule: true }), coding()], null, 'both'],
  ['enrolled', [math({ enrolled: true, can_schedule: true }), coding({ can_schedule: true })], null, 'nothing'],
  ['one product only', [math({ can_schedule: true })], null, 'nothing'],
  ['no products known', undefined, null, 'nothing'],
])('%s', (_, products, state, left) => {
  // `getProductVals` gives null unless there are exactly two products, which counts here as
  // neither scheduled nor completed.
  const found = demo.getProductVals(products, NOW);
  expect([found?.isMathDemoScheduled ?? false, found?.isMathDemoCompleted ?? false]).toEqual([
    state === 'scheduled',
    state === 'completed',
  ]);
  const available = (grade?: StudentRecord['demo_product_grade_qualifier']) =>
    demo.getAvailableProducts({ id: 'st', products, demo_product_grade_qualifier: grade }, NOW).map(({ id }) => id);
  // "both" keeps the order in which the products are listed, since `getAvailableProducts` filters
  // without sorting.
  const ids = { both: products?.map(({ product }) => product), CODING: ['CODING'], nothing: [] }[left];
  expect(available({ MATH: true, CODING: true })).toEqual(ids);
  // Qualifying for maths opens the form at all, so coding alone offers nothing.
  expect(available({ CODING: true })).toEqual([]);
  expect(available()).toEqual([]);
});

// Days count from today's midnight, not from `NOW`: the coming midnight is 14 hours away and yet
// one day.
test.each([
  ['later today', seconds(2027, 0, 12, 23, 59), 0],
  ['at midnight', seconds(2027, 0, 13), 1],
  ['in a week', seconds(2027, 0, 19, 9), 7],
])('a class %s', (_, last_demoed_on, days) => {
  expect(demo.getActiveProduct([math({ ...booked, last_demoed_on }), coding()], NOW)?.daysRemaining).toBe(days);
});

// At 00:10 the start lies half an hour before today's midnight, which rounds down to -1 and is
// raised to 0. The class runs until 00:30, so it is still found.
test('a class that lasts past midnight is today’s, and has begun', () => {
  const products = [math({ ...booked, last_demoed_on: seconds(2027, 0, 12, 23, 30) }), coding()];
  expect(demo.getActiveProduct(products, new Date(2027, 0, 13, 0, 10))).toMatchObject({
    daysRemaining: 0,
    hasBegun: true,
  });
});

// The products being moved replace the usual choice, which would be empty here because maths is
// booked and can't be scheduled again.
test('a class that is moved is the only one to choose', () => {
  const child = { id: 'st', products: [math(booked), coding({ can_schedule: true })] };
  const { availableProducts, isStudentSelected } = demo.getDerivedFormData(child, [], NOW, [math(booked)]);
  expect([availableProducts.map(({ id }) => id), isStudentSelected]).toEqual([['MTH_ONLINE_WT_TCHR'], true]);
});

test('slots of one product, and whether a choice still stands', () => {
  const slot = (time: number, status: boolean, product = 'MTH_ONLINE_WT_TCHR') => ({ time, status, product });
  const days = demo.getProductSlots(
    [
      { date: 100, time_slots: [slot(110, true), slot(120, false), slot(110, true, 'CODING')] },
      { date: 200, time_slots: [slot(210, true, 'CODING')] },
    ],
    'MTH_ONLINE_WT_TCHR',
  );
  // The second day had only a coding slot, so it goes entirely; the taken slot at 120 stays,
  // because this step looks at the product and not at `status`.
  expect(days).toEqual([{ date: 100, time_slots: [slot(110, true), slot(120, false)] }]);
  const stands = (date?: number, time?: number) => {
    const dateOf = (value?: number) => (value === undefined ? null : new Date(value * 1000));
    // The values come in the order date, then time.
    return Object.values(demo.compareProductSlots(days, dateOf(date), dateOf(time)));
  };
  // What hasn't been chosen yet counts as still standing. The slot at 120 is taken, so only its
  // time fails; day 200 is gone, so both fail.
  expect([stands(), stands(100), stands(100, 110), stands(100, 120), stands(200, 210)]).toEqual([
    [true, true],
    [true, true],
    [true, true],
    [true, false],
    [false, false],
  ]);
});
