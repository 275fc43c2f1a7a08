import type { Id } from '../../../constants/records';
import {
  type Accepted,
  anything,
  flag,
  id,
  list,
  moment,
  must,
  number,
  record,
  text,
  textOrNumber,
} from '../../../utils/accept';

// What the calls around a worksheet have in common.

export const permission = record({
  access: flag,
  /** LOCKED, UNLOCKED, IN_PROGRESS, NOT_CLEARED or COMPLETED. */
  code: text,
  reason: text,
});

export const badgeReward = record({ badge: text, coins: number });
export type BadgeReward = Accepted<typeof badgeReward>;

/** What can be earned. */
const subscriptions = record({
  coins_badges: list(record({ reward: must(badgeReward), condition: record({ label: text, value: textOrNumber }) })),
  punctuality: list(record({ reward: must(badgeReward) })),
});
export type SheetSubscriptions = Accepted<typeof subscriptions>;

const playerConfig = record({
  /** LINEAR or OPEN. */
  navigationMode: text,
  checkButtonLabel: text,
  retryButtonLabel: text,
  canAttempt: flag,
});

/** A worksheet made ready for the player; one that the child may not do has only the reason. Times are in seconds. */
export const worksheetNode = record({
  /** The attempt's id. */
  id,
  last_attempt_id: id,
  /** JSON, as text. */
  signed_request: anything,
  player_config: playerConfig,
  is_timed: flag,
  sheet_time: number,
  time_spent: number,
  vm_time_spent: number,
  total_questions_count: number,
  /** Absent until the sheet is begun. */
  subscriptions,
  rewards: list(badgeReward),
  due_date: moment,
  permissions: record({ can_do: permission }),
});
export type WorksheetNode = Accepted<typeof worksheetNode>;
export type PlayableNode = WorksheetNode & { id: Id; player_config: Accepted<typeof playerConfig> };
