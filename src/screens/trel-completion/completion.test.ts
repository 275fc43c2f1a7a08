// @vitest-environment node
import { expect, test } from 'vitest';
import { getRouteForCompletedEntities } from './completedEntities';
import { getChapterMessage, getLockedReason } from './messages';

/**
 * Makes one entity of each word: 'X Y' gives two, with card_type X and Y.
 */
const entities = (words: string) => words.split(' ').map((card_type) => ({ card_type }));

// What stands before the match is dropped, what follows it is kept in order, even a Y that has no
// route itself.
test.each([
  ['BLOCK MASTERY CHAPTER', 'trel-block-completed-modal', 'MASTERY CHAPTER'],
  ['X constructor MASTERY Y', 'trel-goal-completed-modal', 'Y'],
  ['CHAPTER', 'trel-chapter-completed-modal', undefined],
  ['X', undefined, undefined],
])('%s leads to %s', (words, routeName, rest) => {
  const next = getRouteForCompletedEntities(entities(words));
  expect(next.routeName).toBe(routeName);
  // Without a route there is no list of remaining entities, hence the empty one to compare with.
  expect(next.remainingEntities ?? []).toEqual(rest ? entities(rest) : []);
});

test('nothing completed leads nowhere', () => expect(getRouteForCompletedEntities(undefined)).toEqual({}));

// Only the first placeholder and the first "chapters" are touched. The odd name is made of
// replacement patterns of String.replace, and has to come out as plain text.
test.each([
  ['{student_name} has done it, {student_name}!', 'Asha Rao', 'Asha has done it, {student_name}!'],
  ['{student_name}: 4 chapters. More chapters!', "$& $'", '$&: 4 chapters \n. More chapters!'],
  [undefined, undefined, ''],
])('"%s" for %s', (text, name, message) => expect(getChapterMessage(text, name)).toBe(message));

test('a reason is broken after its first "has"', () => {
  expect(getLockedReason('Your teacher has locked what has to wait.')).toBe(
    'Your teacher has \n locked what has to wait.',
  );
});
