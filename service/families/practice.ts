import { HERE } from '../core/origins.ts';
import type { PastSession } from './scores.ts';
import { tables } from './tables.ts';
import type { Today } from './today.ts';

const DAY = 24 * 60 * 60 * 1000;

type Rewards = { coins: number; badge?: string; badge_meta?: object; coins_meta: object };

const task = (
  n: number,
  layout_type: string,
  pack_name: string,
  topic_name: string,
  learning_objectives: string[],
  day = '',
) => ({
  id: `task-${day}${n}`,
  /** The game that it is played as. */
  layout_type,
  pack_name,
  topic_name,
  learning_objectives,
  planet_urls: {
    thumbnail: `${HERE}/pic/planet-${n}-small.png`,
    halo: `${HERE}/pic/halo-${n}.png`,
    animation: `${HERE}/lottie/planet-${n}.json`,
  },
  submitted_on_ts: null as number | null,
  star_rating: null as number | null,
  score_human: 0,
  primary_step_id: `step-3${n}`,
  total_questions: 10,
  total_correct_answers: 0,
  accuracy: 0,
  rewards: null as Rewards | null,
});

/** The first one has short names; all others carry their child and date: two children never have the same. */
export const session = (child = '', date = '') => {
  const own = [child, date].filter(Boolean).join('-');
  const day = own && `${own}-`;
  return {
    id: `ses-${own || 12}`,
    /** The day it is for; '' on the service's first day. */
    date,
    max_coins_per_task: 20,
    tasks: [
      task(1, 'sc_mcq', 'Addition', 'Carry over', ['Add two numbers', 'Carry a ten'], day),
      task(2, 'mc_mcq_4_mountain', 'Shapes', 'Angles', ['Name an angle'], day),
      task(3, 'clozetext', 'Time', 'Half past', ['Read a clock'], day),
    ],
  };
};

/** Daily practice, by child. */
export const practice = ({ date }: Today) => ({
  'st-101': {
    session: session(),
    table_stats: tables(0.9),
    /** Those of the silver coins that the tables game gave. */
    table_coins: 0,
    played: [1, 2, 5, 6, 7, 8, 11, 12].map((ago) => date(-ago)),
    first_session_date: date(-20) as string | null,
    /** On which day the first session was offered. */
    first_day: undefined as string | undefined,
  },
});
export type Practice = ReturnType<typeof practice>['st-101'];

/** Whoever has never played. */
export const firstPractice = (child: string): Practice => ({
  session: session(child),
  table_stats: tables(0),
  table_coins: 0,
  played: [],
  first_session_date: null,
  first_day: undefined,
});

const isPlayed = ({ session: { tasks } }: Practice) => tasks.every((one) => one.submitted_on_ts);

const before = (day: string) => new Date(Date.parse(day) - DAY).toISOString().slice(0, 10);
const playedDays = (practice: Practice, today: Today) =>
  new Set([...practice.played, ...(isPlayed(practice) ? [today.date(0)] : [])]);
const upTo = (day: string, days: Set<string>): number => (days.has(day) ? 1 + upTo(before(day), days) : 0);

/** How many days in a row were played by then; one that has only begun ends no streak. */
export function streakAt(day: string, practice: Practice, today: Today) {
  const days = playedDays(practice, today);
  return upTo(day, days) || upTo(before(day), days);
}

/** The most days in a row that were ever played, none for who has never begun. */
export function longestStreak(practice: Practice, today: Today) {
  const days = playedDays(practice, today);
  const longest = Math.max(0, ...[...days].map((day) => upTo(day, days)));
  return longest || (practice.session.tasks.some((one) => one.submitted_on_ts) ? 1 : null);
}

const coinsOf = (tasks: { rewards?: { coins: number } | null }[]) =>
  tasks.reduce((sum, { rewards }) => sum + (rewards?.coins ?? 0), 0);

/** From two Sundays back to the end of next week, newest first. */
export const calendar = (today: Today, practice: Practice, sessions: PastSession[]) => {
  const { played, session } = practice;
  const { tasks } = session;
  /** Of most days only the coins are remembered. */
  const coinsAt = (date: string) => {
    const past = sessions.find(({ submitted_on_ts }) => today.dateOf(submitted_on_ts) === date);
    return past ? coinsOf(past.tasks) : 35;
  };
  const weekday = Number(today.date(0, 'i')) % 7;
  return Array.from({ length: 28 }, (_, i) => 13 - weekday - i).map((ahead) => {
    const date = today.date(ahead);
    if (played.includes(date))
      return { date, played: true, rewards: { coins: coinsAt(date) }, total_tasks: 3, completed_tasks: 3 };
    if (ahead !== 0) return { date, played: false };
    const done = tasks.filter((one) => one.submitted_on_ts);
    const coins = coinsOf(done);
    return {
      date,
      played: done.length === tasks.length,
      ...(coins > 0 && { rewards: { coins } }),
      total_tasks: tasks.length,
      completed_tasks: done.length,
    };
  });
};
