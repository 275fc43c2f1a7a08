import { APP_ID } from '../constants/config';
import { platform } from '../device/platform';

/** By what way the messaging service reaches this phone: the same words enter and remove its chats. */
export const pushGateway = () =>
  platform.os() === 'ios'
    ? ({ pushGateway: 'apns2', topic: APP_ID, environment: 'production' } as const)
    : // The service goes by Google's former name; the client's types know only the new one.
      ({ pushGateway: 'gcm' as 'fcm' } as const);
