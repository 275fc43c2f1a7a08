import type PubNub from 'pubnub';
import { EVENTS, trackEvent } from '../../../analytics';
import { platform } from '../../../device/platform';
import { failureOf } from '../../../utils/chat/failure';
import { pushGateway } from '../../../utils/pushGateway';

/** From now on the phone shows no messages of these chats. Nobody waits for it, and a failure keeps nobody signed in. */
export function removePush(client: PubNub, channels: string[], device: string) {
  client.push.removeChannels({ channels, device, ...pushGateway() }, (status) => {
    if (!status.error) return;
    trackEvent(EVENTS.DEBUG, {
      errorMessage: failureOf({ status }, device).errorData,
      name: `PUSH_CHANNEL_REMOVE_${platform.os() === 'ios' ? 'IOS' : 'ANDROID'}_ERROR`,
    });
  });
}
