import { type Accepted, anything, list, must, number, record, type Shape, text, UNFIT } from '../../utils/accept';
import { actionTypes } from '../requests/actionTypes';
import { api, main } from '../requests/api';
import { type PracticeTask, practiceTask } from './records/practice';

export const ACTIONS = actionTypes('TASKS', ['GET', 'PATCH']);

/** The answer to "start". Only the game reads the questions. */
const startedTask = record({ layout_type: must(text), time_alloted: number, questions: must(list(anything)) });
export type TaskStartAnswer = Accepted<typeof startedTask>;

/** A submitted task comes back with its results. */
const startedOrSubmitted: Shape<TaskStartAnswer | PracticeTask> = (answer) => {
  const started = startedTask(answer);
  return started === UNFIT ? practiceTask(answer) : started;
};

type TaskAction =
  { action: 'start' } | { action: 'submit'; attempt_data: { responses: unknown }; ignore_insufficient_attempts: true };

export const get = api.get((taskId) => main`/student-tasks/${taskId}/`, ACTIONS, practiceTask);
export const patch = api.patch(
  (taskId, _body: TaskAction) => main`/student-tasks/${taskId}/`,
  ACTIONS,
  startedOrSubmitted,
);
