/*
 * Asks the service to generate an email OTP; the user is named in the body alone.
 */
import type { Id } from '../../constants/records';
import { anything } from '../../utils/accept';
import { actionTypes } from '../requests/actionTypes';
import { api, main } from '../requests/api';

export const ACTIONS = actionTypes('EMAIL_OTP_GENERATE', ['POST']);

export const post = api.post((_body: { user_id: Id }) => main`/email-otp-token/generate/`, ACTIONS, anything);
