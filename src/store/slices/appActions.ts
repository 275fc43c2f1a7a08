/*
 * Makes the actions by which `appReducer` notes what this phone remembers. That reducer derives
 * its action type from the exports here, leaving out only `ACTIONS`, so any other value exported
 * from this module has to be an action creator.
 */
import type { Id } from '../../constants/records';

export const ACTIONS = {
  INCREMENT_TABLES_COMPLETION: 'INCREMENT_TABLES_COMPLETION',
  UPDATE_MPR_FEEDBACK_STATUS: 'UPDATE_MPR_FEEDBACK_STATUS',
  MPR_TAB_LAST_VIEWED: 'MPR_TAB_LAST_VIEWED',
  CLASSSES_INFO_SCREEN_VISITED: 'CLASSSES_INFO_SCREEN_VISITED',
  HW_HELP_REQUESTED: 'HW_HELP_REQUESTED',
} as const;

/**
 * Each dispatch adds one to the child's count, so it has to be sent once per finished game.
 */
export const incrementTablesGameCompletion = (studentId: Id) => ({
  type: ACTIONS.INCREMENT_TABLES_COMPLETION,
  payload: { studentId },
});

/** Month and year as "JUL" and "2022". */
export const updateMPRFeedbackStatus = (studentId: Id, month: string, year: string | number) => ({
  type: ACTIONS.UPDATE_MPR_FEEDBACK_STATUS,
  payload: { studentId, month, year },
});

/** Month and year as "JUL" and "2022". */
export const updateMPRTabLastViewed = (studentId: Id, month: string, year: string | number) => ({
  type: ACTIONS.MPR_TAB_LAST_VIEWED,
  payload: { studentId, month, year },
});

/**
 * The given value is stored as it is, so false takes the mark back.
 */
export const updateClassesInfoVisited = (isClassesInfoScreenVisited: boolean) => ({
  type: ACTIONS.CLASSSES_INFO_SCREEN_VISITED,
  payload: { isClassesInfoScreenVisited },
});

export const updateHWHelpRequested = (parentId: Id) => ({ type: ACTIONS.HW_HELP_REQUESTED, payload: { parentId } });
