import { byAction, type Call, main } from '../core/endpoint.ts';
import { calendar, firstPractice, type Practice } from '../families/practice.ts';
import { todayAt } from '../families/today.ts';

export const practiceOf = ({ data, child }: Call<unknown>): Practice => {
  data.practice[child.id] ??= firstPractice();
  return data.practice[child.id] as Practice;
};

const feed = (call: Call) => {
  const { session, table_stats } = practiceOf(call);
  const tables = { card_type: 'PS_TABLE', data: { table_stats } };
  if (!call.child.date_of_birth) return [{ card_type: 'PS_DOB_UPDATE' }, tables];
  if (!session.tasks.every((task) => task.submitted_on_ts)) return [{ card_type: 'PS_SESSION', data: session }, tables];
  const score = session.tasks.reduce((sum, task) => sum + task.score_human, 0) / session.tasks.length;
  return [{ card_type: 'PS_SESSION_DETAIL', data: { id: session.id, session_score: Math.round(score) } }, tables];
};

const streak = (call: Call) => {
  const { longest_streak, total_silver_coins, first_session_date } = practiceOf(call);
  const today = todayAt(call.now);
  const date_wise_sessions = calendar(today, practiceOf(call));
  const hasPlayed = (ago: number) => date_wise_sessions.some((day) => day.date === today.date(-ago) && day.played);
  /** Days played without a gap, that many days ago and before. */
  const upTo = (ago: number): number => (hasPlayed(ago) ? 1 + upTo(ago + 1) : 0);
  const current_streak = upTo(hasPlayed(0) ? 0 : 1);
  const lastPlayed = date_wise_sessions.filter((day) => day.date < today.date(0)).findIndex((day) => day.played) + 1;
  return {
    longest_streak: longest_streak && Math.max(longest_streak, current_streak),
    current_streak,
    most_recent_streak: current_streak || upTo(lastPlayed),
    total_silver_coins,
    current_date: today.date(0),
    first_session_date,
    date_wise_sessions,
  };
};

export const practice = main({
  'GET /students/{st}/feed/': feed,
  'PATCH /students/{st}/feed/': byAction({ request_a_demo: () => undefined }),
  'GET /students/{st}/streak-summary/': streak,
});
