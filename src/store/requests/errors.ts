import type { ResourceState } from './records';

/** Actions that belong to no resource: a request got no answer; the service refuses the session, and renewing it failed. */
export const errors = { 0: 'REQUEST_UNANSWERED', 401: 'SESSION_REFUSED' } as const;

/** Sent after each renewal of the session, with the body of a login answer. */
export const REFREST_TOKEN_ACTION = 'REFRESH_TOKEN_DATA';

export const defaults: { defaultState: ResourceState } = { defaultState: { items: [], lists: [], writes: [] } };
