import type { Id } from '../../constants/records';
import { actionTypes } from '../requests/actionTypes';
import { api, main } from '../requests/api';

export const ACTIONS = actionTypes('EMAIL_OTP_VALIDATE', ['PATCH']);

export const patch = api.patch<object, { user_id: Id; otp: string; app_code: string }>(
  () => main`/email-otp-token/validate/`,
  ACTIONS,
);
