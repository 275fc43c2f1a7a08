import type { Id } from '../../constants/records';
import type { Params } from './address';
import { errors } from './errors';
import type { Context, Dispatch } from './middleware';
import { failed, type ResourceRecord, succeeded } from './records';
import { type Entry, itemEntry, listEntry, writeEntryOf } from './reducer';
import { type Answer, failure, isFailure, type Letter } from './send';
import { isSignedIn, type Settings, sendInSession } from './session';

/** Dispatch it to send the request. Resolves with the finished record, or with nothing when the session was over. */
export type Request<T, State = never> = (
  dispatch: Dispatch<State>,
  getState: () => State,
  context: Context,
) => Promise<ResourceRecord<T> | undefined>;

/** Hears the finished record directly before the store does; never when the session ended with or before the answer. */
export type OnOutcome<T> = (record: ResourceRecord<T>) => void;

type Types<Verb extends string> = Readonly<Record<Verb | `${Verb}_SUCCESS` | `${Verb}_FAILURE`, string>>;
export type Options = {
  /** Beside the common ones. */
  headers?: Record<string, string>;
  /** The body is a form with files. */
  multipart?: boolean;
  /** Asks to end the session: a session that is refused has ended too. */
  signsOut?: boolean;
};

type Job<T> = {
  method: Letter['method'];
  url: () => string;
  entry: Entry;
  types: readonly [pending: string, success: string, failure: string];
  body?: object;
  options?: Options;
  onOutcome?: OnOutcome<T>;
};

function typesOf<Verb extends string>(verb: Verb, types: Types<Verb>) {
  return [types[verb], types[`${verb}_SUCCESS`], types[`${verb}_FAILURE`]] as const;
}

function addressOf(url: () => string) {
  try {
    return url();
  } catch {
    return null;
  }
}

/** The makers of one service: each turns an address and a verb's action types into a creator. */
export function actions<State>(settings: Settings<State>) {
  const request =
    <T>({ method, url, entry, types, body, options = {}, onOutcome }: Job<T>): Request<T, State> =>
    async (dispatch, getState, context) => {
      const [pendingType, successType, failureType] = types;
      dispatch({ type: pendingType, meta: entry });

      const address = addressOf(url);
      const letter = { method, body, headers: options.headers ?? {}, multipart: options.multipart };
      const { session } = context;
      const signedIn = isSignedIn(settings, getState());
      let reply: Answer | 'refused' = failure(-1);
      if (address) reply = await sendInSession(settings, { dispatch, getState, context }, address, letter);
      // It belongs to somebody who has signed out since.
      if (signedIn && context.session !== session) return undefined;
      if (reply === 'refused' && options.signsOut) reply = { value: undefined, code: 401 };
      if (reply === 'refused') {
        dispatch({ type: failureType, payload: failure(401), meta: entry });
        dispatch({ type: errors[401] });
        return undefined;
      }

      const record = isFailure(reply) ? failed<T>(undefined, reply) : succeeded<T>(undefined, reply);
      onOutcome?.(record);
      dispatch({ type: isFailure(reply) ? failureType : successType, payload: reply, meta: entry });
      if (address && reply.code === -1) dispatch({ type: errors[0] });
      return record;
    };

  return {
    get<T, Query extends Params = Params>(
      url: (id: Id, query: Query) => string,
      types: Types<'GET'>,
      options?: Options,
    ) {
      return (id: Id, query?: Query) =>
        request<T>({
          method: 'GET',
          url: () => url(id, query ?? ({} as Query)),
          entry: itemEntry(id, query),
          types: typesOf('GET', types),
          options,
        });
    },

    getAll<T, Query extends Params = Params>(
      url: (params: Query) => string,
      types: Types<'GET_ALL'>,
      options?: Options,
    ) {
      return (params: Query) =>
        request<T>({
          method: 'GET',
          url: () => url(params),
          entry: listEntry(params),
          types: typesOf('GET_ALL', types),
          options,
        });
    },

    post<T, Body extends object = object, Meta = undefined>(
      url: (body: Body, meta: Meta) => string,
      types: Types<'POST'>,
      options?: Options,
    ) {
      return (requestId: string, body: Body, meta?: Meta, onOutcome?: OnOutcome<T>) =>
        request<T>({
          method: 'POST',
          url: () => url(body, meta as Meta),
          entry: writeEntryOf(requestId),
          types: typesOf('POST', types),
          body,
          options,
          onOutcome,
        });
    },

    patch<T, Body extends object = object, Meta = undefined>(
      url: (id: Id, body: Body, meta: Meta) => string,
      types: Types<'PATCH'>,
      options?: Options,
    ) {
      return (requestId: string, id: Id, body: Body, meta?: Meta, onOutcome?: OnOutcome<T>) =>
        request<T>({
          method: 'PATCH',
          url: () => url(id, body, meta as Meta),
          entry: writeEntryOf(requestId),
          types: typesOf('PATCH', types),
          body,
          options,
          onOutcome,
        });
    },
  };
}
