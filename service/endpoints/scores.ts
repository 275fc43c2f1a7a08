import { type Call, main } from '../core/endpoint.ts';
import { type PastSession, pastSession } from '../families/scores.ts';
import { practiceOf } from './practice.ts';

/** The day's session joins the record once its last task is done. */
function justPlayed(call: Call<unknown>): PastSession[] {
  const { id, tasks } = practiceOf(call).session;
  if (!tasks.every((task) => task.submitted_on_ts)) return [];
  const score = tasks.reduce((sum, task) => sum + task.score_human, 0) / tasks.length;
  const ended = Math.max(...tasks.map((task) => task.submitted_on_ts ?? 0));
  const results = tasks.map(({ submitted_on_ts, star_rating, planet_urls, ...task }) => ({
    total_questions_attempted: task.total_questions,
    ...task,
    rewards: task.rewards as { coins: number },
  }));
  return [pastSession(id, Math.round(score), ended, 5.4, results)];
}

/** All that a child has played, newest first. */
export const sessionsOf = (call: Call<unknown>) => [...justPlayed(call), ...(call.data.scores[call.child.id] ?? [])];

function progress(call: Call) {
  const { played, longest_streak } = practiceOf(call);
  const sessions = sessionsOf(call);
  const best = Math.max(0, ...sessions.map((session) => session.score_human));
  return {
    total_sessions: Math.max(sessions.length, played.length),
    best_score_human: best,
    longest_streak: longest_streak ?? Math.min(sessions.length, 1),
    session_score_max_human: 100,
    previous_sessions: sessions
      .slice(0, 5)
      .map((session) => ({ ...session, is_best_score: best > 0 && session.score_human === best })),
  };
}

export const scores = main({
  'GET /students/{st}/progress/': progress,
  // Whoever has answered isn't asked again.
  'GET /app-rating-feedbacks/': ({ data, query }) => ({
    prompt_for_in_app_rating: false,
    prompt_for_app_rating: !data.rated[String(query.user_id)],
  }),
  'POST /app-rating-feedbacks/': ({ data, body }) => {
    data.rated[String(body.user_id)] = true;
  },
});
