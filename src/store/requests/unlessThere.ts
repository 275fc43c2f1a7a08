import type { SignedInState } from './api';
import { errors } from './errors';
import type { Dispatch } from './middleware';
import type { Request } from './request';
import { failure, isRefusal } from './send';
import { type AnswerOf, around, type Patch, type Post } from './writes';

/**
 * Sends, unless what it asks for is there already. After an answer was lost nobody knows what became of its request, and the
 * next try would book or pay twice: that one looks first. `found` gives the answer that was lost. `looksAlways` is for what
 * may have been tried before a restart.
 */
export const unlessThere = <Action extends Post | Patch, Seen>(
  send: Action,
  look: Request<Seen, SignedInState>,
  found: (seen: Seen) => AnswerOf<Action> | undefined,
  looksAlways = false,
): Action =>
  around(send, (request) => async (dispatch, getState, context) => {
    const { session } = context;
    session.lost ??= new Set();
    const { lost } = session;
    let isSent = true;

    const lookFirst = async () => {
      // Whether the session has ended, the request itself will say.
      const quietly = ((action: { type?: string }) =>
        action.type === errors[401] ? action : dispatch(action as never)) as Dispatch<SignedInState>;
      const record = await look(quietly, getState, context);
      if (context.session !== session) return failure(-1);
      const { data, isProcessed, __CODE__: code = 401, error } = record ?? {};
      const value = isProcessed ? found(data as Seen) : undefined;
      // Who isn't told of a thing may have it made all the same.
      isSent = isProcessed || (isRefusal(code) && code !== 429);
      if (!isSent) return failure(code, error?.message);
      return value === undefined ? undefined : { value, code: 200 };
    };
    const looks = looksAlways || lost.has(send.type);
    const record = await request(dispatch, getState, context, async (post) => (looks && (await lookFirst())) || post());
    if (!isSent || !record) return record;
    if (record.isProcessed || isRefusal(record.__CODE__)) lost.delete(send.type);
    else lost.add(send.type);
    return record;
  });
