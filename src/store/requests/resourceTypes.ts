/*
 * Derives from the creators in each resource module what its records hold and what its reads take,
 * so that the type of a slice follows its module.
 */
import type { resources } from '../resources';
import type { ResourceState } from './reducer';
import type { Request } from './request';

type Resources = typeof resources;

/** The key of a resource's slice. */
export type ResourceKey = keyof Resources;

/** What the creators of these names bring, in the module behind the key. */
type AnswerTo<Names extends string, Module> = {
  /**
   * A module without any of the names leaves no key here, and the lookup then gives never, which
   * the key types below test for.
   */
  [Name in keyof Module & Names]: Module[Name] extends (...args: never[]) => Request<infer T> ? T : never;
}[keyof Module & Names];

export type ItemOf<Key extends ResourceKey> = AnswerTo<'get' | 'getTnC', Resources[Key]>;
export type ListOf<Key extends ResourceKey> = AnswerTo<'getAll', Resources[Key]>;
export type PostedOf<Key extends ResourceKey> = AnswerTo<'post', Resources[Key]>;
export type PatchedOf<Key extends ResourceKey> = AnswerTo<'patch' | 'patchMultipart', Resources[Key]>;

type ReaderOf<Module> = Module extends { get: infer Get } ? Get : Module extends { getTnC: infer Get } ? Get : never;
/**
 * Drops the id: `(id, query)` leaves `[query]`, of which `QueryOf` takes the first.
 */
type QueriesOf<Read> = Read extends (id: never, ...query: infer Rest) => unknown ? Rest : never;

/** What the item's address needs beside the id. */
export type QueryOf<Key extends ResourceKey> = QueriesOf<ReaderOf<Resources[Key]>>[0];
/**
 * Modules that bring no item turn into never, which vanishes from the union.
 */
export type ItemKey = { [Key in ResourceKey]: [ItemOf<Key>] extends [never] ? never : Key }[ResourceKey];
export type ListKey = { [Key in ResourceKey]: [ListOf<Key>] extends [never] ? never : Key }[ResourceKey];
export type ParamsOf<Key extends ListKey> = Parameters<Resources[Key]['getAll']>[0];

export type ResourceStates = { [Key in ResourceKey]: ResourceState<ItemOf<Key>, ListOf<Key>> };
