import type { Id } from '../../constants/records';
import type { Shape } from '../../utils/accept';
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

/** A query that the address can't do without has to be given. */
export type Given<Query> = Partial<Query> extends Query ? [query?: Query] : [query: Query];

/** So has what it needs beside the body of a write. */
type Rest<Meta, T> = undefined extends Meta
  ? [meta?: Meta, onOutcome?: OnOutcome<T>]
  : [meta: Meta, onOutcome?: OnOutcome<T>];

/** What the answer to a change of attributes doesn't name is as it was sent. */
const overSent =
  <T>(accepts: Shape<T>, { attributes }: { attributes?: object }): Shape<T> =>
  (answer, code) =>
    accepts(attributes ? { ...attributes, ...(typeof answer === 'object' && answer) } : answer, code);

/**
 * The makers of one service: each turns an address, a module's `ACTIONS` and what is accepted as an answer into a creator.
 * What the creator has to be given is what the address names: `api.getAll(({ studentId }: { studentId: Id }) => ...)`.
 */
export function actions<State>(settings: Settings<State>) {
  const sending = <T>(job: Job<T>): Request<T, State> => request<T, State>(settings, job);

  return {
    get<T, Query extends Params = Params>(
      url: (id: Id, query: Query) => string,
      ACTIONS: Types<'GET'>,
      accepts: Shape<T>,
      options?: Options,
    ) {
      const types = typesOf('GET', ACTIONS);
      return (id: Id, ...[query]: Given<Query>) =>
        sending<T>({
          method: 'GET',
          url: () => url(id, query ?? ({} as Query)),
          entry: itemEntry(id, query),
          types,
          accepts,
          options,
        });
    },

    getAll<T, Query extends Params = Params>(
      url: (params: Query) => string,
      ACTIONS: Types<'GET_ALL'>,
      accepts: Shape<T>,
      options?: Options,
    ) {
      const types = typesOf('GET_ALL', ACTIONS);
      return (params: Query) =>
        sending<T>({ method: 'GET', url: () => url(params), entry: listEntry(params), types, accepts, options });
    },

    post<T, Body extends object = object, Meta = undefined>(
      url: (body: Body, meta: Meta) => string,
      ACTIONS: Types<'POST'>,
      accepts: Shape<T>,
      options?: Options,
    ) {
      const types = typesOf('POST', ACTIONS);
      const create = (requestId: string, body: Body, ...[meta, onOutcome]: Rest<Meta, T>) =>
        sending<T>({
          method: 'POST',
          url: () => url(body, meta as Meta),
          entry: writeEntryOf(requestId, body),
          types,
          accepts,
          body,
          options,
          onOutcome,
        });
      return Object.assign(create, { type: types.pending });
    },

    patch<T, Body extends object = object, Meta = undefined>(
      url: (id: Id, body: Body, meta: Meta) => string,
      ACTIONS: Types<'PATCH'>,
      accepts: Shape<T>,
      options?: Options,
    ) {
      const types = typesOf('PATCH', ACTIONS);
      const create = (requestId: string, id: Id, body: Body, ...[meta, onOutcome]: Rest<Meta, T>) =>
        sending<T>({
          method: 'PATCH',
          url: () => url(id, body, meta as Meta),
          entry: writeEntryOf(requestId, body),
          types,
          accepts: overSent(accepts, body),
          body,
          options,
          onOutcome,
        });
      return Object.assign(create, { type: types.pending });
    },
  };
}
