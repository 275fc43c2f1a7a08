/*
 * Takes a request from its raw form to the written reply. The address is matched to an endpoint,
 * the body read, a log entry made, and then either a set answer or the endpoint decides the
 * result. Errors travel as exceptions until answerOf turns them into answers. The log entry is
 * made early and its status filled in at the end, so a request that still waits can already be
 * seen.
 */
import type { IncomingMessage, ServerResponse } from 'node:http';
import { setTimeout as sleep } from 'node:timers/promises';
import type { Child, Parent } from '../families/types.ts';
import { THINNEST } from '../thinnest.ts';
import { Answer, Refusal } from './answers.ts';
import { readable, readBody } from './body.ts';
import type { Call, Endpoint, Fields, Query } from './endpoint.ts';
import { suspectsIn, wrongNumbersIn } from './log.ts';
import type { Memory } from './memory.ts';
import { merge } from './merge.ts';
import { withOrigins } from './origins.ts';
import { matchPath, type Params, segmentsOf } from './paths.ts';
import { childrenOf } from './records.ts';
import { decrypted } from './secrets.ts';
import { type SetAnswer, STALLED } from './setAnswers.ts';
import { thinAnswer } from './thin.ts';
import { childrenNamed } from './whose.ts';

/** Finds what answers a path. */
export function find(endpoints: Endpoint[], method: string, path: string) {
  const parts = segmentsOf(path);
  // The first match wins, so an exact path has to stand before a pattern that would also take it.
  for (const endpoint of endpoints) {
    if (endpoint.method !== method) continue;
    const params = matchPath(endpoint.pattern, parts);
    if (params) return { endpoint, params };
  }
  return undefined;
}

/** Answers a request to the APIs, for a file or for a page, and notes it in the log. */
export async function answer(
  memory: Memory,
  endpoints: Endpoint[],
  request: IncomingMessage,
  response: ServerResponse,
): Promise<void> {
  const asked = addressOf(request);
  const found = find(endpoints, asked.method, asked.path);
  const { body, sealed, fault } = await bodyOf(request);

  const entry = memory.log.add({
    ...asked,
    at: memory.clock.now(),
    headers: request.headers,
    body: readable(body),
    suspect: asked.path.startsWith('/api/') ? suspects(memory, request, body, Boolean(found)) : [],
  });
  const cut = () => {
    entry.status = 0;
    // Without a word a browser would send the request again by itself, and the cut would hit nobody.
    request.socket.write('cut');
    // destroySoon closes only after the pending write is out; destroy could lose it.
    request.socket.destroySoon();
  };
  const closed = new AbortController();
  // This also fires after a normal end, when nothing waits on the signal any more.
  response.on('close', () => closed.abort());

  // Taking uses up one turn of a counted set answer, so it happens exactly once for each request.
  const set = memory.answers.take({ ...asked, body });
  if (set?.drop === 'before') return cut();
  // Asked before the endpoint runs: one that renews or ends the session would leave this token
  // unknown to it.
  const isThin = memory.sessions.isThin(request.headers['access-token'] ?? body.refresh_token);
  const result = await changed(set, async () => {
    // Thrown only here, so that the request is already logged and a set answer can still take the
    // fault's place.
    if (fault) throw fault;
    if (!found) throw new Refusal(404, 'Not found');
    const whole = await found.endpoint.run(
      callOf(memory, found, { ...asked, body, sealed, headers: request.headers, closed: closed.signal }),
    );
    return isThin ? thinAnswer(whole, THINNEST[found.endpoint.row]) : whole;
  });
  // Written down before the wait: a late answer tells how things were.
  const reply = written(result, request.headers.host);
  // Of 101 bytes, 50 go now and 51 after the wait. An empty or one-byte reply gives 0 and is sent
  // whole at the end.
  const half = set?.delay === 'halfway' ? Math.floor(reply.bytes.length / 2) : 0;
  if (half) response.writeHead(result.status, { ...reply.headers, [STALLED]: 'yes' }).write(reply.bytes.slice(0, half));
  await waitFor(set, closed.signal);
  // Unlike `before`, the endpoint may have run by now: its changes stay, though the caller never
  // hears of them.
  if (set?.drop === 'after') return cut();
  // A caller who left during the wait is noted like a cut, with 0.
  entry.status = closed.signal.aborted ? 0 : result.status;
  if (closed.signal.aborted) return;
  if (!half) response.writeHead(result.status, reply.headers);
  response.end(reply.bytes.slice(half));
}

/**
 * Returns a fault instead of throwing it. When only the decryption fails, the body as it was read
 * is kept for the log; when reading fails, it is an empty record.
 */
async function bodyOf(request: IncomingMessage): Promise<{ body: Fields; sealed: boolean; fault?: unknown }> {
  let body: Fields = {};
  try {
    body = await readBody(request);
    return { body: decrypted(body), sealed: body.is_encrypted === true };
  } catch (fault) {
    return { body, sealed: false, fault };
  }
}

/** The normal answer, or what was set in its place. A set failure means that nothing is carried out. */
async function changed(set: SetAnswer | undefined, normal: () => unknown): Promise<Answer> {
  // `text` goes out exactly as given, even if it is no valid JSON, and wins over `body` and
  // `merge`.
  if (set?.text !== undefined) return new Answer(set.status ?? 200, set.text, { ...JSON_TYPE, ...set.headers });
  const isFailure = (set?.status ?? 200) >= 300;
  // A bare status of 404 is enough to skip the endpoint, and yields an empty message as its body.
  if (set && (set.body !== undefined || isFailure))
    return new Answer(
      set.status ?? 200,
      typeof set.body === 'string' ? JSON.stringify(set.body) : (set.body ?? { message: '' }),
      { ...JSON_TYPE, ...set.headers },
    );
  const result = await answerOf(normal);
  // A request that failed by itself keeps its own answer; merging into an error would hide it.
  if (!set || result.status >= 300) return result;
  const body = set.merge === undefined ? result.body : merge(result.body, set.merge);
  return new Answer(set.status ?? result.status, body, { ...result.headers, ...set.headers });
}

