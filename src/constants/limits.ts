export const MOBILE_MAX_LENGTH = 15;
export const EMAIL_MAX_LENGTH = 256;

export const OTP_LENGTH = 4;
/** Seconds before another one-time code may be asked for. */
export const OTP_RESEND_WAIT_TIME = 15;

/** The most children a parent can have. */
export const MAX_STUDENTS_LIMIT = 3;
