import { android } from '../../modules/tovalen';
import type { SmsReader } from './signIn.types';

/** Not for iPhones, which have no `playServices` either: they offer the code above their keyboard. */
export const smsReader: SmsReader = {
  subscribe(listener) {
    const messages = android.smsReader().addListener('smsReceived', ({ text }) => listener(text));
    return () => messages.remove();
  },
};
