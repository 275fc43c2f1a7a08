import { type Shape, UNFIT } from '../../utils/accept';
import { errors } from './errors';
import type { Context, Dispatch } from './middleware';
import { failed, type ResourceRecord, succeeded } from './records';
import type { Entry } from './reducer';
import { type Answer, failure, isFailure, type Letter } from './send';
import { type Settings, sendInSession } from './session';
import { takeTurn } from './turns';

type Reply = Answer | 'refused';
/** Asks the service by `post`, or knows the answer without it, or knows better than it. */
export type Ask = (post: () => Promise<Reply>) => Promise<Reply>;

/** Dispatch it to send the request. Resolves with the finished record, or with nothing when the session was over. */
export type Request<T, State = never> = (
  dispatch: Dispatch<State>,
  getState: () => State,
  context: Context,
  ask?: Ask,
) => Promise<ResourceRecord<T> | undefined>;

/** Hears the finished record directly before the store does; never when the session ended with or before the answer. */
export type OnOutcome<T> = (record: ResourceRecord<T>) => void;

export type Options = {
  /** Beside the common ones. */
  headers?: Record<string, string>;
  /** The body is a form with files. */
  multipart?: boolean;
  /** Asks to end the session: a session that is refused has ended too. */
  signsOut?: boolean;
};

export type Job<T> = {
  method: Letter['method'];
  url: () => string;
  entry: Entry;
  types: { pending: string; success: string; failure: string };
  /** An answer that doesn't fit is a failure. */
  accepts: Shape<T>;
  body?: object;
  options?: Options;
  onOutcome?: OnOutcome<T>;
};

function addressOf(url: () => string) {
  try {
    return url();
  } catch {
    return null;
  }
}

function judged<T>(reply: Reply, accepts: Shape<T>, { signsOut }: Options) {
  if (reply === 'refused') return signsOut ? { value: undefined, code: 401 } : reply;
  if (isFailure(reply)) return reply;
  const value = accepts(reply.value, reply.code);
  return value === UNFIT ? failure(reply.code) : { ...reply, value };
}

/** One request from its first action to its last. */
export const request =
  <T, State>(
    settings: Settings<State>,
    { method, url, entry, types, accepts, body, options = {}, onOutcome }: Job<T>,
  ) =>
  async (
    ...[dispatch, getState, context, ask = (post) => post()]: Parameters<Request<T, State>>
  ): ReturnType<Request<T, State>> => {
    dispatch({ type: types.pending, meta: entry });

    const { session } = context;
    const turn = method === 'GET' ? takeTurn(session, types.pending, entry) : undefined;
    const address = addressOf(url);
    const letter = { method, body, headers: options.headers ?? {}, multipart: options.multipart };
    const store = { dispatch, getState, context };
    const answer = address ? await ask(() => sendInSession(settings, store, address, letter)) : failure(-1);
    const reply = judged(answer, accepts, options);

    // It was asked for somebody who has signed out since, or has given up signing in.
    if (context.session !== session) return undefined;

    if (reply === 'refused') {
      dispatch({ type: types.failure, payload: failure(401), meta: entry });
      dispatch({ type: errors[401] });
      return undefined;
    }

    const record = isFailure(reply) ? failed<T>(undefined, reply) : succeeded<T>(undefined, reply);
    if (turn?.isOvertaken(isFailure(reply))) return record;
    onOutcome?.(record);
    const type = isFailure(reply) ? types.failure : types.success;
    dispatch({ type, payload: reply, meta: entry, ...(turn?.isLast() === false && { isEarlier: true }) });
    if (address && reply.code === -1) dispatch({ type: errors[0] });
    return record;
  };
