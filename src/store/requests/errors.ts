import type { ResourceState } from './reducer';

/** Actions that belong to no resource: a request got no answer; the service refuses the session, and renewing it failed. */
export const errors = { 0: 'REQUEST_UNANSWERED', 401: 'SESSION_REFUSED' } as const;

/** Sent after each renewal of the session, with the body of a login answer. */
export const REFREST_TOKEN_ACTION = 'REFRESH_TOKEN_DATA';

/** What ends a session: nothing that was asked for in it may be shown or taken in afterwards. */
export const FLUSH_ACTIONS: readonly string[] = ['LOGOUT_POST_SUCCESS', errors[401]];

/** A resource's slice before anything was asked. */
export const defaults: { readonly defaultState: ResourceState<never, never> } = {
  defaultState: { items: [], lists: [], writes: [] },
};
