/*
 * Answers how a child's practice has gone: totals with the latest sessions, the mistakes of one
 * session, and whether to ask for an app rating. Sessions come from sessionsOf, which first closes
 * a day that has passed, so even these reads can change the stored practice.
 */
import { Refusal } from '../core/answers.ts';
import { type Call, main } from '../core/endpoint.ts';
import { mistakesOf } from '../families/mistakes.ts';
import { longestStreak } from '../families/practice.ts';
import { todayAt } from '../families/today.ts';
import { practiceOf, sessionsOf } from './sessions.ts';

function review({ data, parent, now, params }: Call) {
  // The path names a session but no child, so the search covers the children of the parent who
  // asks; a session of another family ends in the same 404 as an unknown one.
  const session = Object.values(data.students)
    .filter((child) => child.parent_id === parent.id)
    .flatMap((child) => sessionsOf({ data, child, now }))
    .find(({ id }) => id === params.session);
  if (!session) throw new Refusal(404, 'No such session');
  const tasks = session.tasks.map((task, place) => ({
    name: task.topic_name,
    questions: mistakesOf({
      id: `${session.id}-${place}`,
      layout_type: 'sc_mcq',
      ...task,
      pack_name: task.pack_name || 'Shapes',
    }),
  }));
  return { tasks, total_answers_to_review: tasks.reduce((sum, { questions }) => sum + questions.length, 0) };
}

function progress(call: Call) {
  const practice = practiceOf(call);
  const sessions = sessionsOf(call);
  // The 0 keeps best from being -Infinity when there are no sessions. With scores of 80, 60 and
  // 80, both 80s are marked as best below; with nothing above 0, none is.
  const best = Math.max(0, ...sessions.map((session) => session.score_human));
  return {
    total_sessions: Math.max(sessions.length, practice.played.length),
    best_score_human: best,
    longest_streak: longestStreak(practice, todayAt(call.now)) ?? 0,
    session_score_max_human: 100,
    previous_sessions: sessions
      .slice(0, 5)
      .map((session) => ({ ...session, is_best_score: best > 0 && session.score_human === best })),
  };
}

export const scores = main({
  'GET /students/{st}/progress/': progress,
  'GET /student-sessions/{session}/review/': review,
  // Whoever has answered isn't asked again.
  'GET /app-rating-feedbacks/': ({ data, query }) => ({
    prompt_for_in_app_rating: false,
    prompt_for_app_rating: !data.rated[String(query.user_id)],
  }),
  'POST /app-rating-feedbacks/': ({ data, body }) => {
    data.rated[String(body.user_id)] = true;
  },
});
