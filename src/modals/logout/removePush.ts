import type PubNub from 'pubnub';
import { EVENTS, trackEvent } from '../../analytics';
import { APP_ID, PUB_NUB_PUBLISHER_KEY, PUBNUB_SUSCRIBER_KEY } from '../../constants/config';
import { platform } from '../../device/platform';

/** The service's own words about a failure, without what opens its doors. */
export const withoutSecrets = (text: string, secrets: string[]) =>
  secrets.filter(Boolean).reduce((rest, secret) => rest.replaceAll(secret, '…'), text);

/** From now on the phone shows no messages of these chats. Nobody waits for it, and a failure keeps nobody signed in. */
export function removePush(client: PubNub, channels: string[], device: string) {
  const isIos = platform.os() === 'ios';
  const gateway = isIos
    ? ({ pushGateway: 'apns2', topic: APP_ID, environment: 'production' } as const)
    : ({ pushGateway: 'fcm' } as const);
  client.push.removeChannels({ channels, device, ...gateway }, (status) => {
    if (!status.error) return;
    const said = JSON.stringify((status as { errorData?: unknown }).errorData) ?? '';
    trackEvent(EVENTS.DEBUG, {
      errorMessage: withoutSecrets(said, [device, PUBNUB_SUSCRIBER_KEY, PUB_NUB_PUBLISHER_KEY]),
      name: `PUSH_CHANNEL_REMOVE_${isIos ? 'IOS' : 'ANDROID'}_ERROR`,
    });
  });
}
