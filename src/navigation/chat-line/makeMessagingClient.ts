import PubNub from 'pubnub';
import { PUB_NUB_PUBLISHER_KEY, PUB_NUB_URL, PUBNUB_SUSCRIBER_KEY } from '../../constants/config';
import { watchRequests } from './requests';

/**
 * The client makes an address for each file that it hears of. Where somebody's name for one can't be part of an address,
 * as half an emoji can't, it would stop listening, and meet the same message at each new try.
 */
class Client extends PubNub {
  getFileUrl(file: Parameters<PubNub['getFileUrl']>[0]) {
    try {
      return super.getFileUrl(file);
    } catch {
      return '';
    }
  }
}

/** The message that tells of a photo has repeats of its own, which the package's types don't know. */
const TELL_ONCE = { fileUploadPublishRetryLimit: 0 };

export function makeMessagingClient(userId: string): PubNub {
  const [scheme, host] = PUB_NUB_URL.split('://');
  const client = new Client({
    subscribeKey: PUBNUB_SUSCRIBER_KEY,
    publishKey: PUB_NUB_PUBLISHER_KEY,
    userId,
    origin: host,
    ssl: scheme === 'https',
    // Left to itself it keeps a break to itself for two minutes, and repeats requests at ever longer intervals.
    retryConfiguration: PubNub.NoneRetryPolicy(),
    ...TELL_ONCE,
  });
  watchRequests(client);
  return client;
}
