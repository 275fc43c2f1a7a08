import type { UnknownAction } from 'redux';
import {
  type incrementNumDojoCompletion,
  ACTIONS as PRACTICE,
  type PracticeAnswers,
  practiceAnswersReducer,
} from '../practice/answers';
import type * as creators from './appActions';
import { ACTIONS } from './appActions';

export type GamesCompleted = { numDojoCompletedCount?: number; tableGameCompletedCount?: number };

/** By child's id, then by month, as "JUL_2022". */
type MonthsByChild = Record<string, Record<string, boolean>>;

/** What this phone remembers about its families, whoever is signed in. */
export type AppState = {
  gamesCompletionRegistry: Record<string, GamesCompleted>;
  /** The report month that feedback was last given for. */
  mprFeedbacks: MonthsByChild;
  /** The month in which the reports were last opened. */
  mprTabLastViewed: MonthsByChild;
  isClassesInfoScreenVisited: boolean;
  /** By parent's id. */
  hwHelpRequested: Record<string, boolean>;
  /** Of all families that have played here. */
  practiceAnswers: PracticeAnswers[];
};

export const initialState: AppState = {
  gamesCompletionRegistry: {},
  mprFeedbacks: {},
  mprTabLastViewed: {},
  isClassesInfoScreenVisited: false,
  hwHelpRequested: {},
  practiceAnswers: [],
};

function countGame(state: AppState, studentId: string | number, count: keyof GamesCompleted): AppState {
  // A state stored by an older release may lack the registry.
  const games = state.gamesCompletionRegistry?.[studentId];
  const counted = { ...games, [count]: (games?.[count] ?? 0) + 1 };
  return { ...state, gamesCompletionRegistry: { ...state.gamesCompletionRegistry, [studentId]: counted } };
}

type Month = { month: string; year: string | number };
const only = ({ month, year }: Month): Record<string, boolean> => ({ [`${month}_${year}`.toUpperCase()]: true });

type AppAction = ReturnType<
  (typeof creators)[Exclude<keyof typeof creators, 'ACTIONS'>] | typeof incrementNumDojoCompletion
>;

export function appReducer(state = initialState, action: UnknownAction): AppState {
  const { type, payload } = action as AppAction;
  switch (type) {
    case PRACTICE.INCREMENT_NUMDOJO_COMPLETION:
      return countGame(state, payload.studentId, 'numDojoCompletedCount');
    case ACTIONS.INCREMENT_TABLES_COMPLETION:
      return countGame(state, payload.studentId, 'tableGameCompletedCount');
    case ACTIONS.UPDATE_MPR_FEEDBACK_STATUS:
      return { ...state, mprFeedbacks: { ...state.mprFeedbacks, [payload.studentId]: only(payload) } };
    case ACTIONS.MPR_TAB_LAST_VIEWED:
      return { ...state, mprTabLastViewed: { ...state.mprTabLastViewed, [payload.studentId]: only(payload) } };
    case ACTIONS.CLASSSES_INFO_SCREEN_VISITED:
      return { ...state, isClassesInfoScreenVisited: payload.isClassesInfoScreenVisited };
    case ACTIONS.HW_HELP_REQUESTED:
      return { ...state, hwHelpRequested: { ...state.hwHelpRequested, [payload.parentId]: true } };
    default: {
      const practiceAnswers = practiceAnswersReducer(state.practiceAnswers, action);
      return practiceAnswers === state.practiceAnswers ? state : { ...state, practiceAnswers };
    }
  }
}
