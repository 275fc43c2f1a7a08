/*
 * Posts to the login path, as `login` and `otp` do, but under its own action type.
 */
import { anything } from '../../utils/accept';
import { actionTypes } from '../requests/actionTypes';
import { api, main } from '../requests/api';

export const ACTIONS = actionTypes('PHONE_OTP_VALIDATE', ['POST']);

export const post = api.post(() => main`/login/`, ACTIONS, anything);
