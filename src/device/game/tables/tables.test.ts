/*
 * Checks the order of the questions, the way of a wrong answer from attemptOf into readSummary,
 * and the payloads that give no summary.
 */
import { expect, test } from 'vitest';
import { attemptOf, playOf, readSummary } from './tables';

test('each mode asks the whole table in its order, one after the other', () => {
  // The modes are given backwards on purpose: they are still played as Forward, Dodge, Reverse,
  // ten questions each. The fixed 0.5 makes the mixed order the same on every run.
  const { questions } = playOf({ tableOf: 7, length: 10, modes: ['R', 'D', 'F'] }, () => 0.5);
  const sums = questions.map(({ text }) => text);
  expect([sums[0], sums[9], sums[20], sums[29]]).toEqual(['7 × 1', '7 × 10', '7 × 10', '7 × 1']);
  const dodged = sums.slice(10, 20);
  expect(dodged).not.toEqual(sums.slice(0, 10));
  // Sorted, both hold the same sums, so mixing has neither lost nor doubled one.
  expect(dodged.toSorted()).toEqual(sums.slice(0, 10).toSorted());
});

test('wrong answers are told twice: for the service, and for the summary that names their solutions', () => {
  const choice = { tableOf: 7, length: 10, modes: ['D' as const] };
  const play = playOf(choice);
  // Dodge is mixed at random here, so the question is found by its text and not by its place.
  const eights = play.questions.filter(({ text }) => text === '7 × 8');
  const attempt = attemptOf(
    choice,
    eights.map((question) => ({ question, given: '54', seconds: 2.5 })),
  );
  expect(attempt).toMatchObject({ table_of: 7, limit: 10, totalAttempted: 1, modes: [{ mode: 'D' }] });
  expect(attempt.answers).toEqual([{ q: '7x8', a: 54, mode: 'D', seconds: 2.5 }]);
  // The mistakes go in just as attemptOf made them, which ties the two formats together. No level
  // is given, so prevLevel falls back to 1.
  const params = { studentName: 'Asha Rao', tableOf: 7, incorrects: attempt.incorrects, messages: ['Hint'] };
  expect(readSummary(JSON.stringify({ game: 'table.summary', params }))).toMatchObject({
    name: 'Asha',
    mistakes: [{ sum: '7 × 8', right: 56, said: '54' }],
    messages: ['Hint'],
    prevLevel: 1,
  });
});

// The third names the right game but has no params: reading from them throws, and that too must
// end as null.
test.each(['', '{}', '{"game":"table.summary"}', '{"game":"rocket","params":{}}'])(
  'no summary can be read from %j',
  (payload) => expect(readSummary(payload)).toBeNull(),
);
