import { actionTypes } from '../requests/actionTypes';
import { api, main } from '../requests/api';
import { session } from './records/family';

export const ACTIONS = actionTypes('LOGIN', ['POST']);
export { ACTIONS as loginActions };

export const post = api.post(() => main`/login/`, ACTIONS, session);
