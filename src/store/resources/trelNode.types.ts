import type { Id } from '../../constants/records';

export type Permission = {
  access: boolean;
  /** LOCKED, UNLOCKED, IN_PROGRESS, NOT_CLEARED or COMPLETED. */
  code: string;
  reason: string;
};

export type SheetReward = { badge?: string | null; coins?: number };

/** A worksheet made ready for the player. Times are in seconds. */
export type WorksheetNode = {
  /** The attempt's id. */
  id: Id;
  last_attempt_id: Id | null;
  /** JSON, as text. */
  signed_request: string;
  player_config: {
    /** LINEAR or OPEN. */
    navigationMode: string;
    checkButtonLabel: string;
    retryButtonLabel: string;
    canAttempt: boolean;
  };
  is_timed: boolean;
  sheet_time: number | null;
  time_spent: number | null;
  vm_time_spent: number | null;
  total_questions_count: number;
  /** What can be earned; absent until the sheet is begun. */
  subscriptions?: {
    coins_badges?: { reward: SheetReward; condition: { label: string; value: string } }[];
    punctuality?: { reward: SheetReward }[];
  };
  rewards: SheetReward[];
  due_date: number | null;
  permissions?: { can_do?: Permission };
};
