import type PubNub from 'pubnub';
import { EVENT_ATTRIBUTES, EVENTS, trackEvent } from '../../analytics';
import { APP_ID } from '../../constants/config';
import { platform } from '../../device/platform';
import { failureOf } from '../../utils/chat/failure';
import { pushGateway } from '../../utils/pushGateway';

/** From now on the phone tells of new messages in these chats. The logout takes it back. */
export const registerPush = (client: PubNub, channels: string[], device: string) => {
  const isIos = platform.os() === 'ios';
  const report = (name: string, more: object) => trackEvent(EVENTS.DEBUG, { [EVENT_ATTRIBUTES.NAME]: name, ...more });
  return client.push.addChannels({ channels, device, ...pushGateway() }).then(
    () => report(`DEVICE_ADDED_FOR_${isIos ? 'APN' : 'FCM'}_PUSH`, isIos ? { topic: APP_ID } : {}),
    (error) =>
      report(`PUSH_CHANNEL_ADD_${isIos ? 'IOS' : 'ANDROID'}_ERROR`, {
        [EVENT_ATTRIBUTES.ERROR_MESSAGE]: failureOf(error, device).errorData,
      }),
  );
};
