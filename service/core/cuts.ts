import type { IncomingMessage } from 'node:http';
import type { Fields } from './endpoint.ts';

/** Longer than a browser takes, shorter than anybody who presses "Retry". */
const AT_ONCE = 150;

const markOf = ({ method, url, headers }: IncomingMessage, body: Fields) =>
  JSON.stringify([method, url, headers, body]);

/**
 * Connections that were cut on purpose. A browser sends a request again by itself, at once and unseen by the page,
 * when a connection ends that it had used before: the cut would hit nobody, and a booking would be made twice.
 */
export class Cuts {
  #cut = new Map<string, number>();

  cut(request: IncomingMessage, body: Fields) {
    this.#cut.set(markOf(request, body), performance.now());
    request.socket.destroy();
  }

  isSentAgain(request: IncomingMessage, body: Fields) {
    if (!this.#cut.size || !/Mozilla/.test(request.headers['user-agent'] ?? '')) return false;
    return performance.now() - (this.#cut.get(markOf(request, body)) ?? Number.NEGATIVE_INFINITY) < AT_ONCE;
  }
}
