import { actionTypes } from '../requests/actionTypes';
import { api, main } from '../requests/api';
import { family } from './records/family';

export const ACTIONS = actionTypes('SIGN_UP', ['POST']);
export { ACTIONS as signupActions };

export const post = api.post(() => main`/signup/`, ACTIONS, family);
