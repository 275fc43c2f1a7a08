import { EVENTS, type ToldLater } from '../../analytics';

/** A code is on its way to somebody who signs in. */
export const codeSent = (channel: 'Mobile' | 'Email'): ToldLater<{ is_new_user?: boolean } | undefined> => ({
  event: EVENTS.OTP_REQUESTED,
  attributes: (answer) => ({ isNewUser: answer?.is_new_user, channel }),
});
