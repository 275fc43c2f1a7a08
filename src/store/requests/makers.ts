import type { Id } from '../../constants/records';
import type { Params } from './address';
import { itemEntry, listEntry, writeEntryOf } from './reducer';
import { type Job, type OnOutcome, type Options, type Request, request } from './request';
import type { Settings } from './session';

type Verb = 'GET' | 'GET_ALL' | 'POST' | 'PATCH';
type Types<V extends Verb> = Readonly<Record<V | `${V}_SUCCESS` | `${V}_FAILURE`, string>>;

const typesOf = <V extends Verb>(verb: V, types: Types<V>) => ({
  pending: types[verb],
  success: types[`${verb}_SUCCESS`],
  failure: types[`${verb}_FAILURE`],
});

/**
 * The makers of one service: each turns an address and a module's `ACTIONS` into a creator. Name the answer's type, then
 * what the creator is given: `api.getAll<Card[], { studentId: Id }>(...)`.
 */
export function actions<State>(settings: Settings<State>) {
  const sending = <T>(job: Job<T>): Request<T, State> => request<T, State>(settings, job);

  return {
    get<T, Query extends Params = Params>(
      url: (id: Id, query: Query) => string,
      ACTIONS: Types<'GET'>,
      options?: Options,
    ) {
      const types = typesOf('GET', ACTIONS);
      return (id: Id, query?: Query) =>
        sending<T>({
          method: 'GET',
          url: () => url(id, query ?? ({} as Query)),
          entry: itemEntry(id, query),
          types,
          options,
        });
    },

    getAll<T, Query extends Params = Params>(
      url: (params: Query) => string,
      ACTIONS: Types<'GET_ALL'>,
      options?: Options,
    ) {
      const types = typesOf('GET_ALL', ACTIONS);
      return (params: Query) =>
        sending<T>({ method: 'GET', url: () => url(params), entry: listEntry(params), types, options });
    },

    post<T, Body extends object = object, Meta = undefined>(
      url: (body: Body, meta: Meta) => string,
      ACTIONS: Types<'POST'>,
      options?: Options,
    ) {
      const types = typesOf('POST', ACTIONS);
      return (requestId: string, body: Body, meta?: Meta, onOutcome?: OnOutcome<T>) =>
        sending<T>({
          method: 'POST',
          url: () => url(body, meta as Meta),
          entry: writeEntryOf(requestId),
          types,
          body,
          options,
          onOutcome,
        });
    },

    patch<T, Body extends object = object, Meta = undefined>(
      url: (id: Id, body: Body, meta: Meta) => string,
      ACTIONS: Types<'PATCH'>,
      options?: Options,
    ) {
      const types = typesOf('PATCH', ACTIONS);
      return (requestId: string, id: Id, body: Body, meta?: Meta, onOutcome?: OnOutcome<T>) =>
        sending<T>({
          method: 'PATCH',
          url: () => url(id, body, meta as Meta),
          entry: writeEntryOf(requestId),
          types,
          body,
          options,
          onOutcome,
        });
    },
  };
}
