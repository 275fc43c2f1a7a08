import { actionTypes } from '../requests/actionTypes';
import { api, main } from '../requests/api';
import type { PracticeTask } from './feeds.types';

export const ACTIONS = actionTypes('TASKS', ['GET', 'PATCH']);

/** The answer to "start". Only the game reads the questions. */
export type StartedTask = { layout_type: string; time_alloted: number; questions: object[] };
/** The answer to "submit". */
export type SubmittedTask = Omit<PracticeTask, 'learning_objectives' | 'planet_urls'>;

export type TaskAction =
  { action: 'start' } | { action: 'submit'; attempt_data: { responses: unknown }; ignore_insufficient_attempts: true };

export const get = api.get<PracticeTask>((taskId) => main`/student-tasks/${taskId}/`, ACTIONS);
export const patch = api.patch<StartedTask | SubmittedTask, TaskAction>(
  (taskId) => main`/student-tasks/${taskId}/`,
  ACTIONS,
);
