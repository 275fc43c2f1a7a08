/*
 * Posts to the same path as `login` under its own action type, and reads only whether the user is
 * new.
 */
import { flag, maybe, record } from '../../utils/accept';
import { actionTypes } from '../requests/actionTypes';
import { api, main } from '../requests/api';

export const ACTIONS = actionTypes('OTP', ['POST']);

export const post = api.post(() => main`/login/`, ACTIONS, maybe(record({ is_new_user: flag })));
