/*
 * Answers requests under /__control, through which a caller reads and changes the running
 * service's memory. The handlers share the one memory object given to makeControl, the same kind
 * that the normal endpoints work on. A request passes through addressOf, find and readBody to its
 * handler, and send writes the result. This path adds no log entry itself and takes no set answer,
 * so it still responds when every other path is set to fail.
 */
import type { IncomingMessage, ServerResponse } from 'node:http';
import { demoTeachers } from '../families/demoTeachers.ts';
import type { Data } from '../families/index.ts';
import { fillChat } from '../messaging/fill.ts';
import { SESSION } from '../thinnest.ts';
import { file, Refusal } from './answers.ts';
import { readBody } from './body.ts';
import { type Call, type Endpoint, outside, type Table } from './endpoint.ts';
import { makeMemory } from './memory.ts';
import { merge } from './merge.ts';
import { loginResponse } from './records.ts';
import { publicKey } from './secrets.ts';
import { addressOf, answerOf, find, send } from './server.ts';
import type { SetAnswer } from './setAnswers.ts';
import { thinned } from './thin.ts';

type When = string | number;
/**
 * null passes, since new Date(null) is the epoch; the callers then treat it like a missing time
 * through `??`.
 */
const isTime = (now: unknown) => !Number.isNaN(new Date(now as When).getTime());
const timeIn = ({ now }: { now?: When }) => {
  if (now !== undefined && !isTime(now)) throw new Refusal(400, `"${now}" is no time`);
  return now;
};

/** How tests and curious people set answers, read the log and change what the service knows. */
const table = (endpoints: Endpoint[], start: When | Date | undefined): Table => ({
  'POST /reset': ({ memory, body }: Call<{ now?: When }>) => {
    // Made first, so that an unreadable time is refused before anything has changed. Requests
    // still held by old set answers are let go next, because the new memory no longer knows them.
    // Object.assign then fills the same object, which other code keeps a reference to.
    const fresh = makeMemory(timeIn(body) ?? start);
    memory.answers.remove();
    Object.assign(memory, fresh);
  },
  'POST /answers': ({ memory, body }: Call<SetAnswer>) => ({ id: memory.answers.add(body) }),
  'DELETE /answers': ({ memory }) => memory.answers.remove(),
  'DELETE /answers/{id}': ({ memory, params }) => memory.answers.remove(Number(params.id)),
  'GET /requests': ({ memory, query }) => memory.log.after(Number(query.after ?? 0)),
  'GET /state': ({ memory }) => memory.data,
  'PATCH /state': ({ memory, body }) => {
    // merge returns a new record instead of changing the old one, so the result has to be put
    // back; a reference to the former data goes stale.
    memory.data = merge(memory.data, body) as Data;
    return memory.data;
  },
  // With `thin` this session gets the least that the service may answer.
  'POST /session': ({ memory, body }: Call<{ login?: string; thin?: boolean; expire?: 'access' | 'both' }>) => {
    // `expire` wins over `login`: with both in the body, nobody is signed in.
    if (body.expire === 'access' || body.expire === 'both') return memory.sessions.expire(body.expire);
    if (!body.login || !memory.data.parents[body.login])
      throw new Refusal(400, 'Nobody to sign in: "login" or "expire"');
    // start remembers `thin` with the session, so later answers to its tokens are thinned too; the
    // line below thins only this first one.
    const answer = loginResponse(memory, memory.sessions.start(body.login, body.thin));
    return body.thin ? thinned(answer, SESSION) : answer;
  },
  'POST /clock': ({ memory, body }: Call<{ now: When }>) => {
    memory.clock.set(timeIn(body) ?? Date.now());
  },
  // Gives a booked free class its teacher, as the service does some time after the booking.
  'POST /demo-teacher': ({ memory, body }: Call<{ child: string; teacher?: keyof typeof demoTeachers }>) => {
    const child = memory.data.students[body.child];
    // Only the first product gets the teacher; an unknown child and a child without products are
    // refused alike.
    const math = child?.products?.[0];
    if (!math) throw new Refusal(400, 'No such child');
    math.teacher_profile = demoTeachers[body.teacher ?? 'Priya'];
  },
  'POST /chat': fillChat,
  'GET /public-key': () => file('text/plain', publicKey, { 'cache-control': 'no-store' }),
  'GET /paths': () => endpoints.map(({ name }) => name),
  'GET /pictures': async () => (await import('../static/gallery.ts')).gallery(),
});

export function makeControl(memory: Call['memory'], endpoints: Endpoint[], start: When | Date | undefined) {
  // "POST /reset" becomes "POST /__control/reset": replace touches only the first space, the one
  // between method and path.
  const rows = outside(
    Object.fromEntries(
      Object.entries(table(endpoints, start)).map(([name, run]) => [name.replace(' ', ' /__control'), run]),
    ),
  );
  return async (request: IncomingMessage, response: ServerResponse) => {
    const asked = addressOf(request);
    // Lookup and reading happen inside answerOf, so that an unknown path or a bad body becomes an
    // answer and not a rejected promise.
    const result = await answerOf(async () => {
      const found = find(rows, asked.method, asked.path);
      if (!found) throw new Refusal(404, `The control interface has no ${asked.method} ${asked.path}`);
      const body = await readBody(request);
      // The cast hides that parent, child, data, now and closed are not filled in; handlers here
      // may use only the address, params, body and memory.
      return found.endpoint.run({ ...asked, params: found.params, body, memory } as Call);
    });
    send(response, result, request.headers.host);
  };
}
