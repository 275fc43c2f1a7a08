import type { Dispatch, UnknownAction } from 'redux';
import type { Id, StudentRecord } from '../../constants/records';
import { type Accepted, id, must, number, record, something } from '../../utils/accept';
import { sameId } from '../../utils/sameId';
import type { SignedInState } from '../requests/api';
import type { ResourceStates } from '../requests/resourceTypes';

export const ACTIONS = {
  INCREMENT_NUMDOJO_COMPLETION: 'INCREMENT_NUMDOJO_COMPLETION',
  PRACTICE_ANSWERS_WAIT: 'PRACTICE_ANSWERS_WAIT',
  PRACTICE_ANSWERS_SETTLED: 'PRACTICE_ANSWERS_SETTLED',
} as const;

/** What a child has answered on a planet, until the service has taken or refused it. */
export const practiceAnswers = record({
  /** The family that played. */
  parentId: must(id),
  studentId: must(id),
  taskId: must(id),
  /** As the game gave them. */
  responses: must(something),
  /** How many planets of the session were done before. */
  taskIndex: must(number),
  totalTasks: must(number),
});
export type PracticeAnswers = Accepted<typeof practiceAnswers>;

/** As much of the store as the answers need. */
export type PracticeState = Pick<ResourceStates, 'tasks'> & {
  app: { practiceAnswers: PracticeAnswers[] };
  auth: SignedInState['auth'] & { userId?: Id; students: StudentRecord[] };
};

const waits = (answers: PracticeAnswers) => ({ type: ACTIONS.PRACTICE_ANSWERS_WAIT, payload: answers });

/** Keeps them under the name of the family that is signed in. Answers to the same task take the place of earlier ones. */
export const keepPracticeAnswers =
  (answers: Omit<PracticeAnswers, 'parentId'>) => (dispatch: Dispatch, getState: () => Pick<PracticeState, 'auth'>) => {
    const { userId } = getState().auth;
    if (userId !== undefined) dispatch(waits({ ...answers, parentId: userId }));
  };

/** The service has taken or refused them. */
export const settlePracticeAnswers = (taskId: Id) => ({ type: ACTIONS.PRACTICE_ANSWERS_SETTLED, payload: { taskId } });

/** All planets of a session are done. */
export const incrementNumDojoCompletion = (studentId: Id) => ({
  type: ACTIONS.INCREMENT_NUMDOJO_COMPLETION,
  payload: { studentId },
});

/** Those of all families that have played on this phone. */
export function practiceAnswersReducer(state: PracticeAnswers[] = [], action: UnknownAction): PracticeAnswers[] {
  const { type, payload } = action as ReturnType<typeof waits | typeof settlePracticeAnswers>;
  if (type !== ACTIONS.PRACTICE_ANSWERS_WAIT && type !== ACTIONS.PRACTICE_ANSWERS_SETTLED) return state;
  const others = state.filter(({ taskId }) => !sameId(taskId, payload.taskId));
  return type === ACTIONS.PRACTICE_ANSWERS_WAIT ? [...others, payload] : others;
}

/** Those of the signed-in family, the oldest first. A new list each time: components select what they need of it. */
export const waitingPracticeAnswers = ({ app, auth }: Pick<PracticeState, 'app' | 'auth'>): PracticeAnswers[] =>
  app.practiceAnswers.filter(({ parentId }) => sameId(parentId, auth.userId));
