/*
 * Describes classes as short strings, runs taps and ticks on them through the selection functions,
 * and compares what is chosen, again as strings. classesOf turns a list into occurrences, choiceOf
 * puts courses and units around them, and tap feeds each result of tapDay into the next tap, as
 * the screen's state would. No component is rendered. The later tests call tickCourses,
 * keepOffered, areRequested, getShownCourses and the mark functions on the same kind of data.
 */
import { describe, expect, test } from 'vitest';
import type { RescheduleOccurrence } from '../../routes/params';
import type { OptionId } from './occurrences';
import { areRequested } from './request';
import { type Choice, getDayMarks, getShownCourses, keepOffered, markChosen, tapDay, tickCourses } from './selection';

/**
 * A key tells that the course exists, its value how many units it has: with coding: undefined the
 * course is listed but has nothing to spend.
 */
type Units = { math?: number; algebra?: number; coding?: number };
const LABELS = { math: 'Maths Grade 5', algebra: 'Algebra', coding: 'Game Maker' };

/** Classes as "18 math": the day in January, and the course; "18 math 2" is a second one on that day. */
function classesOf(list: string, units: Units): RescheduleOccurrence[] {
  // "18 math 2" gets the timestamp 18 * 100 + 2 = 1802, and "18 math" gets 1801, so two classes of
  // one day stay distinct. The whole text serves as the slot id, which lets chosen print the list
  // back. Algebra has its own course id but the type math, which makes it a second maths course.
  return list.split(', ').map((text): RescheduleOccurrence => {
    const [day = '', name = '', place = '1'] = text.split(' ');
    const course = name === 'none' ? undefined : (name as keyof Units);
    return {
      student_id: 'enr-1',
      teacher_slot_id: 't',
      student_slot_id: text,
      student_course_id: course,
      slot_type: 'SNG',
      reschedule_timestamp: Number(day) * 100 + Number(place),
      type: 'STUDENT_RESCHEDULE',
      source: 'APP',
      courseType: course === 'algebra' ? 'math' : course,
      courseLabel: course && LABELS[course],
      reschedulesAvailable: course && units[course],
      date: `2027-01-${day}`,
    };
  });
}

/**
 * Both types are ticked unless a case says otherwise. Ticking matters only where units name coding
 * and another course, the condition for isCourseSelection; elsewhere getShownOccurrences passes
 * every class.
 */
function choiceOf(list: string, units: Units, selectedCourses: OptionId[] = ['math', 'coding']): Choice {
  const courses = Object.keys(units) as (keyof Units)[];
  return {
    availableCoursesAndReschedules: courses.map((id) => ({
      id,
      courseType: id === 'algebra' ? 'math' : id,
      courseLabel: LABELS[id],
      availableUnits: units[id],
    })),
    selectedCourses,
    rescheduleData: classesOf(list, units),
    isCourseSelection: 'coding' in units && courses.length > 1,
    selectedSlots: [],
  };
}

const chosen = ({ selectedSlots }: Pick<Choice, 'selectedSlots'>) =>
  selectedSlots.map(({ student_slot_id }) => student_slot_id).join(', ');

/** Taps one day after the other; tells what is chosen in the end, and what the last tap said. */
function tap(choice: Choice, days: string) {
  // Overwritten by each tap, so a refusal in the middle goes unseen: in '18 19 18 19' only the
  // last tap, which succeeds, decides the message.
  let message: string | undefined;
  for (const day of days.split(' ')) {
    const outcome = tapDay(choice, `2027-01-${day}`);
    message = outcome.message;
    choice = { ...choice, selectedSlots: outcome.selectedSlots };
  }
  return { choice, message };
}

const ONE_EACH = '18 math, 25 math, 25 coding, 26 coding, 27 coding';
const NO_UNITS = 'Uh Oh! You don’t have enough units to reschedule classes.';
const tooFew = (name: string) => `Oops! You don’t have enough ${name} reschedule units.`;
const leftOut = (name: string) =>
  `Uh Oh! Couldn’t reschedule your ${name} classes as you don’t have enough reschedule units.`;

