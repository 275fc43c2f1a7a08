import type { Id } from '../../src/constants/records.ts';
import { balance } from './balance.ts';
import { learning } from './learning.ts';
import { learnPages } from './learnPages.ts';
import { meetings } from './meetings.ts';
import { parents, students } from './people.ts';
import { type Practice, practice } from './practice.ts';
import { reschedules } from './reschedules.ts';
import { rewards } from './rewards.ts';
import { type PastSession, scores } from './scores.ts';
import { type Timeline, timeline } from './timeline.ts';
import { todayAt } from './today.ts';
import type { Attempt } from './worksheets.ts';

/** Everything the service knows at its start: one line for each subject, keyed by whom it is about. */
export const makeData = (now: number) => {
  const today = todayAt(now);
  return {
    parents: parents(),
    students: students(),
    learning: learning(today),
    practice: practice(today) as Record<string, Practice>,
    rewards: rewards(today),
    learnPages: learnPages(),
    /** Work on sheets, by the attempt's id; with a `result` it has been handed in. */
    attempts: {} as Record<string, Attempt>,
    meetings: meetings(today),
    /** What people thought of a game or a report, as it was sent. */
    feedbacks: [] as unknown[],
    scores: scores(today) as Record<string, PastSession[]>,
    /** By child: who has answered the question for a rating in the store. */
    rated: {} as Record<string, boolean>,
    /** By enrolment: classes, sheets and reports, oldest first. */
    timeline: { 'enr-101': timeline(today) } as Record<string, Timeline>,
    /** By enrolment: who has opened the timeline in the app. */
    timeline_visited: {} as Record<string, boolean>,
    /** Questions about homework, as they were sent. */
    homework: [] as { homework_id: string; student_id: string; problem_image_urls: string[] }[],
    reschedules: reschedules(today),
    /** By child: classes held, payments made, and what is left. */
    balance: balance(today),
    tickets: [] as { student_id: Id; category: string; sub_category: string }[],
  };
};
export type Data = ReturnType<typeof makeData>;
