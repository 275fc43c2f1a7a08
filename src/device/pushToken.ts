import { requestPermissionsAsync } from 'expo-notifications';
import { android, ios } from '../../modules/tovalen';
import type { PushToken } from './push.types';

const askToShow = () => void requestPermissionsAsync().catch(() => {});

export const pushToken: PushToken = {
  askToShow,
  get() {
    // The token comes without it, but nothing would be shown from Android 13 on.
    askToShow();
    return android.utils().getDeviceToken();
  },
  subscribe(listener) {
    const subscription = ios.eventEmitter().addListener('apnTokenGetSuccess', ({ apnToken }) => listener(apnToken));
    return () => subscription.remove();
  },
};
