import type { Call } from '../core/endpoint.ts';
import { firstPractice, type Practice, session } from '../families/practice.ts';
import { type PastSession, playedSession } from '../families/scores.ts';
import { todayAt } from '../families/today.ts';

type Child = Pick<Call<unknown>, 'data' | 'child' | 'now'>;

/** Each day has a session of its own; that of the first day has waited for the family. */
export const practiceOf = ({ data, child, now }: Child): Practice => {
  data.practice[child.id] ??= firstPractice(String(child.id));
  const practice = data.practice[child.id] as Practice;
  const today = todayAt(now).date(0);
  practice.first_day ??= today;
  const { date } = practice.session;
  const day = date || practice.first_day;
  if (day !== today) {
    const played = playedSession(practice.session);
    if (played) {
      practice.played.push(day);
      data.scores[child.id] = [played, ...(data.scores[child.id] ?? [])];
    }
    practice.session = session(String(child.id), today);
  }
  return practice;
};

/** All that a child has played, newest first. */
export const sessionsOf = (call: Child): PastSession[] => {
  const today = playedSession(practiceOf(call).session);
  return [...(today ? [today] : []), ...(call.data.scores[call.child.id] ?? [])];
};
