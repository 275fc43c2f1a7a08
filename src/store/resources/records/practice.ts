import {
  type Accepted,
  anything,
  id,
  list,
  must,
  number,
  places,
  record,
  something,
  text,
} from '../../../utils/accept';

// The records of the daily practice, which several resources bring.

const stoneBadge = record({
  badge_image_url: text,
  category_name: text,
  /** Six hexadecimal digits without "#". */
  DISABLE_MASK: text,
});
export type StoneBadge = Accepted<typeof stoneBadge>;

const taskRewards = record({
  coins: number,
  /** Set when a stone was won. */
  badge: anything,
  badge_meta: stoneBadge,
  coins_meta: record({ task_completion_coins: number, task_completion_bonus_coins: number }),
});
export type TaskRewards = Accepted<typeof taskRewards>;

const results = {
  pack_name: text,
  topic_name: text,
  total_questions: number,
  total_correct_answers: number,
  /** In per cent. */
  accuracy: number,
  rewards: taskRewards,
};

/** A task of a former session has no id. */
export const pastTask = record(results);

const taskResults = {
  ...results,
  learning_objectives: list(text),
  planet_urls: record({ thumbnail: text, halo: text, animation: text }),
  star_rating: number,
  score_human: number,
  primary_step_id: id,
};

const task = {
  ...taskResults,
  /** Set once the task is done. */
  submitted_on_ts: anything,
};

export const practiceTask = record({ ...task, id: must(id) });
export type PracticeTask = Accepted<typeof practiceTask>;

/** Whoever asks for a single task has its id. */
export const knownTask = record(task);

/** What a task has brought; the rest of it is known. */
export const submittedTask = record({ ...taskResults, submitted_on_ts: must(something) });
export type SubmittedTask = Accepted<typeof submittedTask>;

/** One entry for each table, from that of 1. */
export const tableStats = places(
  record({
    avg: number,
    avg_1_10: number,
    avg_11_20: number,
    /** `mode` is F, D or R. */
    mode_stats: list(record({ mode: must(text), mistake: number, delay: number, avg: number })),
  }),
);
export type TableStats = Accepted<typeof tableStats>;
