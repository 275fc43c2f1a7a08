import { actionTypes } from '../requests/actionTypes';

export const ACTIONS = actionTypes('SIGN_UP', ['POST']);
export { ACTIONS as signupActions };
