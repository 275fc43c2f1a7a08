import type PubNub from 'pubnub';
import { EVENTS, trackEvent } from '../../../analytics';
import { PUB_NUB_PUBLISHER_KEY, PUBNUB_SUSCRIBER_KEY } from '../../../constants/config';
import { platform } from '../../../device/platform';
import { pushGateway } from '../../../utils/pushGateway';

/** The service's own words about a failure, without what opens its doors. They may come out of an address. */
const withoutSecrets = (text: string, secrets: string[]) =>
  secrets
    .filter(Boolean)
    .flatMap((secret) => [secret, encodeURIComponent(secret)])
    .reduce((rest, secret) => rest.replaceAll(secret, '…'), text);

/** From now on the phone shows no messages of these chats. Nobody waits for it, and a failure keeps nobody signed in. */
export function removePush(client: PubNub, channels: string[], device: string) {
  client.push.removeChannels({ channels, device, ...pushGateway() }, (status) => {
    if (!status.error) return;
    const said = JSON.stringify((status as { errorData?: unknown }).errorData) ?? '';
    trackEvent(EVENTS.DEBUG, {
      errorMessage: withoutSecrets(said, [device, PUBNUB_SUSCRIBER_KEY, PUB_NUB_PUBLISHER_KEY]),
      name: `PUSH_CHANNEL_REMOVE_${platform.os() === 'ios' ? 'IOS' : 'ANDROID'}_ERROR`,
    });
  });
}
