/*
 * Gives scripts a request and a response class, and carries their requests out through the client.
 * `start` waits for the answer, then puts it on the response object that the request was made
 * with; the body stays a promise there, which the reading methods wait for.
 */
import { makeClient, type Sent } from './client.ts';
import type { OS } from './nodes.ts';
import type { Any, Realm } from './realm.ts';
import type { Time } from './time.ts';

/**
 * Kept as text because it is evaluated in the scripts' realm. There `own` replaces an error from
 * outside with that realm's Error, keeping the message. Before an answer the status is -1.
 */
const CLASSES = `(SharedObject, host) => {
  const own = async (work) => {
    try { return await work; }
    catch (error) { throw new Error(error.message); }
  };
  class NativeResponse extends SharedObject {
    get _rawHeaders() { return this.raw; }
    get status() { return this.answer?.status ?? -1; }
    get statusText() { return this.answer?.statusText ?? ''; }
    get url() { return this.answer?.url ?? ''; }
    get redirected() { return this.answer?.redirected ?? false; }
    get bodyUsed() { return false; }
    async startStreaming() { return Uint8Array.from(await own(this.bytes)); }
    cancelStreaming() {}
    async arrayBuffer() { return (await this.startStreaming()).buffer; }
    async text() { return host.textOf(await own(this.bytes)); }
  }
  class NativeRequest extends SharedObject {
    constructor(response) { super(); this.response = response; this.stop = host.stopper(); }
    async start(url, init, body) { await own(host.start(this.response, this.stop, url, init, body)); }
    cancel() { this.stop.abort(); }
  }
  return { NativeRequest, NativeResponse };
}`;

/** The systems' own words: for a line that broke, and for a request that the app itself has ended. */
const BROKEN = {
  android: 'java.net.SocketException: Software caused connection abort',
  ios: 'The operation couldn’t be completed. Software caused connection abort',
};
const ENDED = { android: 'java.net.SocketException: Socket closed', ios: 'Fetch request has been canceled' };

type Parts = { os: OS; realm: Realm; time: Time; SharedObject: unknown; requests: Sent[] };

/** ExpoFetchModule: on phones the global `fetch` is Expo's, with these two native classes beneath it. */
export function makeFetch({ os, realm, time, SharedObject, requests }: Parts) {
  const send = makeClient(os, time, requests);

  async function start(response: Any, stop: AbortController, url: string, init: Any, body?: Uint8Array) {
    const headers = Array.from<Iterable<string>, [string, string]>(init.headers, (pair) => Array.from(pair) as Any);
    // Whatever went wrong, scripts get the system's words; the signal decides between a request
    // they cancelled and a broken line.
    const fail = () => {
      throw new Error((stop.signal.aborted ? ENDED : BROKEN)[os]);
    };
    const { answer, bytes } = await send(url, {
      method: init.method,
      redirect: init.redirect,
      headers,
      signal: stop.signal,
      body: body && Buffer.from(body),
    }).catch(fail);
    const read = bytes.then((all) => new Uint8Array(all), fail);
    // Scripts may never read the body, and its failure would then be an unhandled rejection.
    // `read` itself still rejects for those who wait for it.
    read.catch(() => {});
    Object.assign(response, { answer, bytes: read, raw: realm.own([...answer.headers]) });
  }
  const textOf = (bytes: Uint8Array) => new TextDecoder().decode(bytes);
  // Each request gets its own controller from `stopper`, so cancel() ends that one alone.
  return realm.evaluate(CLASSES)(SharedObject, { start, textOf, stopper: () => new AbortController() });
}
