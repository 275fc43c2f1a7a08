import type { LoginResponse } from '../../constants/records';
import { actionTypes } from '../requests/actionTypes';
import { api, main } from '../requests/api';
import { isFamily } from '../requests/shapes';

export const ACTIONS = actionTypes('SIGN_UP', ['POST']);
export { ACTIONS as signupActions };

export const post = api.post<Pick<LoginResponse, 'parent' | 'students'>>(() => main`/signup/`, ACTIONS, {
  accepts: isFamily,
});
