/*
 * Builds sign-in actions: the setters made by `creator` return a thunk that dispatches the
 * payload, so the store needs thunk middleware, while `setUnsure` returns a plain action.
 */
import type { Dispatch } from 'redux';
import type { LoginType } from '../../constants/loginTypes';

export const ACTIONS = {
  SET_LOGIN_TYPE: 'SET_LOGIN_TYPE',
  SET_VERIFIED_ADDRESS: 'SET_VERIFIED_ADDRESS',
  SET_IS_PHONE_VERIFIED: 'SET_IS_PHONE_VERIFIED',
  SET_IS_EMAIL_VERIFIED: 'SET_IS_EMAIL_VERIFIED',
  SET_DEVICE_TOKEN: 'SET_DEVICE_TOKEN',
  SET_UNSURE: 'SET_FAMILY_UNSURE',
} as const;

/**
 * `type` must be a key of ACTIONS yet is sent as the value, so only entries whose key and value
 * match compile here; SET_UNSURE, whose value is 'SET_FAMILY_UNSURE', doesn't.
 */
const creator =
  <Payload>(type: keyof typeof ACTIONS) =>
  (payload: Payload) =>
  (dispatch: Dispatch) => {
    dispatch({ type, payload });
  };

export const setLoginType = creator<LoginType>(ACTIONS.SET_LOGIN_TYPE);
/** Where the code went that has just signed somebody in. */
export type VerifiedAddress = { email: string } | { phone: string; country_code: string };
export const setVerifiedAddress = creator<VerifiedAddress>(ACTIONS.SET_VERIFIED_ADDRESS);
export const setIsPhoneVerifiedStatus = creator<boolean>(ACTIONS.SET_IS_PHONE_VERIFIED);
export const setIsEmailVerifiedStatus = creator<boolean>(ACTIONS.SET_IS_EMAIL_VERIFIED);
/** The phone's push token. */
export const setDeviceToken = creator<string>(ACTIONS.SET_DEVICE_TOKEN);
export const setUnsure = () => ({ type: ACTIONS.SET_UNSURE });
