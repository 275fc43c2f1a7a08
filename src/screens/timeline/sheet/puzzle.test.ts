/*
 * Checks the messages exchanged with the question player and the texts for its results, including
 * malformed input.
 */
import { expect, test } from 'vitest';
import { getInitialization, getResult, readHeight } from './puzzle';

test('each question gets a new id whenever the player starts', () => {
  const puzzle = {
    signedRequest: { a: 1 },
    learnosityActivityRef: 'p',
    name: 'Bridge',
    widgets: [{ data: { type: 'mcq', response_id: 'old' } }, { data: {} }],
  };
  const messages = [getInitialization(puzzle), getInitialization(puzzle)].map((text) => JSON.parse(text));
  // Compares the order of the keys too: `widgets` is gone, and `messageId` comes last.
  expect(Object.keys(messages[0])).toEqual([
    'signedRequest',
    'learnosityActivityRef',
    'name',
    'questions',
    'messageId',
  ]);
  const ids = messages.flatMap(({ questions }) =>
    questions.map((question: { response_id: string }) => question.response_id),
  );
  // Two questions in two messages make four ids, and 'old' is the fifth. An id that was kept or
  // used twice would make the set smaller.
  expect(new Set([...ids, 'old']).size).toBe(5);
});

// A height of 100 is refused because the limit itself is excluded. 'null' and '480' parse but hold
// no message, while '{' makes the parser throw.
test.each([
  ['{"messageId":"HEIGHT_CHANGED","height":480}', 480],
  ['{"messageId":"HEIGHT_CHANGED","height":100}', undefined],
  ['{"messageId":"OTHER","height":480}', undefined],
  ['null', undefined],
  ['480', undefined],
  ['{', undefined],
])('%s says the height %s', (message, height) => expect(readHeight(message)).toBe(height));

test('only a known result is told', () => {
  expect([getResult('SKIPPED'), getResult('IN_PROGRESS'), getResult()]).toEqual(['Skipped', undefined, undefined]);
});