// Units are spent class by class, so a day can be taken in part. With one maths and two coding
// units, 18 takes the maths unit; 25 then adds only its coding class and the message names Math.
// Tapping 18 again frees the unit, but the maths class of 25 does not return by itself.
describe('taps', () => {
  test.each<[string, Choice, string, string, string | undefined]>([
    ['a day', choiceOf(ONE_EACH, { math: 1, coding: 2 }), '18', '18 math', undefined],
    ['one too many', choiceOf('18 math, 19 math', { math: 1 }), '18 19', '18 math', tooFew('Math')],
    ['another in its place', choiceOf('18 math, 19 math', { math: 1 }), '18 19 18 19', '19 math', undefined],
    ['a day with both', choiceOf(ONE_EACH, { math: 1, coding: 2 }), '25', '25 math, 25 coding', undefined],
    ['one of two', choiceOf(ONE_EACH, { math: 1, coding: 2 }), '18 25', '18 math, 25 coding', leftOut('Math')],
    ['the first day given back', choiceOf(ONE_EACH, { math: 1, coding: 2 }), '18 25 18', '25 coding', undefined],
    ['none of two', choiceOf(ONE_EACH, { math: 1, coding: 1 }), '18 26 25', '18 math, 26 coding', NO_UNITS],
    ['no units at all', choiceOf(ONE_EACH, { math: 0, coding: undefined }), '18', '', NO_UNITS],
    ['two of one course', choiceOf('18 math, 18 math 2', { math: 1 }), '18', '18 math', leftOut('Math')],
    ['no course', choiceOf('18 none, 19 math', { math: 1 }), '18', '', undefined],
    ['nothing ticked', choiceOf('18 math, 18 none, 19 coding', { math: 1, coding: 1 }, []), '18', '', undefined],
    ['a day without classes', choiceOf('18 math', { math: 1 }), '20', '', undefined],
    [
      'one of two maths courses',
      choiceOf('18 math, 19 algebra, 20 algebra', { math: 1, algebra: 1 }),
      '18 19 20',
      '18 math, 19 algebra',
      tooFew('Algebra'),
    ],
    [
      'only maths ticked',
      choiceOf(ONE_EACH, { math: 1, coding: 2 }, ['math']),
      '25',
      '25 math',
      'You also have Coding class on 25 Jan 2027',
    ],
  ])('%s', (_, choice, days, expected, message) => {
    const outcome = tap(choice, days);
    expect([chosen(outcome.choice), outcome.message]).toEqual([expected, message]);
  });

  test('a refused one leaves the very same choice', () => {
    const { choice } = tap(choiceOf('18 math, 19 math', { math: 1 }), '18');
    // Compared with toBe, because a refused tap has to hand back the same array and not an equal
    // copy.
    expect(tapDay(choice, '2027-01-19').selectedSlots).toBe(choice.selectedSlots);
  });
});

test('a type that is unticked takes its classes along, and brings back those of the days still chosen', () => {
  // Unticking coding drops day 26 altogether, as it had no other class. Ticking it again looks
  // only at the days left, 25 and 18, so 25 coding returns, at the end of the list, while 26
  // coding does not.
  const { choice } = tap(choiceOf(`17 coding, ${ONE_EACH}`, { math: 2, coding: 2 }), '25 26 18');
  expect(chosen(choice)).toBe('25 math, 25 coding, 26 coding, 18 math');
  const maths = { ...choice, selectedSlots: tickCourses(['math'], choice) };
  expect(chosen(maths)).toBe('25 math, 18 math');
  expect(chosen({ selectedSlots: tickCourses(['math', 'coding'], maths) })).toBe('25 math, 18 math, 25 coding');
  expect(tickCourses([], maths)).toEqual([]);
});

