import { randomUUID } from 'node:crypto';
import type { Clock } from '../core/clock.ts';
import { type Channel, type Event, KINDS, type Message, type Said } from './types.ts';

/** What a chat was sent: the bytes themselves, or the name of a picture that is drawn when somebody looks at it. */
type SentFile = { channel: string; name: string; created: string; content?: File; drawn?: string };

/** Who talks to whom: messages, what happens to them, and who listens. */
export class Hub {
  readonly messages: Message[] = [];
  readonly channels = new Map<string, Channel>();
  /** Channels for which a device gets push messages. */
  readonly devices = new Map<string, Set<string>>();
  readonly present = new Map<string, Set<string>>();
  readonly files = new Map<string, SentFile>();
  #events: Event[] = [];
  #waiting = new Set<() => void>();
  #lastToken = 0n;
  #clock: Clock;

  constructor(clock: Clock) {
    this.#clock = clock;
  }

  /** The time in steps of 100 ns, as text: a number would lose its last digits. Never the same twice. */
  token() {
    const now = BigInt(this.#clock.now()) * 10_000n;
    this.#lastToken = now > this.#lastToken ? now : this.#lastToken + 1n;
    return String(this.#lastToken);
  }

  tell(event: Omit<Event, 'token'>, token = this.token()) {
    this.#events.push({ ...event, token });
    for (const wake of this.#waiting) wake();
    return token;
  }

  /** What has happened on the channels since that moment; waits until something has. */
  async since(token: string, channels: string[], patience: number, closed: AbortSignal): Promise<Event[]> {
    const news = () => this.#events.filter((one) => channels.includes(one.channel) && isNewer(one.token, token));
    const deadline = performance.now() + patience;
    while (!news().length && !closed.aborted && performance.now() < deadline)
      await new Promise<void>((wake) => {
        const timer = setTimeout(done, deadline - performance.now());
        const waiting = this.#waiting;
        function done() {
          clearTimeout(timer);
          waiting.delete(done);
          closed.removeEventListener('abort', done);
          wake();
        }
        waiting.add(done);
        closed.addEventListener('abort', done);
      });
    return news();
  }

  publish(message: Omit<Message, 'token' | 'actions'>, isStored: boolean) {
    const { channel, uuid, content, kind, customType } = message;
    const token = this.tell({ channel, uuid, kind, content, customType });
    if (isStored) this.messages.push({ ...message, token, actions: [] });
    return token;
  }

  /** Puts messages into the past: nobody hears of them. */
  recall(said: Said[]) {
    for (const [i, { at, readBy: uuid, ...message }] of said.entries()) {
      const token = String(BigInt(at) * 10_000n + BigInt(i));
      const read = { type: 'receipt', value: 'read', messageTimetoken: token, actionTimetoken: token };
      this.messages.push({ ...message, token, actions: uuid ? [{ ...read, uuid }] : [] });
    }
    this.messages.sort((a, b) => (isNewer(a.token, b.token) ? 1 : -1));
  }

  /** A photo that somebody has sent earlier, as the message that tells of it. */
  keepPhoto(channel: string, picture: string, at: number) {
    const id = randomUUID();
    const name = `${picture}.png`;
    this.files.set(id, { channel, name, created: new Date(at).toISOString(), drawn: name });
    return { kind: KINDS.FILE, content: { message: { type: 4 }, file: { id, name } } };
  }

  /** Others hear of a person's first sign of life on a channel, and of the goodbye. */
  mark(uuid: string, channels: string[], isHere: boolean) {
    for (const channel of channels.filter((name) => !name.endsWith('-pnpres'))) {
      const there = this.present.get(channel) ?? new Set();
      if (there.has(uuid) === isHere) continue;
      if (isHere) there.add(uuid);
      else there.delete(uuid);
      this.present.set(channel, there);
      const content = {
        action: isHere ? 'join' : 'leave',
        uuid,
        timestamp: Math.floor(this.#clock.now() / 1000),
        occupancy: there.size,
      };
      this.tell({ channel: `${channel}-pnpres`, uuid, content });
    }
  }
}

export const isNewer = (one: string, other: string) => BigInt(one) > BigInt(other);
