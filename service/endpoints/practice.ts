/*
 * Runs daily practice: tasks and their results, the feed, the streak and the rounds of times
 * tables. Tasks are found by id across the family, while the other routes work on the child in the
 * path. Submitted tasks and table rounds both add silver coins to the child's rewards; the table
 * coins are also counted apart, so that the streak summary can leave them out. The feed and the
 * streak are worked out anew on each request.
 */
import { Refusal } from '../core/answers.ts';
import { byAction, type Call, main } from '../core/endpoint.ts';
import { calendar, longestStreak } from '../families/practice.ts';
import { questionsOf } from '../families/questions.ts';
import { resultsOf } from '../families/results.ts';
import { playedSession } from '../families/scores.ts';
import { statsAfter, type TablesAttempt } from '../families/tables.ts';
import { todayAt } from '../families/today.ts';
import { rewardsOf } from './rewards.ts';
import { practiceOf, sessionsOf } from './sessions.ts';

/** The task, of whichever child of the family it is. */
function taskOf(call: Call) {
  const { data, parent, now, params } = call;
  for (const child of Object.values(data.students)) {
    if (child.parent_id !== parent.id) continue;
    const practice = practiceOf({ data, child, now });
    // The position is returned too, as the results of a task depend on it. An unknown id gives -1,
    // which finds no task, and the search goes on with the next child.
    const index = practice.session.tasks.findIndex(({ id }) => id === params.task);
    const task = practice.session.tasks[index];
    if (task) return { practice, index, task, child };
  }
  throw new Refusal(404, 'No such task');
}

const start = (call: Call) => {
  const { task } = taskOf(call);
  // The questions are derived from the task and not stored here; submitting derives them again
  // from the same task to work out the results.
  return { layout_type: task.layout_type, time_alloted: 120, questions: questionsOf(task) };
};

function submit(call: Call<{ attempt_data?: { responses?: unknown } }>) {
  const { index, task, child } = taskOf(call as Call);
  const responses = call.body.attempt_data?.responses;
  // Worked out before the task is changed, from the same questions that the start showed.
  const results = resultsOf(index, questionsOf(task), responses);
  Object.assign(task, results, { responses, submitted_on_ts: Math.floor(call.now / 1000) });
  const won = rewardsOf({ data: call.data, child });
  won.coins.silver += results.rewards.coins;
  const { badge } = results.rewards as { badge?: string };
  const name = badge?.replace('stone-', '');
  // "stone-ruby" is kept as "Ruby". A stone won before keeps its first time, and a task without a
  // badge skips this.
  if (name) won.stones[name.charAt(0).toUpperCase() + name.slice(1)] ??= task.submitted_on_ts ?? 0;
  return task;
}

const feed = (call: Call) => {
  const { session, table_stats } = practiceOf(call);
  const tables = { card_type: 'PS_TABLE', data: { table_stats } };
  // The first card depends on the child: without a date of birth it asks for one, otherwise it
  // shows the session, or its score once played. The tables come second in each case.
  if (!call.child.date_of_birth) return [{ card_type: 'PS_DOB_UPDATE' }, tables];
  const played = playedSession(session);
  if (!played) return [{ card_type: 'PS_SESSION', data: session }, tables];
  return [{ card_type: 'PS_SESSION_DETAIL', data: { id: played.id, session_score: played.score_human } }, tables];
};

const COINS_PER_ROUND = 5;

function playedTable(call: Call<{ attempt_data?: TablesAttempt }>) {
  const practice = practiceOf(call);
  const { table_stats } = practice;
  const { attempt_data: attempt } = call.body;
  // Tables count from 1 and the list from 0, so the table of 7 stands at index 6. A missing
  // attempt or a table outside the list finds nothing and is refused.
  const before = attempt && table_stats[attempt.table_of - 1];
  if (!before) throw new Refusal(400, 'There is no such table');
  const { table_of, limit, modes } = attempt;
  table_stats[table_of - 1] = statsAfter(before, attempt);
  rewardsOf(call).coins.silver += COINS_PER_ROUND;
  // Kept in step with the coins above: the streak summary subtracts this sum from all silver
  // coins, so a change to one needs the other.
  practice.table_coins += COINS_PER_ROUND;
  const has = (letter: string) => modes.some(({ mode }) => mode === letter);
  return { table_of, limit, forwardMode: has('F'), reverseMode: has('R'), dodgeMode: has('D'), table_stats };
}

const streak = (call: Call) => {
  const practice = practiceOf(call);
  const today = todayAt(call.now);
  const date_wise_sessions = calendar(today, practice, sessionsOf(call));
  // A day that the calendar doesn't hold counts as not played, which also ends the counting below.
  const hasPlayed = (ago: number) => date_wise_sessions.some((day) => day.date === today.date(-ago) && day.played);
  /** Days played without a gap, that many days ago and before. */
  const upTo = (ago: number): number => (hasPlayed(ago) ? 1 + upTo(ago + 1) : 0);
  // A day not yet played doesn't break the streak: counting then starts from yesterday. With
  // yesterday and the day before played, but not the one before that, the streak is 2.
  const current_streak = upTo(hasPlayed(0) ? 0 : 1);
  // Turns a position into days ago, which relies on the calendar running back from yesterday day
  // by day: index 2 means three days ago. If no earlier day was played, -1 becomes 0, and the
  // count from today is then 0 as well.
  const lastPlayed = date_wise_sessions.filter((day) => day.date < today.date(0)).findIndex((day) => day.played) + 1;
  return {
    longest_streak: longestStreak(practice, today),
    current_streak,
    most_recent_streak: current_streak || upTo(lastPlayed),
    total_silver_coins: rewardsOf(call).coins.silver - practice.table_coins,
    current_date: today.date(0),
    first_session_date: practice.first_session_date,
    date_wise_sessions,
  };
};

export const practice = main({
  'GET /student-tasks/{task}/': (call) => taskOf(call).task,
  'PATCH /student-tasks/{task}/': byAction({ start, submit }),
  'GET /students/{st}/feed/': feed,
  'PATCH /students/{st}/feed/': byAction({ request_a_demo: () => undefined }),
  'GET /students/{st}/streak-summary/': streak,
  'POST /students/{st}/games/': byAction({ submit: playedTable }),
});
