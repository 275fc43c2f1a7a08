/*
 * Checks how slots become dated classes in several time zones, and how courses are summed up.
 * Times are written in UTC and turned into Unix seconds; the zone is set before the dates are
 * worked out, since weeks and days are counted in local time. The courses and the range further
 * down are shared by the tests that follow them.
 */
import { afterEach, expect, test } from 'vitest';
import type { RescheduleSlot, StudentCourse } from '../../store/resources/rescheduleSlots';
import { getCourseSummaries, getRecurringDates, getRescheduleReducedData, hasBothTypes } from './occurrences';

const zone = process.env.TZ;
afterEach(() => {
  process.env.TZ = zone;
});

const seconds = (text: string) => Date.parse(text) / 1000;
/**
 * Cut to 16 characters, which leaves the date, the hour and the minute in UTC.
 */
const written = (dates: number[]) => dates.map((date) => new Date(date * 1000).toISOString().slice(0, 16));

// Each series crosses both changes of the clocks there; the last hour doesn't exist in the night of the change.
test.each([
  ['Europe/London', '2027-03-22T17:30Z', '2027-03-22T17:30 2027-03-29T16:30 2027-04-05T16:30'],
  ['Europe/London', '2027-10-25T16:30Z', '2027-10-25T16:30 2027-11-01T17:30 2027-11-08T17:30'],
  ['America/New_York', '2027-03-08T22:00Z', '2027-03-08T22:00 2027-03-15T21:00 2027-03-22T21:00'],
  ['America/New_York', '2027-11-01T21:00Z', '2027-11-01T21:00 2027-11-08T22:00 2027-11-15T22:00'],
  ['Asia/Kolkata', '2027-03-22T12:00Z', '2027-03-22T12:00 2027-03-29T12:00 2027-04-05T12:00'],
  ['Asia/Kolkata', '2027-10-25T12:00Z', '2027-10-25T12:00 2027-11-01T12:00 2027-11-08T12:00'],
  ['Europe/London', '2027-03-21T01:30Z', '2027-03-21T01:30 2027-03-28T01:30 2027-04-04T00:30'],
])('in %s a weekly class from %s on keeps its hour', (timeZone, first, expected) => {
  process.env.TZ = timeZone;
  // The range of 20 days has room for the starts after 0, 7 and 14 days. The series itself ends
  // some three years later, so it is the range that stops it.
  const start = seconds(first);
  // In the last case 01:30 is skipped on 28 March and becomes 02:30 there, which is 01:30 UTC. The
  // week after is back at 01:30, or 00:30 UTC, because it is counted from the first class and not
  // from the moved one.
  expect(written(getRecurringDates(start, start + 20 * 86400, start, start + 1e8)).join(' ')).toBe(expected);
});

const HOUR = 3600;
const WEEK = 7 * 24 * HOUR;
// The numbers are the range's start and end, then the series' start and end, in seconds from `at`;
// the list holds the weeks counted from the series' start. Three weeks too early, the series goes
// on at week 1, still two weeks before the range, and stops before week 5, which falls right on
// its end. The end of the range is excluded, the end of the series is not.
test.each([
  ['the last class may begin at the end', 0, 9 * WEEK, 0, 3 * WEEK, [0, 1, 2, 3]],
  ['no class begins when the range is over', 0, 2 * WEEK, 0, 3 * WEEK, [0, 1]],
  ['begun an hour too early', 0, 3 * WEEK, -HOUR, 9 * WEEK, [1, 2, 3]],
  ['begun three weeks too early', 0, 2 * WEEK, -3 * WEEK, 9 * WEEK, [1, 2, 3, 4]],
  ['over before it begins', 0, 2 * WEEK, 0, -HOUR, [0]],
  ['begun after the range', 0, 2 * WEEK, 3 * WEEK, 9 * WEEK, [0]],
  ['over before the range', 0, 2 * WEEK, -WEEK, -WEEK, []],
])('a weekly class: %s', (_, min, max, start, end, weeks) => {
  // India's clocks don't change, so each week is exactly `WEEK` seconds and the division below
  // gives whole numbers.
  process.env.TZ = 'Asia/Kolkata';
  const at = 1.8e9;
  const dates = getRecurringDates(at + min, at + max, at + start, at + end);
  expect(dates.map((date) => (date - at - start) / WEEK)).toEqual(weeks);
});

const course = (id: string, type: string, name: string, available_units?: number): StudentCourse => ({
  id,
  course: { type, name },
  reschedule_info: { available_units },
});
const COURSES = [course('m', 'math', 'Maths Grade 5', 1), course('c', 'coding', 'Game Maker')];
const RANGE = { min_ts: seconds('2027-01-13T10:00Z'), max_ts: seconds('2027-02-09T23:59Z') };
/**
 * Only a recurring slot gets an end; for the others the code takes the start in its place.
 */
