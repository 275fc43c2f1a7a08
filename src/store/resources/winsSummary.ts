import type { Id } from '../../constants/records';
import { type Accepted, list, record } from '../../utils/accept';
import { actionTypes } from '../requests/actionTypes';
import { api, main } from '../requests/api';
import { beltSummary, coinBalance, reward, stoneCategory } from './records/rewards';

export const ACTIONS = actionTypes('REWARD_SUMMARY', ['GET', 'INVALIDATE_ITEM']);

const rewardSummary = record({
  stones: list(stoneCategory),
  belts: list(beltSummary),
  elements: list(reward),
  chips: list(reward),
  coins: list(coinBalance),
});
export type RewardSummary = Accepted<typeof rewardSummary>;

export const get = api.get((studentId) => main`/students/${studentId}/reward-summary/`, ACTIONS, rewardSummary);

export const invalidateItem = (studentId: Id) => ({ type: ACTIONS.INVALIDATE_ITEM, payload: { studentId } });
