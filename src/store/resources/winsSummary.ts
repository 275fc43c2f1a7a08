/*
 * Reads a student's rewards of five kinds and refuses an answer that holds none of them.
 */
import type { Id } from '../../constants/records';
import { type Accepted, list, record, UNFIT } from '../../utils/accept';
import { actionTypes } from '../requests/actionTypes';
import { api, main } from '../requests/api';
import { beltSummary, coinBalance, reward, stoneCategory } from './records/rewards';

export const ACTIONS = actionTypes('REWARD_SUMMARY', ['GET', 'INVALIDATE_ITEM']);

const summary = record({
  stones: list(stoneCategory),
  belts: list(beltSummary),
  elements: list(reward),
  chips: list(reward),
  coins: list(coinBalance),
});
export type RewardSummary = Accepted<typeof summary>;

/** A kind may be left out. Without any of them a child would find all rewards gone. */
const rewardSummary: typeof summary = (value) => {
  // One list is enough, even an empty one: { coins: [] } passes, because the test is for an array
  // and not for its length. If no field is an array, the whole answer counts as unfit.
  const accepted = summary(value);
  return accepted !== UNFIT && Object.values(accepted).some(Array.isArray) ? accepted : UNFIT;
};

export const get = api.get((studentId) => main`/students/${studentId}/reward-summary/`, ACTIONS, rewardSummary);

/**
 * The payload names the child `studentId`, not `id`.
 */
export const invalidateItem = (studentId: Id) => ({ type: ACTIONS.INVALIDATE_ITEM, payload: { studentId } });
