import { getDayOfYear } from 'date-fns/getDayOfYear';
import type { Id } from '../../constants/records';
import type { PastSession } from '../../store/resources/progress';
import type { ColorName } from '../../theme/clrs';
import { sameId } from '../../utils/sameId';

/** An id from a link is text, one from the feed may be a number. */
export const getSession = (sessions: readonly PastSession[], id?: Id): PastSession | undefined =>
  sessions.find((session) => sameId(session.id, id)) ?? sessions[0];

export function getPerformanceData({ score_human, tasks = [] }: PastSession) {
  const rewards = tasks.flatMap((task) => task.rewards ?? []);
  return {
    score: score_human,
    coins: rewards.reduce((sum, { coins = 0 }) => sum + coins, 0),
    stones: rewards.filter(({ badge }) => badge).length,
    stoneUrl: rewards.find(({ badge_meta }) => badge_meta)?.badge_meta?.badge_image_url,
  };
}

const GREAT = [
  'Wow! You were brilliant at all the games today. Great job.',
  'Brilliant! You crushed all the workouts with great performance.',
  'Wow! You were at your best today 👏. Good job!',
] as const;
const GOOD = [
  'Good work! Inspiring performance.',
  'Nice work! You have done all the workouts to the expectation',
  'Nice work, buddy! Inspiring performance.',
] as const;
const AVERAGE = [
  'Do not worry! You can do it better tomorrow.',
  'We know that you can do better tomorrow. Do not give up!',
] as const;

/** By score and day, never by lot: a session always has the same words. */
export function getMessage(score = 0, maxScore = 100, submittedOn = 0): string {
  const day = getDayOfYear(new Date(submittedOn * 1000));
  const percent = maxScore > 0 ? (score * 100) / maxScore : 0;
  const texts = percent >= 85 ? GREAT : percent >= 50 ? GOOD : AVERAGE;
  return texts[day % texts.length] as string;
}

export const getMistakes = ({ total_questions_attempted = 0, total_correct_answers = 0 }: PastSession) =>
  Math.max(0, total_questions_attempted - total_correct_answers);

/** By what it is, not by what is written: 70.4 is green, though both it and 70 read "70%". */
export function getAccuracyColor(accuracy: number): ColorName {
  if (accuracy > 70) return 'GREEN_5';
  return accuracy > 40 ? 'ORANGE_4' : 'RED';
}