test('a type ticked again drives out no class that was chosen', () => {
  // The data lists both classes of the 19th before that of the 18th. If the choice were rebuilt in
  // that order, they would use up both maths units and push out 18 math. Starting from the chosen
  // classes leaves no unit for 19 math 2, and coding still has one.
  const { choice } = tap(choiceOf('19 math, 19 math 2, 18 math, 18 coding', { math: 2, coding: 1 }, ['math']), '18 19');
  expect(chosen(choice)).toBe('18 math, 19 math');
  expect(chosen({ selectedSlots: tickCourses(['math', 'coding'], choice) })).toBe('18 math, 19 math, 18 coding');
});

test('classes read anew: those no longer offered are gone, and so is what the units no longer allow', () => {
  const { choice } = tap(choiceOf('18 math, 19 math, 20 math', { math: 3 }), '20 18 19');
  // 20 is gone from the new list, and of 18 and 19 the single unit left covers the one chosen
  // first. The expected object is the new one, with one unit available; the old one still said
  // three.
  const anew = classesOf('17 math, 18 math, 19 math', { math: 1 });
  expect(keepOffered(choice.selectedSlots, anew)).toEqual([anew[1]]);
});

test.each([
  ['18 math, 19 coding', true],
  ['18 math', false],
  ['18 coding, 19 coding', false],
])(
  'of a maths class on the 18th and a coding one on the 19th, %s known to the service: sent is %s',
  (known, isSent) => {
    // A known class has to match in course and start alike: '18 coding' has the start of '18 math'
    // but another course, so the third case is false.
    const reschedules = classesOf(known, {}).map(({ student_course_id = '', reschedule_timestamp }) => ({
      student_course_id,
      class_start_date_time: reschedule_timestamp,
    }));
    const calendar_range = { min_ts: 0, max_ts: 1 };
    expect(areRequested(classesOf('18 math, 19 coding', {}), { calendar_range, reschedules })).toBe(isSent);
  },
);

test('counts below the calendar are those of classes really taken, also beside two maths courses', () => {
  const classes = '18 math, 18 algebra, 18 coding, 19 math, 19 coding';
  // Tapping 18 takes one class of each course. On 19 maths has no unit left, so only coding is
  // added: 1, 1 and 2. Algebra is counted apart from maths because countOf goes by course id, not
  // by type.
  const { choice } = tap(choiceOf(classes, { math: 1, algebra: 1, coding: 2 }), '18 19');
  const counts = (shown: Choice) =>
    getShownCourses(shown).map(({ id, selectedReschedules }) => [id, selectedReschedules]);
  expect(counts(choice)).toEqual([
    ['math', 1],
    ['algebra', 1],
    ['coding', 2],
  ]);
  expect(counts({ ...choice, selectedCourses: ['coding'] })).toEqual([['coding', 2]]);
});

test('a day is marked by its courses; only days that are chosen or given back get another mark', () => {
  const classes = classesOf('13 math, 14 none, 15 coding, 15 math, 15 math 2', {});
  // The range reaches a day beyond the classes on both sides to show that days without any are
  // disabled. On the 15th the second maths class adds no second dot, and coding stays first
  // because its class comes first.
  const dots = getDayMarks(classes, true, '2027-01-12', '2027-01-16');
  const [math, coding] = [
    { key: 'math', color: 'BLUE_4' },
    { key: 'coding', color: 'YELLOW_4' },
  ];
  const before = markChosen(dots, []);
  expect(before).toEqual({
    '2027-01-12': { disabled: true },
    '2027-01-13': { dots: [math] },
    '2027-01-14': { marked: false },
    '2027-01-15': { dots: [coding, math] },
    '2027-01-16': { disabled: true },
  });
  const after = markChosen(dots, classes.slice(0, 1));
  // Compared by identity: a day that is drawn alike but got a new object would count as changed.
  const changed = Object.keys(after).filter((day) => after[day] !== before[day]);
  expect(changed).toEqual(['2027-01-13']);
  expect(after['2027-01-13']).toEqual({ dots: [math], selected: true });
  // Choosing the 14th as well must not give the 13th a new object.
  expect(markChosen(dots, classes.slice(0, 2))['2027-01-13']).toBe(after['2027-01-13']);
  expect(getDayMarks(classes, false, '2027-01-12', '2027-01-12').free['2027-01-15']).toEqual({ marked: false });
});
