/*
 * Carries scripts' requests through the client and reports their course as events under the
 * request's id: response, data, completion. ask keeps an AbortController for each request in
 * running, through which both abortRequest and the timeout stop it. The two platforms differ in
 * the shape of their arguments and in who chooses the id.
 */
import { makeClient, type Sent } from './client.ts';
import type { OS } from './nodes.ts';
import type { Any } from './realm.ts';
import type { Time } from './time.ts';

type Asked = {
  method: string;
  url: string;
  headers: HeadersInit;
  data?: { string?: string; base64?: string };
  responseType: string;
  timeout: number;
};
type Parts = { os: OS; time: Time; emit: (event: string, payload: unknown[]) => void; requests: Sent[] };

/** React Native's Networking, beneath XMLHttpRequest: answers come as events. */
export function makeNetworking({ os, time, emit, requests }: Parts) {
  const send = makeClient(os, time, requests);
  const running = new Map<number, AbortController>();
  let last = 0;

  async function ask(id: number, { method, url, headers, data, responseType, timeout }: Asked) {
    const stop = new AbortController();
    // Set before the first await, so an abort straight after sendRequest already finds the
    // request.
    running.set(id, stop);
    const timer = timeout > 0 ? time.plan(() => stop.abort('timeout'), timeout) : 0;
    const body = data?.string ?? (data?.base64 === undefined ? undefined : Buffer.from(data.base64, 'base64'));
    const hasBody = !/^(GET|HEAD)$/i.test(method);
    try {
      const options = { method, headers, signal: stop.signal, body: hasBody ? body : undefined };
      const { answer, bytes } = await send(url, options);
      emit('didReceiveNetworkResponse', [id, answer.status, Object.fromEntries(answer.headers), answer.url]);
      const text = Buffer.from(await bytes).toString(responseType === 'text' ? 'utf8' : 'base64');
      emit('didReceiveNetworkData', [id, text]);
      emit('didCompleteNetworkResponse', [id, null, false]);
    } catch (error) {
      const { reason } = stop.signal;
      // A script's own abort ends without a completion event. A timeout is reported with true as
      // the last value, other failures with false.
      if (reason !== 'abort') emit('didCompleteNetworkResponse', [id, String(error), reason === 'timeout']);
    } finally {
      time.cancel(timer);
      running.delete(id);
    }
  }

  const sendRequest = {
    android: (method: string, url: string, id: number, headers: Any, data: Any, responseType: string, ...more: Any[]) =>
      void ask(id, {
        method,
        url,
        headers: Array.from(headers, (pair: Any) => Array.from(pair) as [string, string]),
        data,
        responseType,
        timeout: more[1],
      }),
    ios(query: Asked, told: (id: number) => void) {
      // On iOS the ids are counted here, from 1, and told runs before ask, so the script hears the
      // id before the request's first event.
      last += 1;
      told(last);
      void ask(last, { ...query, headers: { ...query.headers } });
    },
  };
  return { sendRequest: sendRequest[os], abortRequest: (id: number) => running.get(id)?.abort('abort') };
}
