/*
 * Gives the results of practice sessions, task by task and summed up. `task` writes one result,
 * and `pastSession` adds up a list of them into a session. `scores` uses both for the sessions of
 * former days, while `playedSession` brings a finished session of the day into the same shape, so
 * that old and new ones can stand in one list.
 */
import { HERE } from '../core/origins.ts';
import type { Practice } from './practice.ts';
import type { Today } from './today.ts';

/**
 * Gives just the badge fields, to be spread beside `coins` in a task's rewards.
 */
const stone = (number: string, category_name: string, DISABLE_MASK: string) => ({
  badge: `stone-${number}`,
  badge_meta: { badge_image_url: `${HERE}/pic/stone-${number}.png`, category_name, DISABLE_MASK },
});
const SEVEN = stone('seven', 'Cuboctahedron', 'C070FF');
const THREE = stone('three', 'TruncatedTetrahedron', 'FF9F6C');

type Won = { coins: number; badge?: string; badge_meta?: object };

/** Ten questions; a child who runs out of time has tried fewer. Quick answers raise the score, slow ones lower it. */
const task = (
  pack_name: string,
  topic_name: string,
  right: number,
  tried: number,
  score_human: number,
  rewards?: Won,
) => ({
  pack_name,
  topic_name,
  total_questions: 10,
  total_questions_attempted: tried,
  total_correct_answers: right,
  accuracy: right * 10,
  score_human,
  ...(rewards && { rewards }),
});
/**
 * Taken from what `task` returns, so a field added there has to come out of `playedSession` as
 * well.
 */
type Task = ReturnType<typeof task>;

const sum = (
  tasks: Task[],
  key: 'total_questions' | 'total_questions_attempted' | 'total_correct_answers' | 'score_human',
) => tasks.reduce((total, one) => total + one[key], 0);

/**
 * The score is the mean of the tasks, while questions and answers are summed: 92, 70 and 90 make
 * 84, with 28 of 30 questions tried and 25 right. The list needs at least one task, since the mean
 * divides by its length.
 */
export const pastSession = (id: string, submitted_on_ts: number, alpha: number, tasks: Task[]) => ({
  id,
  score_human: sum(tasks, 'score_human') / tasks.length,
  session_score_max_human: 100,
  submitted_on_ts,
  total_questions: sum(tasks, 'total_questions'),
  total_questions_attempted: sum(tasks, 'total_questions_attempted'),
  total_correct_answers: sum(tasks, 'total_correct_answers'),
  /** Seconds an answer took. */
  alpha,
  tasks,
});
export type PastSession = ReturnType<typeof pastSession>;

/** A day's session once its last task is done: it joins the record. */
export function playedSession({ id, tasks }: Practice['session']): PastSession | undefined {
  // One task without a time of submission is enough to hold the session back.
  if (!tasks.every((task) => task.submitted_on_ts)) return undefined;
  // The session ends with the task handed in last, whatever its place in the list. The 0 is for
  // the type: after the check above, each task has a time.
  const ended = Math.max(...tasks.map((one) => one.submitted_on_ts ?? 0));
  // Takes off the fields that a past result doesn't have. The number of tried questions stands
  // before the spread, so a task's own number would win; otherwise all questions count as tried.
  // `rewards` is put back only if there are some, so no empty key is left.
  const results = tasks.map(({ submitted_on_ts, star_rating, planet_urls, rewards, ...one }) => ({
    total_questions_attempted: one.total_questions,
    ...one,
    ...(rewards && { rewards }),
  }));
  // Played sessions share one fixed `alpha`; it isn't worked out from the tasks.
  return pastSession(id, ended, 5.4, results);
}

/** Sessions of former days, by child, newest first. */
export const scores = ({ at }: Today) => ({
  'st-101': [
    pastSession('ses-11', at(-1, '17:00'), 6.42, [
      task('Fractions', 'Halves', 9, 10, 92, { coins: 15, ...SEVEN }),
      task('', 'Angles', 7, 8, 70, { coins: 25 }),
      task('Time', 'Half past', 9, 10, 90),
    ]),
    pastSession('ses-10', at(-2, '17:00'), 9, [
      task('Addition', 'Carry over two columns at once, with and without a zero in between', 5, 5, 55, { coins: 5 }),
      task('Shapes', 'Angles', 4, 4, 45, { coins: 4 }),
      task('Time', 'Half past', 2, 3, 20, { coins: 2 }),
    ]),
    pastSession('ses-09', at(-5, '18:30'), 0, [
      task('Addition', 'Carry over', 0, 0, 0),
      task('Shapes', 'Mirror lines', 0, 0, 0),
      task('Time', 'Quarter to', 0, 0, 0),
    ]),
    pastSession('ses-08', at(-6, '16:10'), 12.4, [
      task('Subtraction', 'Borrow a ten', 10, 10, 70, { coins: 14, ...THREE }),
      task('Shapes', 'Sides and corners', 10, 10, 72.5, { coins: 14 }),
      task('Numbers', 'Odd and even', 10, 10, 75, { coins: 16, ...SEVEN }),
    ]),
    pastSession('ses-07', at(-7, '17:45'), 5, [
      task('Subtraction', 'Take away tens', 10, 10, 95, { coins: 18 }),
      task('Shapes', 'Squares', 9, 10, 80, { coins: 17 }),
      task('Numbers', 'Count in fives', 10, 10, 95, { coins: 18 }),
    ]),
  ],
});
