import { EVENTS, trackLater } from '../../analytics';
import type { Id } from '../../constants/records';
import type { Accepted } from '../../utils/accept';
import { sameId } from '../../utils/sameId';
import { findActiveStudent } from '../../utils/students';
import { sendAwaited } from '../requests/awaited';
import type { Context, Dispatch } from '../requests/middleware';
import { find, writeEntryOf } from '../requests/reducer';
import { isRefusal } from '../requests/send';
import { unlessThere } from '../requests/unlessThere';
import type { knownTask, SubmittedTask } from '../resources/records/practice';
import { get, patch } from '../resources/tasks';
import {
  incrementNumDojoCompletion,
  type PracticeAnswers,
  type PracticeState,
  settlePracticeAnswers,
  waitingPracticeAnswers,
} from './answers';

type Answers = Omit<PracticeAnswers, 'parentId'>;
type Run = (dispatch: Dispatch<PracticeState>, getState: () => PracticeState, context: Context) => Promise<unknown>;

const TOO_MANY = 429;
const requestOf = (taskId: Id) => `answers-${taskId}`;

/** How the last try to bring the answers to this task went, whoever has made it. */
export const triedAnswers = ({ tasks }: Pick<PracticeState, 'tasks'>, taskId: Id) =>
  find(tasks, writeEntryOf(requestOf(taskId)));

const submitted = ({ submitted_on_ts: time, ...task }: Accepted<typeof knownTask>): SubmittedTask | undefined =>
  time ? { ...task, submitted_on_ts: time } : undefined;

/** The planet counts, whether the child has waited for it or not; `taskIndex` others were done before. */
function count(
  dispatch: Dispatch<PracticeState>,
  { auth }: PracticeState,
  { studentId, taskIndex, totalTasks }: Answers,
) {
  const tasksRemaining = totalTasks - taskIndex - 1;
  const player = { child: findActiveStudent(auth.students, studentId), proxyOf: studentId };
  const attributes = { tasksCompleted: taskIndex + 1, tasksRemaining };
  trackLater<void>({ event: EVENTS.NUM_DOJO_TASK_COMPLETED, attributes, ...player })();
  if (tasksRemaining > 0) return;
  dispatch(incrementNumDojoCompletion(studentId));
  trackLater<void>({ event: EVENTS.NUM_DOJO_SESSION_COMPLETED, ...player })();
}

/**
 * Brings what a child has answered on a planet to the service. It looks first: an earlier try may have arrived, and another
 * phone may have done the same planet meanwhile. Either would be paid twice. Where neither can be, the child needn't wait for it.
 */
export const bringAnswers =
  (answers: Answers, isFirst = false): Run =>
  (dispatch, getState, context) => {
    const { taskId, studentId, responses } = answers;
    const looks = !isFirst || triedAnswers(getState(), taskId) !== undefined;
    const submit = unlessThere(patch, get(taskId), submitted, looks);
    const body = { action: 'submit', attempt_data: { responses }, ignore_insufficient_attempts: true } as const;
    const request = submit(requestOf(taskId), taskId, body, undefined, ({ isProcessed, __CODE__: code }) => {
      const isRefused = isRefusal(code) && code !== TOO_MANY;
      if (isProcessed || isRefused) dispatch(settlePracticeAnswers(taskId));
      if (isProcessed) count(dispatch, getState(), answers);
    });
    // Another child may be active by now.
    const asPlayer = () => {
      const state = getState();
      return { ...state, auth: { ...state.auth, activeProfileId: studentId } };
    };
    return sendAwaited(context.session, requestOf(taskId), () => request(dispatch, asPlayer, context));
  };

/** Brings all that waits, of one child or of the whole family. */
export const bringWaiting =
  (child?: Id): Run =>
  (dispatch, getState) =>
    Promise.all(
      waitingPracticeAnswers(getState())
        .filter(({ studentId }) => child === undefined || sameId(studentId, child))
        .map((answers) => dispatch(bringAnswers(answers))),
    );
