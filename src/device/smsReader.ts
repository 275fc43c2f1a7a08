import { addListener, getOtp, removeListener } from 'react-native-otp-verify';
import type { SmsReader } from './signIn.types';

export const smsReader: SmsReader = {
  subscribe(listener) {
    let ended = false;
    getOtp()
      .then(() => {
        if (!ended) addListener(listener);
      })
      // Without the reader the code is typed.
      .catch(() => {});
    return () => {
      ended = true;
      removeListener();
    };
  },
};
