/*
 * Answers what a child has won: the summary, the ladder of one belt program, and the stones of one
 * kind. Each answer is built from the record that rewardsOf keeps per child.
 */
import { Refusal } from '../core/answers.ts';
import { type Call, main } from '../core/endpoint.ts';
import { ladderOf, noRewards, type Rewards, STONE_KINDS, stoneOf, summaryOf } from '../families/rewards.ts';
import { todayAt } from '../families/today.ts';

/**
 * Stores an empty record on first use and hands out the stored object itself, so what a caller
 * such as the worksheet results adds to it stays.
 */
export const rewardsOf = ({ data, child }: Pick<Call, 'data' | 'child'>): Rewards => {
  data.rewards[child.id] ??= noRewards();
  return data.rewards[child.id] as Rewards;
};

const belts = (call: Call) => {
  const { belts: current, pastBelts, beltDays } = rewardsOf(call);
  if (call.query.timeline === 'previous') return pastBelts;
  const program = [...current, ...pastBelts].find((one) => String(one.program_id) === call.query.program_id);
  if (!program) throw new Refusal(404, 'No such program');
  // beltDays goes with current belts only; a past one gets an empty set.
  return ladderOf(program, todayAt(call.now), current.includes(program) ? beltDays : {});
};

const stoneBank = (call: Call) => {
  const kind = STONE_KINDS.find(({ category_id }) => String(category_id) === call.query.category_id);
  if (!kind) throw new Refusal(404, 'No such kind');
  const { stones } = rewardsOf(call);
  return kind.stones.map((name) => ({ ...stoneOf(kind, name), awarded_at: stones[name] ?? null }));
};

export const rewards = main({
  'GET /students/{st}/reward-summary/': (call) => summaryOf(rewardsOf(call)),
  'GET /students/{st}/belts-summary/': belts,
  'GET /students/{st}/rewards/': stoneBank,
});
