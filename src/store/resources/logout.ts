import { actionTypes } from '../requests/actionTypes';
import { api, main } from '../requests/api';

export const ACTIONS = actionTypes('LOGOUT', ['POST']);

export const post = api.post<object>(() => main`/logout/`, ACTIONS, { signsOut: true });
