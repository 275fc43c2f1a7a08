import type { Dispatch } from 'redux';
import type { Id } from '../../constants/records';
import { type Accepted, id, must, number, record, something } from '../../utils/accept';
import { sameId } from '../../utils/sameId';
import type { RootState } from '../rootReducer';

export const ACTIONS = {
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

const waits = (answers: PracticeAnswers) => ({ type: ACTIONS.PRACTICE_ANSWERS_WAIT, payload: answers });

/** Keeps them under the name of the family that is signed in. Answers to the same task take the place of earlier ones. */
export const keepPracticeAnswers =
  (answers: Omit<PracticeAnswers, 'parentId'>) => (dispatch: Dispatch, getState: () => Pick<RootState, 'auth'>) => {
    const { userId } = getState().auth;
    if (userId !== undefined) dispatch(waits({ ...answers, parentId: userId }));
  };

/** The service has taken or refused them. */
export const settlePracticeAnswers = (taskId: Id) => ({ type: ACTIONS.PRACTICE_ANSWERS_SETTLED, payload: { taskId } });

export type PracticeAnswersAction = ReturnType<typeof waits | typeof settlePracticeAnswers>;

/** Those of the signed-in family, the oldest first. A new list each time: components select what they need of it. */
export const waitingPracticeAnswers = ({ app, auth }: Pick<RootState, 'app' | 'auth'>): PracticeAnswers[] =>
  app.practiceAnswers.filter(({ parentId }) => sameId(parentId, auth.userId));
