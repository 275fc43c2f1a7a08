/*
 * Builds the plain objects that ask for a code or have a code or token checked. Nothing is sent or
 * encrypted here: that is up to the callers.
 */
import { APP_CODE } from '../../constants/config';
import { clock } from '../../device/clock';

/** What the service hears while somebody signs in. All of it but a kit's token travels encrypted. */

export type Phone = { countryCode: string; mobile: string };

/**
 * Goes with the checks but not with the requests for a code. Being a function, it reads the zone
 * anew for each message.
 */
const app = () => ({ app_code: APP_CODE, timezone: clock.zone() });
const to = ({ countryCode, mobile }: Phone) => ({ phone: mobile, country_code: countryCode });

export const textCode = (phone: Phone) => ({ action: 'get_otp', ...to(phone) });
export const callWithCode = (phone: Phone) => ({ action: 'get_voice_otp', ...to(phone) });
export const mailCode = (email: string) => ({ action: 'get_email_otp', email });

export const checkPhoneCode = (otp: string, phone: Phone) => ({ action: 'validate_otp', ...app(), otp, ...to(phone) });
export const checkEmailCode = (otp: string, email: string) => ({
  action: 'validate_email_otp',
  ...app(),
  otp,
  email,
});

export const checkToken = (action: string, token: string) => ({
  action,
  id_token: token,
  ...app(),
  is_encrypted: false,
});
