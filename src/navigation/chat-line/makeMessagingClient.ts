import PubNub from 'pubnub';
import { PUB_NUB_PUBLISHER_KEY, PUB_NUB_URL, PUBNUB_SUSCRIBER_KEY } from '../../constants/config';

export function makeMessagingClient(userId: string) {
  const [scheme, host] = PUB_NUB_URL.split('://');
  return new PubNub({
    subscribeKey: PUBNUB_SUSCRIBER_KEY,
    publishKey: PUB_NUB_PUBLISHER_KEY,
    userId,
    origin: host,
    ssl: scheme === 'https',
    // Left to itself it keeps a break to itself for two minutes, and repeats requests at ever longer intervals.
    retryConfiguration: PubNub.NoneRetryPolicy(),
  });
}
