import { Refusal } from '../core/answers.ts';
import { type Call, main } from '../core/endpoint.ts';
import { mistakesOf } from '../families/mistakes.ts';
import { type PastSession, playedSession } from '../families/scores.ts';
import { practiceOf } from './practice.ts';

/** All that a child has played, newest first. */
export const sessionsOf = (call: Pick<Call<unknown>, 'data' | 'child' | 'now'>): PastSession[] => {
  const today = playedSession(practiceOf(call).session);
  return [...(today ? [today] : []), ...(call.data.scores[call.child.id] ?? [])];
};

function review({ data, parent, now, params }: Call) {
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
