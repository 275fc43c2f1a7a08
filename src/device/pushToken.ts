import { requestPermissionsAsync } from 'expo-notifications';
import { android, ios } from '../../modules/tovalen';
import type { PushToken } from './push.types';

export const pushToken: PushToken = {
  get() {
    // The token comes without it, but nothing would be shown from Android 13 on.
    requestPermissionsAsync().catch(() => {});
    return android.utils().getDeviceToken();
  },
  subscribe(listener) {
    const subscription = ios.eventEmitter().addListener('apnTokenGetSuccess', ({ apnToken }) => listener(apnToken));
    return () => subscription.remove();
  },
};
