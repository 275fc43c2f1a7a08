import { actionTypes } from '../requests/actionTypes';
import { api, main } from '../requests/api';

export const ACTIONS = actionTypes('OTP', ['POST']);

export const post = api.post<{ is_new_user?: boolean }>(() => main`/login/`, ACTIONS);
