/*
 * Pins down how a link finds its achievement and how the texts are put together. Small builders
 * make up a timeline answer from named groups and dated logs, and tables of cases then run through
 * minuteBefore, findAchievement, describe and withGrade. None of it renders a component, so the
 * rules can be checked without a device.
 */
import { expect, test } from 'vitest';
import type { TimelineData } from '../../store/resources/records/timeline';
import { findAchievement, minuteBefore } from './findAchievement';
import { withGrade, describe as write } from './texts';

// The window is the 60 seconds that end at the timestamp: 1736000000 - 60 = 1735999940. Everything
// but plain digits gives undefined, even '17e8', which Number would accept, and so do thirty
// nines, a number far too large to be a time.
test.each([
  ['1736000000', { from_ts: 1735999940, to_ts: 1736000000 }],
  [undefined, undefined],
  ['', undefined],
  ['abc', undefined],
  ['17e8', undefined],
  ['-1736000000', undefined],
  ['9'.repeat(30), undefined],
])('the minute before %s', (ts, minute) => expect(minuteBefore(ts)).toEqual(minute));

/**
 * The logs refer to these by key. Two goals with different names let a case show which of them was
 * picked.
 */
const groups = {
  goal: { card_type: 'MASTERY', block_type: 'GOAL', name: 'Halves' },
  other: { card_type: 'MASTERY', block_type: 'GOAL', name: 'Thirds' },
  chapter: { card_type: 'CHAPTER', chapter_name: 'Fractions' },
  project: { card_type: 'ZEPHRA_APP', chapter_name: 'My quiz' },
};
type Id = keyof typeof groups;
/**
 * One completed worksheet log. The order of the ids matters, as the first one that fits is found.
 */
const log = (group_id: string, group_type: 'HW' | 'CW', ...achievement_ids: Id[]) => ({
  group_id,
  group_type,
  achievement_ids,
  card_type: 'WORKSHEET',
  card_data: { node_status: 'COMPLETED' },
});
/**
 * The cast lets the answer carry just the fields that the search needs.
 */
const answer = (user_logs: object, oldest_log_ts: string | number = 1) =>
  ({ oldest_log_ts, group_data: groups, user_logs }) as unknown as TimelineData;

// Within a day homework comes before classwork wherever it stands in the list. Logs whose group_id
// is itself 'HW' or 'CW' go before the others, and an 'HW' one settles the day alone, even without
// achievements. Days are compared as dates: as text '31-12-2026' would sort after '01-01-2027' and
// Thirds would win. A key that is no date is passed over.
test.each([
  ['any letter case', { '12-01-2027': [log('c-7', 'HW', 'chapter', 'goal')] }, 'gOaL', 'Halves'],
  ['the first of two', { '12-01-2027': [log('c-7', 'HW', 'goal', 'other')] }, 'goal', 'Halves'],
  ['homework first', { '12-01-2027': [log('c-7', 'CW', 'other'), log('c-9', 'HW', 'goal')] }, 'goal', 'Halves'],
  ['then classwork', { '12-01-2027': [log('c-7', 'CW', 'other'), log('c-9', 'HW', 'chapter')] }, 'goal', 'Thirds'],
  [
    'a group HW alone, if there is one',
    { '12-01-2027': [log('HW', 'HW'), log('CW', 'CW', 'goal')] },
    'goal',
    undefined,
  ],
  ['else the group CW', { '12-01-2027': [log('c-7', 'HW', 'other'), log('CW', 'CW', 'goal')] }, 'goal', 'Halves'],
  [
    'each day',
    { '12-01-2027': [log('c-7', 'HW', 'chapter')], '11-01-2027': [log('c-7', 'CW', 'goal')] },
    'goal',
    'Halves',
  ],
  [
    'the newer day first',
    { '31-12-2026': [log('c', 'HW', 'other')], '01-01-2027': [log('c', 'HW', 'goal')] },
    'goal',
    'Halves',
  ],
  ['no type of our own', { '12-01-2027': [log('c-7', 'HW', 'goal')] }, 'MEDAL', undefined],
  ['no day that is none', { soon: [log('c-7', 'HW', 'goal')] }, 'goal', undefined],
])('a link finds %s', (_, logs, type, name) => {
  // A chapter or project has no goalName and would read as undefined here, like nothing found.
  const found = findAchievement(answer(logs), type);
  expect(found && 'goalName' in found ? found.goalName : undefined).toBe(name);
});

// The log would match, so it is the empty oldest_log_ts alone that makes the search give up.
test('an answer without an oldest log has nothing to find', () =>
  expect(findAchievement(answer({ '12-01-2027': [log('c-7', 'HW', 'goal')] }, ''), 'goal')).toBeUndefined());

// Names go in literally: "$&" and "$'" have a special meaning in a replacement string of
// String.replace and must not be expanded. A goal name that contains {student_name} isn't filled
// in again. The student's name is trimmed and cut to its first word, unknown placeholders stay,
// and a missing text gives no words.
test.each([
  ['{student_name} knows {goal_name}', ' Jo$& Lee', 'Halves', 'Jo$& knows *Halves*'],
  [
    '{goal_name}: {student_name}, {student_name}',
    'Asha Rao',
    "$'{student_name}",
    "*$'{student_name}*: Asha, {student_name}",
  ],
  ['{goal_name}, {goal_name} and more', 'Asha', 'Halves', '*Halves*, *Halves* and more'],
  ['Well done, {nobody}!', 'Asha', 'Halves', 'Well done, {nobody}!'],
  [undefined, 'Asha', 'Halves', ''],
])('%s, for "%s" and "%s"', (text, student, goal, written) => {
  const pieces = write(text, '{goal_name}', goal, student);
  // Asterisks mark the pieces flagged as a name, which makes the split visible in one string. The
  // goal's name is flagged, the student's is not.
  expect(pieces.map(({ text: piece, isName }) => (isName ? `*${piece}*` : piece)).join('')).toBe(written);
});

// Grades arrive as text or number. 0 is a real grade, K, and must not be treated as missing; only
// undefined leaves the subject alone, without a trailing space.
test.each([
  ['3', 'Maths Grade 3'],
  [0, 'Maths K'],
  ['-1', 'Maths Pre-K'],
  [undefined, 'Maths'],
])('a certificate of a child in grade %s is for %s', (grade, text) =>
  expect(withGrade('Maths', grade, ' ')).toBe(text),
);
