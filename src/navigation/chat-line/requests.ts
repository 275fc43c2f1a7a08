import type PubNub from 'pubnub';
import { clock } from '../../device/clock';
import { flatten } from './flatten';

const CANCELLED = 'PNCancelledCategory';
const BROKEN = 'PNNetworkIssuesCategory';

/** In seconds. The client's own limit for a request ends with the headers: so long it may take to read what follows. */
const READING = 15;

type Asked = { path: string; timeout: number; queryParameters?: { tt?: string; tr?: number } };
type Answer = { body?: ArrayBuffer };
type Stop = { abort(reason?: string): void };
/** The client keeps it to itself. */
type Inside = { transport: { makeSendable(request: Asked): [Promise<Answer>, Stop | undefined] } };

type Place = { timetoken: string; region?: number };
/** The client's last question for news. */
type Listening = {
  /** If that broke, it will break again. */
  isAnswered?: boolean;
  /** Up to where everything was heard, and when the client first asked for what came next: later tries may all get lost. */
  place?: Place;
  at?: number;
};
const listening = new WeakMap<object, Listening>();

export const lastHeard = (client: object): Listening => listening.get(client) ?? {};
export const forgetHeard = (client: object) => listening.delete(client);

function noteListening(client: object, { queryParameters: { tt, tr } = {} }: Asked) {
  const { place, at } = lastHeard(client);
  // While it connects, the client names no place.
  const now: Listening =
    tt && tt !== place?.timetoken ? { place: { timetoken: tt, region: tr }, at: clock.now().getTime() } : { place, at };
  listening.set(client, now);
  return now;
}

/** Fails when it takes too long. */
function within<Result>(seconds: number, work: Promise<Result>, stop?: Stop) {
  return new Promise<Result>((resolve, reject) => {
    const timer = setTimeout(() => {
      reject(new Error('Request timeout'));
      stop?.abort('timeout');
    }, seconds * 1000);
    work.then(resolve, reject).finally(() => clearTimeout(timer));
  });
}

/**
 * Stands between the client and the phone. From the phone's words the client guesses whether it has ended a request itself,
 * and then waits for nothing more; but phones call a broken line "connection abort", and an ended request "Socket closed".
 */
export function watchRequests(client: PubNub) {
  const { transport } = client as unknown as Inside;
  const send = transport.makeSendable.bind(transport);
  transport.makeSendable = (request) => {
    const question = request.path.startsWith('/v2/subscribe/') ? noteListening(client, request) : undefined;
    const [sent, stop] = send(request);
    let isEnded = false;
    const read = within(request.timeout + READING, sent, stop).then(
      (answer) => {
        if (question) question.isAnswered = true;
        if (answer.body) flatten(new Uint8Array(answer.body));
        return answer;
      },
      (error) => {
        if (isEnded) error.category = CANCELLED;
        else if (error.category === CANCELLED) error.category = BROKEN;
        throw error;
      },
    );
    const abort = (reason?: string) => {
      isEnded = true;
      stop?.abort(reason);
    };
    return [read, stop && { abort }];
  };
}
