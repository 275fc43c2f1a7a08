/*
 * Folds a session's tasks into a mean score, a sum of coins and a list of stones; a missing score
 * counts as 0, so 80, 91 and none give 57.
 */
import type { PracticeTask } from '../../../../store/resources/records/practice';

/**
 * Starting from 0 lets an empty list give 0 instead of throwing.
 */
const sum = (numbers: number[]) => numbers.reduce((all, one) => all + one, 0);

/** What the whole session has brought. */
export const totalsOf = (tasks: readonly PracticeTask[]) => ({
  score: tasks.length ? Math.round(sum(tasks.map(({ score_human = 0 }) => score_human)) / tasks.length) : 0,
  coins: sum(tasks.map(({ rewards }) => rewards?.coins ?? 0)),
  stones: tasks.flatMap(({ rewards }) => rewards?.badge_meta ?? []),
});
