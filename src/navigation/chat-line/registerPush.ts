import type PubNub from 'pubnub';
import { EVENT_ATTRIBUTES, EVENTS, trackEvent } from '../../analytics';
import { APP_ID } from '../../constants/config';
import { platform } from '../../device/platform';
import { failureOf } from '../../utils/chat/failure';
import { pushGateway } from '../../utils/pushGateway';

let last = Promise.resolve();

/** From now on the phone tells of new messages in these chats, and of no others: whoever left may have left theirs. */
export function registerPush(client: PubNub, channels: string[], device: string) {
  const isIos = platform.os() === 'ios';
  const report = (name: string, more: object) => trackEvent(EVENTS.DEBUG, { [EVENT_ATTRIBUTES.NAME]: name, ...more });
  const phone = { device, ...pushGateway() };
  const register = async () => {
    try {
      if (!channels.length) return void (await client.push.deleteDevice(phone));
      // The own chats stay meanwhile: on a bad line the phone would tell of none until the next start.
      const known = await client.push.listChannels(phone);
      const others = known.channels.filter((channel) => !channels.includes(channel));
      if (others.length) await client.push.removeChannels({ channels: others, ...phone });
      await client.push.addChannels({ channels, ...phone });
      report(`DEVICE_ADDED_FOR_${isIos ? 'APN' : 'FCM'}_PUSH`, isIos ? { topic: APP_ID } : {});
    } catch (error) {
      report(`PUSH_CHANNEL_${channels.length ? 'ADD' : 'REMOVE'}_${isIos ? 'IOS' : 'ANDROID'}_ERROR`, {
        [EVENT_ATTRIBUTES.ERROR_MESSAGE]: failureOf(error, device).errorData,
      });
    }
  };
  // One after the other: a removal that is late would take away the next parent's.
  last = last.then(register);
}
