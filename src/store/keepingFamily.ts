import type { Action, Middleware } from 'redux';
import type { RenewedSession } from '../constants/records';
import { type Ended, outdatedBy } from './outdating';
import { watchChanges } from './overtaken';
import { isRehydrated } from './persistence/rehydration';
import { REFREST_TOKEN_ACTION } from './requests/errors';
import type { Dispatch } from './requests/middleware';
import { OUTDATED, type outdate } from './requests/outdate';
import type { Success } from './requests/records';
import { find } from './requests/reducer';
import { type Answer, isFailure } from './requests/send';
import { ACTIONS as courseActions } from './resources/courses';
import { loginActions } from './resources/login';
import { getAll, ACTIONS as studentActions } from './resources/students';
import type { RootState } from './rootReducer';
import { setUnsure } from './slices/authFlags';

const LOOK = 'LOOK_AT_FAMILY';

/** Nobody waits for anything just now: the family is read, if it may have changed without us. */
export const lookAtFamily = () => ({ type: LOOK });

const isAbsence = (action: Action) =>
  action.type === OUTDATED && (action as ReturnType<typeof outdate>).payload.after === 'absence';

const changesFamily = (action: Ended) => outdatedBy(action).includes('students');

/** The answer was lost, or says nothing of what has become of the child's course. */
const isUntold = (action: Ended) =>
  changesFamily(action) &&
  (isFailure(action.payload as Answer) ||
    (action.type === courseActions.PATCH_SUCCESS && (action.payload as Success).value === undefined));

const tellsFamily = ({ type, payload }: Ended) =>
  [loginActions.POST_SUCCESS, REFREST_TOKEN_ACTION].includes(type as never) &&
  (payload as { value: RenewedSession }).value.students !== undefined;

/**
 * The tabs, the switcher and the chats draw from the signed-in family, which is kept beside the records and changes by
 * answers alone. It is read after each start and each absence, and after a change of which nobody told, or another one had
 * overtaken the answer; what fails is tried again when the line is back.
 */
export const keepingFamily: Middleware<object, RootState, Dispatch<RootState>> = ({ dispatch, getState }) => {
  let isDue = false;
  const { isOvertaken, noteChange } = watchChanges();
  return (next) => (given) => {
    const action = given as Ended;
    const { connection, students } = getState();
    const { type, meta, payload } = action;
    const isList = type === studentActions.GET_ALL_SUCCESS;
    // Whatever changed while this list was read may not be in it yet. Where it was asked for again, the next one tells.
    const isStale = isList && !!meta && find(students, meta)?.isStale === true;
    const isLate = isOvertaken(action);
    const isOutdated = isLate || isStale || (isList && action.isEarlier === true);
    const result = next(isOutdated ? { ...action, isOutdated } : action);

    if (changesFamily(action)) noteChange();
    const isUnsure = isLate || isUntold(action);
    if (isUnsure) dispatch(setUnsure());
    if (isList || tellsFamily(action)) isDue = getState().auth.isUnsure === true;
    if (isOutdated || isUnsure || isRehydrated(action) || isAbsence(action) || type === studentActions.GET_ALL_FAILURE)
      isDue = true;

    const { auth, connection: now } = getState();
    const isBack = now.connected && !connection.connected;
    const canRead = isBack || isStale || type === LOOK || (isUnsure && payload?.code !== -1);
    if (isDue && canRead && auth.loggedIn) {
      isDue = false;
      dispatch(getAll({ parent_id: auth.userId, with_products: true }));
    }
    return result;
  };
};