const slot = (id: string, type_name: string, start: string, student_course_id: string): RescheduleSlot => ({
  id,
  type_name,
  calendar_start_date_time: seconds(start),
  end_date: type_name === 'RECURRING' ? seconds('2027-06-30T00:00Z') : undefined,
  student_course_id,
  student_id: 'enr-1',
  teacher_slot_id: `teacher-${id}`,
});

test('slots become dated classes, without those that were asked for before', () => {
  // A single slot is held only against the start of the range: one right on it stays, one a second
  // before goes, and one in March stays. An unknown type gives no class, but an unknown course
  // doesn't matter.
  const slots = [
    slot('weekly', 'RECURRING', '2027-01-18T20:00Z', 'm'),
    slot('on time', 'SINGLE', '2027-01-13T10:00Z', 'c'),
    slot('a second early', 'SINGLE', '2027-01-13T09:59:59Z', 'c'),
    slot('after the range', 'SINGLE', '2027-03-01T10:00Z', 'c'),
    slot('strange', 'DAILY', '2027-01-20T10:00Z', 'c'),
    slot('of no course', 'SINGLE', '2027-01-20T10:00Z', 'x'),
  ];
  const asked = (student_course_id: string, time: string) => ({
    student_course_id,
    class_start_date_time: seconds(time),
  });
  // The first takes out the weekly class of 25 January. The second has the time of a weekly class
  // but another course, so it takes out nothing.
  const requested = [asked('m', '2027-01-25T20:00Z'), asked('c', '2027-02-01T20:00Z')];
  const daysIn = (timeZone: string) => {
    process.env.TZ = timeZone;
    return getRescheduleReducedData(RANGE, slots, COURSES, requested).map(
      (one) => `${one.student_slot_id} ${one.date}`,
    );
  };
  const single = ['on time 2027-01-13', 'after the range 2027-03-01', 'of no course 2027-01-20'];
  const evenings = ['weekly 2027-01-18', 'weekly 2027-02-01', 'weekly 2027-02-08', ...single];
  expect(daysIn('Europe/London')).toEqual(evenings);
  expect(daysIn('America/New_York')).toEqual(evenings);
  // 20:00 UTC is 01:30 of the next day in Kolkata, so the weekly classes move on by a day; the
  // single ones, at 10:00 UTC, are at 15:30 and don't.
  expect(daysIn('Asia/Kolkata')).toEqual(['weekly 2027-01-19', 'weekly 2027-02-02', 'weekly 2027-02-09', ...single]);

  // Without requests there are four weekly classes, so index 5 is the single one after the range.
  // The zone is still Kolkata from the last call of `daysIn`, hence the 19th below.
  const [first, , , , , last] = getRescheduleReducedData(RANGE, slots, COURSES);
  expect(first).toEqual({
    student_id: 'enr-1',
    teacher_slot_id: 'teacher-weekly',
    student_slot_id: 'weekly',
    student_course_id: 'm',
    slot_type: 'REC',
    reschedule_timestamp: seconds('2027-01-18T20:00Z'),
    type: 'STUDENT_RESCHEDULE',
    source: 'APP',
    courseType: 'math',
    courseLabel: 'Maths Grade 5',
    reschedulesAvailable: 1,
    date: '2027-01-19',
  });
  expect(last).toMatchObject({ slot_type: 'SNG', courseLabel: 'Game Maker' });
  // A missing range or missing slots give an empty list, not undefined.
  expect(getRescheduleReducedData(undefined, slots, COURSES)).toEqual([]);
  expect(getRescheduleReducedData(RANGE, undefined, COURSES)).toEqual([]);
});

const ALGEBRA = course('a', 'math', 'Algebra', 2);
// A maths course goes by its own name only beside another one; coding goes by its type, so "Game
// Maker" isn't seen here. Two maths courses alone are no choice, as both types are needed.
test.each([
  ['one of each', COURSES, ['Math', 'Coding'], true],
  ['two maths courses and a coding one', [...COURSES, ALGEBRA], ['Maths Grade 5', 'Coding', 'Algebra'], true],
  ['maths only', [COURSES[0] as StudentCourse, ALGEBRA], ['Maths Grade 5', 'Algebra'], false],
  ['nothing known', undefined, undefined, false],
])('with %s', (_, courses, labels, isChoice) => {
  const summaries = getCourseSummaries(courses);
  expect(summaries?.map(({ courseLabel }) => courseLabel)).toEqual(labels);
  // Unknown courses leave the summaries undefined, which counts here as an empty list.
  expect(hasBothTypes(summaries)).toBe(isChoice);
});
