import { PHONE_VERIFICATION_SOURCES_MAP } from '../../constants/phoneVerification';

/** Whether a child wants to play on, rather than a parent to book a class. */
export const checkForGamePlaySource = (source?: string) =>
  Object.values<string | undefined>(PHONE_VERIFICATION_SOURCES_MAP).includes(source);
