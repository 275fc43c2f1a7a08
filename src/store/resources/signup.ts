import { family } from '../../constants/records';
import { actionTypes } from '../requests/actionTypes';
import { api, main } from '../requests/api';

export const ACTIONS = actionTypes('SIGN_UP', ['POST']);
export { ACTIONS as signupActions };

export const post = api.post(() => main`/signup/`, ACTIONS, family);
