/*
 * Posts to the login path and reads the answer as a session.
 */
import { session } from '../../constants/records';
import { actionTypes } from '../requests/actionTypes';
import { api, main } from '../requests/api';

export const ACTIONS = actionTypes('LOGIN', ['POST']);
/**
 * The same object under a second name, which can be imported beside another module's `ACTIONS`.
 */
export { ACTIONS as loginActions };

export const post = api.post(() => main`/login/`, ACTIONS, session);
