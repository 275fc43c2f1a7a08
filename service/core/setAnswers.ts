import { Refusal } from './answers.ts';
import type { Fields, Query } from './endpoint.ts';
import { segmentsOf } from './paths.ts';

export type SetAnswer = {
  method: string;
  path: string;
  query?: Record<string, string>;
  action?: string;
  status?: number;
  body?: unknown;
  merge?: unknown;
  text?: string;
  headers?: Record<string, string>;
  /** `halfway`: the headers and half of the answer come at once. */
  delay?: number | 'hold' | 'halfway';
  drop?: 'before' | 'after';
  times?: number;
};
const FIELDS = 'method path query action status body merge text headers delay drop times'.split(' ');

/** Tells the played phones that nobody can wait for the rest of an answer. */
export const STALLED = 'x-stalled';

type Held = SetAnswer & { id: number; left: number; gone: Promise<void>; letGo: () => void };
export type Asked = { method: string; path: string; query: Query; body: Fields };

export class SetAnswers {
  #last = 0;
  #held: Held[] = [];

  add(answer: SetAnswer) {
    const unknown = Object.keys(answer).find((field) => !FIELDS.includes(field));
    if (unknown) throw new Refusal(400, `A set answer has no field "${unknown}"`);
    if (!answer.method || !answer.path) throw new Refusal(400, 'A set answer needs method and path');
    const { promise: gone, resolve: letGo } = Promise.withResolvers<void>();
    this.#last += 1;
    this.#held.push({ ...answer, id: this.#last, left: answer.times ?? Number.POSITIVE_INFINITY, gone, letGo });
    return this.#last;
  }

  /** Gives the normal answers back, and lets requests go on that were held. */
  remove(id?: number) {
    for (const one of this.#held) if (id === undefined || one.id === id) one.letGo();
    this.#held = id === undefined ? [] : this.#held.filter((one) => one.id !== id);
  }

  /** Counted answers come first, in their order; of those for good the newest holds. */
  take(asked: Asked): Held | undefined {
    const fitting = this.#held.filter((one) => one.left > 0 && fits(one, asked));
    const next = fitting.find((one) => one.times !== undefined) ?? fitting.at(-1);
    if (next) next.left -= 1;
    return next;
  }
}

const fits = (answer: SetAnswer, { method, path, query, body }: Asked) =>
  (answer.method === '*' || answer.method.toUpperCase() === method) &&
  (answer.path === '*' ? isOffline(answer) || path.startsWith('/api/') : fitsPath(answer.path, path)) &&
  Object.entries(answer.query ?? {}).every(([key, value]) => String(query[key]) === String(value)) &&
  (answer.action === undefined || answer.action === body.action);

/** A device without a connection reaches neither the APIs nor files, pages, collector and chat. */
const isOffline = (answer: SetAnswer) => answer.drop === 'before' && answer.times === undefined;

const fitsPath = (pattern: string, path: string) => {
  const asked = segmentsOf(path);
  const parts = segmentsOf(pattern);
  return parts.length === asked.length && parts.every((part, i) => part === asked[i] || (part === '*' && asked[i]));
};
