/*
 * Posts the logout with the `signsOut` option, and expects no particular shape in the answer.
 */
import { anything } from '../../utils/accept';
import { actionTypes } from '../requests/actionTypes';
import { api, main } from '../requests/api';

export const ACTIONS = actionTypes('LOGOUT', ['POST']);

export const post = api.post(() => main`/logout/`, ACTIONS, anything, { signsOut: true });
