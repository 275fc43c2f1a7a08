import { expect, test } from 'vitest';
import type { StudentProduct, StudentRecord } from '../constants/records';
import * as demo from './demoProducts';

const NOW = new Date(2027, 0, 12, 10, 0, 0, 0);
const seconds = (...date: [number, number, number, number?, number?]) => new Date(...date).getTime() / 1000;
const IN_AN_HOUR = seconds(2027, 0, 12, 11);
const LAST_WEEK = seconds(2027, 0, 5, 16);

const math = (own: Partial<StudentProduct> = {}): StudentProduct => ({ product: 'MTH_ONLINE_WT_TCHR', ...own });
const coding = (own: Partial<StudentProduct> = {}): StudentProduct => ({ product: 'CODING', ...own });
const booked = { last_demoed_on: IN_AN_HOUR, device_availability: true, can_schedule: false };

test.each<[string, StudentProduct[] | undefined, 'scheduled' | 'completed' | null, boolean]>([
  ['nothing booked', [math({ can_schedule: true }), coding()], null, true],
  ['booked', [math(booked), coding()], 'scheduled', false],
  ['booked, coding listed first', [coding(), math(booked)], 'scheduled', false],
  ['booked without a laptop', [math({ ...booked, device_availability: false }), coding()], null, true],
  [
    'begins this very moment',
    [math({ ...booked, last_demoed_on: NOW.getTime() / 1000 }), coding()],
    'scheduled',
    false,
  ],
  ['held', [math({ ...booked, last_demoed_on: LAST_WEEK }), coding()], 'completed', true],
  ['held, and offered again', [math({ last_demoed_on: LAST_WEEK, can_schedule: true }), coding()], null, true],
  ['enrolled', [math({ enrolled: true, can_schedule: true }), coding()], null, false],
  ['one product only', [math({ can_schedule: true })], null, false],
  ['no products known', undefined, null, false],
])('%s', (_, products, state, canFill) => {
  const found = demo.getProductVals(products, NOW);
  expect([found?.isMathDemoScheduled ?? false, found?.isMathDemoCompleted ?? false]).toEqual([
    state === 'scheduled',
    state === 'completed',
  ]);
  const child = { id: 'st', products, demo_product_grade_qualifier: { MATH: true } } as StudentRecord;
  expect(demo.canFillDemoForm(child, NOW)).toBe(canFill);
  expect(demo.canFillDemoForm({ ...child, demo_product_grade_qualifier: undefined }, NOW)).toBe(false);
});

test.each([
  ['later today', seconds(2027, 0, 12, 23, 59), 0],
  ['at midnight', seconds(2027, 0, 13), 1],
  ['in a week', seconds(2027, 0, 19, 9), 7],
])('a class %s', (_, last_demoed_on, days) => {
  expect(demo.getActiveProduct([math({ ...booked, last_demoed_on }), coding()], NOW)?.daysRemaining).toBe(days);
});

test('what can be booked, and what can be moved', () => {
  const products = [math(booked), coding({ can_schedule: true })];
  const ids = (...given: Parameters<typeof demo.getAvailableProducts>) =>
    demo.getAvailableProducts(...given).map(({ id }) => id);
  expect(ids(products, { MATH: true, CODING: true })).toEqual(['CODING']);
  expect(ids(products, { MATH: true })).toEqual([]);
  expect(ids(products, undefined)).toEqual([]);
  expect(ids(products, undefined, [math()])).toEqual(['MTH_ONLINE_WT_TCHR']);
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
  expect(days).toEqual([{ date: 100, time_slots: [slot(110, true), slot(120, false)] }]);
  const stands = (date?: number, time?: number) => {
    const dateOf = (value?: number) => (value === undefined ? null : new Date(value * 1000));
    return Object.values(demo.compareProductSlots(days, dateOf(date), dateOf(time)));
  };
  expect([stands(), stands(100), stands(100, 110), stands(100, 120), stands(200, 210)]).toEqual([
    [true, true],
    [true, true],
    [true, true],
    [true, false],
    [false, false],
  ]);
});
