/*
 * Checks which cards the courses give, whether their rockets fly, their order and their headings.
 */
import { expect, test } from 'vitest';
import type { EnrolledCourse } from '../../../constants/records';
import { getCards, getHeading, inOrder } from './cards';

/**
 * Just the fields that getCards reads; the cast hides that the rest of the record is absent.
 */
const course = (id: string, course_type: string, status: string) =>
  ({ id, course_type, course_activation_status: status }) as EnrolledCourse;
const math = (status: string) => course('m', 'math', status);
const coding = (status: string) => course('c', 'coding', status);
const [PARENT, TEACHER] = ['awaiting_parent_preferences', 'awaiting_teacher_activation'];

// The expected names end in "!" where the rocket is to fly. An id that matches no waiting course
// makes nothing fly, and an activated course gets no card even when the id is its own.
test.each([
  ['one waits for the parent', [math(PARENT), coding('activated')], undefined, ['mathLaunch']],
  ['both do', [math(PARENT), coding(PARENT)], undefined, ['bothLaunch']],
  ['one each, the second just set', [math(PARENT), coding(TEACHER)], 'c', ['mathLaunch', 'codingSet!']],
  ['an id of no course', [coding(TEACHER)], 'x', ['codingSet']],
  ['none', [math('activated')], 'm', []],
])('%s', (_, courses, justSet, expected) => {
  const cards = getCards(courses, justSet);
  expect(cards.map(({ cardDetail, animate }) => cardDetail + (animate ? '!' : ''))).toEqual(expected);
});

test('the card of the course just set comes last', () => {
  const cards = getCards([math(PARENT), coding(TEACHER)]);
  expect(inOrder(cards, 'm').map(({ id }) => id)).toEqual(['c', 'm']);
});

// With a plain string as the replacement, "$&" would put "%s" back into the heading.
test('writes any name into the heading', () => {
  expect(getHeading('mathLaunch', 'A$&a')).toBe("Launch\nA$&a's weekly\nmath classes");
  expect(getHeading('chessLaunch', 'Asha')).toBe("Launch\nAsha's weekly\nclasses");
});
