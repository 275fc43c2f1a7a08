import { parents, students } from './people.ts';

/** Everything the service knows at its start: one line for each subject, keyed by whom it is about. */
export const makeData = (_now: number) => {
  return {
    parents: parents(),
    students: students(),
    /** By enrolment: who has opened the timeline in the app. */
    timeline_visited: {} as Record<string, boolean>,
  };
};
export type Data = ReturnType<typeof makeData>;
