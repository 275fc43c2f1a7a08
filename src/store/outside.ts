/*
 * Wraps the reducers so that analytics and `endBreak` follow what an action does to the state. A
 * sign-in gets the phone's time zone before it goes on. A sign-out is told before `next`, the rest
 * after it, from the state that the reducers have left. The result of `next` is handed back as it
 * is.
 */
import type { Middleware, UnknownAction } from 'redux';
import type * as analytics from '../analytics';
import type { RenewedSession } from '../constants/records';
import { clock } from '../device/clock';
import { endBreak } from '../utils/afterBreak';
import { findActiveStudent } from '../utils/students';
import { errors, REFREST_TOKEN_ACTION } from './requests/errors';
import type { Failure } from './requests/records';
import { ACTIONS as loginActions } from './resources/login';
import { ACTIONS as logoutActions } from './resources/logout';
import type { RootState } from './rootReducer';
import { answerCode } from './slices/answerCode';
import { ACTIONS as PROFILE } from './slices/profile';

type Analytics = Pick<typeof analytics, 'login' | 'logout' | 'updateStudentProfile' | 'trackDebug'>;

const SIGNS_IN: string[] = [loginActions.POST_SUCCESS, REFREST_TOKEN_ACTION];
const SIGNS_OUT: string[] = [logoutActions.POST_SUCCESS, errors[401]];

/** Reducers only reduce: what they need of the phone comes with the action, and what others should hear is told here. */
export const outside =
  (analytics: Analytics): Middleware<object, RootState> =>
  ({ getState }) =>
  (next) =>
  (given) => {
    const action = given as UnknownAction;
    const signsIn = SIGNS_IN.includes(action.type);
    // Before anybody can answer with the next login.
    if (SIGNS_OUT.includes(action.type)) analytics.logout();
    // Taken before `next`, since a line that is back shows only as a step from false to true.
    const before = getState().connection;
    const result = next(signsIn ? { ...action, zone: clock.zone() } : action);

    if (signsIn) {
      const { user_data } = (action.payload as { value: RenewedSession }).value;
      const { userId } = getState().auth;
      if (userId !== undefined) analytics.login(userId, user_data);
    }
    if (signsIn || action.type === PROFILE.SET_ACTIVE_PROFILE) {
      const { auth } = getState();
      const child = findActiveStudent(auth.students, auth.activeProfileId);
      if (child) analytics.updateStudentProfile(child, auth);
    }
    const { connected, pubnubConnected } = getState().connection;
    const isBack = (connected && !before.connected) || (pubnubConnected && !before.pubnubConnected);
    // A missing code counts as 0. Codes of 0 and below report nothing, and `endBreak` is then
    // called only if the connection came back with this action; 200 gives `endBreak(false)`, 404
    // that and a 4xx report.
    const code = answerCode(action) ?? 0;
    if (isBack || code > 0) endBreak(isBack);
    if (code >= 400) analytics.trackDebug(code < 500 ? '4xx Error' : '5xx Error', action.payload as Failure);
    return result;
  };
