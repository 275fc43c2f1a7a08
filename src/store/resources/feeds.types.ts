import type { Id } from '../../constants/records';

export type StoneMeta = {
  badge_image_url: string;
  category_name: string;
  /** Six hexadecimal digits without "#". */
  DISABLE_MASK: string;
};

export type TaskRewards = {
  coins?: number;
  /** A stone's id. */
  badge?: string;
  badge_meta?: StoneMeta;
  coins_meta?: { task_completion_coins: number; task_completion_bonus_coins: number };
};

export type PracticeTask = {
  id: Id;
  pack_name: string;
  topic_name: string;
  learning_objectives: string[];
  planet_urls: { thumbnail?: string; halo?: string; animation?: string };
  submitted_on_ts: number | null;
  star_rating: number | null;
  score_human: number;
  primary_step_id: Id;
  total_questions: number;
  total_correct_answers: number;
  accuracy: number;
  rewards: TaskRewards | null;
};

export type PracticeSession = { id: Id; max_coins_per_task: number; tasks: PracticeTask[] };

export type TableStats = {
  avg: number;
  avg_1_10: number;
  avg_11_20: number;
  mode_stats: { mode: 'F' | 'D' | 'R'; mistake: number; delay: number; avg: number }[];
};

/** The service may send kinds that this app doesn't know: look for the one you want, and pass over the rest. */
export type FeedCard =
  | { card_type: 'PS_SESSION'; data: PracticeSession }
  | { card_type: 'PS_SESSION_DETAIL'; data: { id: Id; session_score: number } }
  | { card_type: 'PS_TABLE'; data: { table_stats: TableStats[] } }
  | { card_type: 'PS_DOB_UPDATE'; data?: undefined };
