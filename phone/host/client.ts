import { STALLED } from '../../service/core/setAnswers.ts';
import { isSentOnce } from './installed.ts';
import type { OS } from './nodes.ts';
import type { Any } from './realm.ts';
import type { Time } from './time.ts';

/** A request that has left the phone: its status, or what went wrong. */
export type Sent = { method: string; url: string; status: number | string };

/** An answer is there once its headers are. */
type Got = { answer: Response; bytes: Promise<ArrayBuffer> };

/** The chat keeps a request open until there is news: nobody waits for its answer. */
const isHeldOpen = (url: string) => url.includes('/v2/subscribe/');

/** Whether the service asks to be asked again at once, as Android's client understands it. */
const asksAgain = ({ status, headers }: Response) => {
  const pause = headers.get('retry-after');
  return (status === 408 && (pause ?? '0') === '0') || (status === 503 && pause === '0');
};

/**
 * One HTTP client of the phone. Android's sends a request again by itself, whatever it does: where a connection that was
 * used before has broken, and where the service asks for it. Our own module keeps it from doing so with what writes.
 */
export function makeClient(os: OS, time: Time, requests: Sent[]) {
  const used = new Set<string>();

  async function sendOnce(url: string, options: RequestInit): Promise<Got> {
    const request: Sent = { method: options.method ?? 'GET', url, status: 'sent' };
    requests.push(request);
    const wait = <Result>(work: Promise<Result>) => (isHeldOpen(url) ? work : time.outside(work));
    const fail = (error: Any) => {
      request.status = error.cause?.code ?? String(error);
      throw error;
    };
    const answer = await wait(fetch(url, options)).catch(fail);
    // A body has to be read while the phone waits, too.
    const body = answer.arrayBuffer();
    const bytes = (answer.headers.has(STALLED) ? body : wait(body)).then((read) => {
      request.status = answer.status;
      return read;
    }, fail);
    bytes.catch(() => {});
    return { answer, bytes };
  }

  /** Sends a request for the phone; its time waits for the answer. */
  return async (url: string, options: RequestInit) => {
    const { origin } = new URL(url);
    const repeats = os === 'android' && !isSentOnce(options.method ?? 'GET', url);
    try {
      const result = await sendOnce(url, options);
      used.add(origin);
      return repeats && asksAgain(result.answer) ? await sendOnce(url, options) : result;
    } catch (error) {
      if (!repeats || !used.delete(origin) || options.signal?.aborted) throw error;
      return sendOnce(url, options);
    }
  };
}
