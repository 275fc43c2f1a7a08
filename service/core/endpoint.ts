import type { IncomingHttpHeaders } from 'node:http';
import type { Child, Parent } from '../families/types.ts';
import { Refusal } from './answers.ts';
import type { Memory } from './memory.ts';
import { type Params, segmentsOf } from './paths.ts';

export type Query = Record<string, string | string[]>;
export type Fields = Record<string, unknown>;

/** What an endpoint knows about the request it answers. */
export type Call<Body = Fields> = {
  method: string;
  path: string;
  params: Params;
  query: Query;
  headers: IncomingHttpHeaders;
  body: Body;
  /** The body came encrypted. */
  sealed: boolean;
  /** The parent who is signed in. */
  parent: Parent;
  /** The child whom the path names, by {st} or, for the live classes, by {enr}: always one of the parent's. */
  child: Child;
  /** All that the service knows: change it in place. */
  data: Memory['data'];
  memory: Memory;
  /** The service's clock, in milliseconds. */
  now: number;
  /** Tells that the caller has gone away. */
  closed: AbortSignal;
};

// Each endpoint names the body that it expects; what arrives is the caller's affair.
// biome-ignore lint/suspicious/noExplicitAny: see above
type Run = (call: Call<any>) => unknown;

/** `row` is its name in the table that it comes from. */
export type Endpoint = { name: string; row: string; method: string; pattern: string[]; open: boolean; run: Run };

/** "GET /students/{st}/" and what answers it: plain data, or an `Answer`; nothing means an empty record. */
export type Table = Record<string, Run>;

const under = (base: string, open: boolean) => (table: Table) =>
  Object.entries(table).map(([name, run]): Endpoint => {
    const [method = '', path = ''] = name.split(' ');
    return { name: `${method} ${base}${path}`, row: name, method, pattern: segmentsOf(base + path), open, run };
  });

export const main = under('/api/v1.3', false);
export const trel = under('/api/v2', false);
export const trelV1 = under('/api/v1', false);
export const trelV22 = under('/api/v2.2', false);
/** Endpoints that work signed out. */
export const mainSignedOut = under('/api/v1.3', true);
/** Files, pages, the collector and the messaging service: no API, no token. */
export const outside = under('', true);

/** One path, several things to do: the body's `action` tells which. */
export const byAction =
  (table: Table): Run =>
  (call) => {
    const run = Object.hasOwn(table, String(call.body.action)) && table[String(call.body.action)];
    if (!run) throw new Refusal(400, 'Unknown action');
    return run(call);
  };
