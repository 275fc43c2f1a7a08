import type { Any, Realm } from './realm.ts';
import type { Time } from './time.ts';

/** A request that has left the phone: its status, or what went wrong. */
export type Sent = { method: string; url: string; status: number | string };

/** The chat keeps a request open until there is news: nobody waits for its answer. */
const isHeldOpen = (url: string) => url.includes('/v2/subscribe/');

/** Sends a request for the phone; its time waits for the answer. */
export async function send(time: Time, requests: Sent[], url: string, options: RequestInit) {
  const request: Sent = { method: options.method ?? 'GET', url, status: 'sent' };
  requests.push(request);
  // A body has to be read while the phone waits, too.
  const work = fetch(url, options).then(async (answer) => ({ answer, bytes: await answer.arrayBuffer() }));
  try {
    const result = await (isHeldOpen(url) ? work : time.outside(work));
    request.status = result.answer.status;
    return result;
  } catch (error) {
    request.status = (error as Any).cause?.code ?? String(error);
    throw error;
  }
}

const CLASSES = `(SharedObject, host) => {
  class NativeResponse extends SharedObject {
    get _rawHeaders() { return this.raw; }
    get status() { return this.answer?.status ?? -1; }
    get statusText() { return this.answer?.statusText ?? ''; }
    get url() { return this.answer?.url ?? ''; }
    get redirected() { return this.answer?.redirected ?? false; }
    get bodyUsed() { return false; }
    async startStreaming() { return Uint8Array.from(this.bytes); }
    cancelStreaming() {}
    async arrayBuffer() { return Uint8Array.from(this.bytes).buffer; }
    async text() { return host.textOf(this.bytes); }
  }
  class NativeRequest extends SharedObject {
    constructor(response) { super(); this.response = response; this.stop = host.stopper(); }
    async start(url, init, body) {
      try { await host.start(this.response, this.stop, url, init, body); }
      catch (error) { throw new Error(String(error.message)); }
    }
    cancel() { this.stop.abort(); }
  }
  return { NativeRequest, NativeResponse };
}`;

type Parts = { realm: Realm; time: Time; SharedObject: unknown; requests: Sent[] };

/** ExpoFetchModule: on phones the global `fetch` is Expo's, with these two native classes beneath it. */
export function makeFetch({ realm, time, SharedObject, requests }: Parts) {
  async function start(response: Any, stop: AbortController, url: string, init: Any, body?: Uint8Array) {
    const headers = Array.from<Iterable<string>, [string, string]>(init.headers, (pair) => Array.from(pair) as Any);
    const { answer, bytes } = await send(time, requests, url, {
      method: init.method,
      redirect: init.redirect,
      headers,
      signal: stop.signal,
      body: body && Buffer.from(body),
    });
    Object.assign(response, { answer, bytes: new Uint8Array(bytes), raw: realm.own([...answer.headers]) });
  }
  const textOf = (bytes: Uint8Array) => new TextDecoder().decode(bytes);
  return realm.evaluate(CLASSES)(SharedObject, { start, textOf, stopper: () => new AbortController() });
}
