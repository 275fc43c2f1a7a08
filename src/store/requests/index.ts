export type { Params } from './address';
export { api, main, trel, trelV1, trelV22 } from './api';
export { defaults, errors, REFREST_TOKEN_ACTION } from './errors';
export { useRRRGet, useRRRGetAll, useRRRPatch, useRRRPost } from './hooks';
export type { ResourceRecord } from './records';
export type { OnOutcome } from './request';
export type { ResourceKey } from './resourceTypes';
export { store, utils } from './selectors';
export { share } from './share';
