import { type Accepted, anything, must, record, type Shape, something, text, UNFIT } from '../../utils/accept';
import { actionTypes } from '../requests/actionTypes';
import { api, main } from '../requests/api';
import { knownTask, type SubmittedTask, submittedTask } from './records/practice';

export const ACTIONS = actionTypes('TASKS', ['GET', 'PATCH']);

/** The answer to "start". Only the game reads the questions and the time for them. */
const startedTask = record({ layout_type: must(text), time_alloted: anything, questions: must(something) });
export type TaskStartAnswer = Accepted<typeof startedTask>;

/** A submitted task comes back with its results. */
const startedOrSubmitted: Shape<TaskStartAnswer | SubmittedTask> = (answer) => {
  const submitted = submittedTask(answer);
  return submitted === UNFIT ? startedTask(answer) : submitted;
};

type TaskAction =
  { action: 'start' } | { action: 'submit'; attempt_data: { responses: unknown }; ignore_insufficient_attempts: true };

export const get = api.get((taskId) => main`/student-tasks/${taskId}/`, ACTIONS, knownTask);
export const patch = api.patch(
  (taskId, _body: TaskAction) => main`/student-tasks/${taskId}/`,
  ACTIONS,
  startedOrSubmitted,
);
