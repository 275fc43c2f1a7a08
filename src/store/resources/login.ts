import type { LoginResponse } from '../../constants/records';
import { actionTypes } from '../requests/actionTypes';
import { api, main } from '../requests/api';
import { isSession } from '../requests/shapes';

export const ACTIONS = actionTypes('LOGIN', ['POST']);
export { ACTIONS as loginActions };

export const post = api.post<LoginResponse>(() => main`/login/`, ACTIONS, { accepts: isSession });
