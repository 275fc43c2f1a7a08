/*
 * Sends an email OTP to be validated. The path ignores the id argument, so the body has to name
 * the user.
 */
import type { Id } from '../../constants/records';
import { anything } from '../../utils/accept';
import { actionTypes } from '../requests/actionTypes';
import { api, main } from '../requests/api';

export const ACTIONS = actionTypes('EMAIL_OTP_VALIDATE', ['PATCH']);

export const patch = api.patch(
  (_id, _body: { user_id: Id; otp: string; app_code: string }) => main`/email-otp-token/validate/`,
  ACTIONS,
  anything,
);