export async function answerOf(run: () => unknown): Promise<Answer> {
  try {
    const result = await run();
    return result instanceof Answer ? result : new Answer(200, result);
  } catch (error) {
    // A Refusal is an expected outcome and tells its message; anything else is printed here and
    // reaches the caller as a bare 500.
    if (error instanceof Refusal) return new Answer(error.status, { message: error.message });
    console.error(error);
    return new Answer(500, { message: '' });
  }
}

async function waitFor(set: (SetAnswer & { gone: Promise<void> }) | undefined, closed: AbortSignal) {
  // `hold` and `halfway` last until the set answer is removed or the caller leaves. A number is a
  // time in milliseconds; leaving makes sleep reject, which is swallowed because the caller checks
  // the signal itself.
  if (typeof set?.delay === 'string')
    await Promise.race([set.gone, new Promise((done) => closed.addEventListener('abort', done, { once: true }))]);
  else if (set?.delay) await sleep(set.delay, undefined, { signal: closed }).catch(() => {});
}

export function addressOf(request: IncomingMessage) {
  const url = request.url ?? '/';
  const cut = url.indexOf('?');
  const query: Query = {};
  for (const [key, value] of new URLSearchParams(cut < 0 ? '' : url.slice(cut))) {
    const held = query[key];
    // "a=1&a=2&a=3" grows from "1" to a list of two and then three; flat keeps that list from
    // nesting.
    query[key] = held === undefined ? value : [held, value].flat();
  }
  // HEAD finds the GET endpoints; Node leaves the body out of the response by itself.
  const method = request.method === 'HEAD' ? 'GET' : (request.method ?? 'GET');
  return { method, path: cut < 0 ? url : url.slice(0, cut), query };
}

const JSON_TYPE = { 'content-type': 'application/json; charset=utf-8' };

function written({ status, body, headers }: Answer, host = '') {
  if (status === 204) return { headers, bytes: '' };
  const isData = typeof body !== 'string' && !(body instanceof Uint8Array);
  // Origins are replaced before the length is taken, since another host changes it. Length is
  // counted in bytes, not characters. Strings and byte arrays go out untouched.
  const bytes = Buffer.from(isData ? withOrigins(JSON.stringify(body ?? {}), host) : body);
  const own = { 'cache-control': 'no-store', 'content-length': String(bytes.length) };
  // Later spreads win, so an answer's own headers replace the defaults.
  return { headers: { ...own, ...(isData && JSON_TYPE), ...headers }, bytes };
}

export function send(response: ServerResponse, answer: Answer, host?: string) {
  const { headers, bytes } = written(answer, host);
  response.writeHead(answer.status, headers).end(bytes);
}

function suspects(memory: Memory, request: IncomingMessage, body: Fields, known: boolean) {
  const token = request.headers['access-token'] ?? body.refresh_token;
  // Ownership outlives the session, so a request with an ended token is still compared with the
  // right family.
  const owner = memory.sessions.ownerOf(token);
  const family = owner ? childrenOf(memory.data, owner) : [];
  const children = owner && family.flatMap((child) => String(child.intel_enrollment_id) || []);
  const found = suspectsIn(request.url ?? '', request.headers, children || undefined);
  found.push(...wrongNumbersIn(body));
  const { path, query } = addressOf(request);
  const named = childrenNamed(memory.data, family, path, query, body);
  if (named.length > 1) found.push(`speaks of ${named.join(' and ')}`);
  // The header is expected only when the request names a child and the whole family has enrollment
  // ids.
  const isOneActive = named.length > 0 && family.every((child) => child.intel_enrollment_id);
  if (isOneActive && !request.headers['current-student-id']) found.push('current-student-id is missing');
  return known ? found : [...found, 'no such path'];
}

/** Whoever isn't signed in, or names somebody else's child, ends here. */
function callOf(
  memory: Memory,
  { endpoint, params }: { endpoint: Endpoint; params: Params },
  request: Pick<Call, 'method' | 'path' | 'query' | 'headers' | 'body' | 'sealed' | 'closed'>,
): Call {
  const { data, sessions } = memory;
  // `parent` is undefined for a missing or ended token, which only open endpoints accept.
  const parent = data.parents[sessions.parentOf(request.headers['access-token']) ?? ''];
  if (!endpoint.open && !parent) throw new Refusal(401, 'Invalid token');
  const own = parent ? childrenOf(data, parent.id) : [];
  // {enr} is compared with the enrollment id, otherwise {st} with the child's own id; as text,
  // because path params are strings. Without either, no child matches.
  const child = own.find((one) => String(params.enr ? one.intel_enrollment_id : one.id) === (params.enr ?? params.st));
  const isStranger = (params.par && params.par !== parent?.id) || ((params.st || params.enr) && !child);
  if (!endpoint.open && isStranger) throw new Refusal(403, 'Not allowed');
  // The casts hide that an open endpoint can get neither parent nor child; a closed one has its
  // parent, and a child only if its path names one.
  return { ...request, params, data, memory, now: memory.clock.now(), parent: parent as Parent, child: child as Child };
}
