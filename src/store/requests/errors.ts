import type { ResourceState } from './reducer';

/** Actions that belong to no resource: a request got no answer; the service refuses the session, and renewing it failed. */
export const errors = { 0: 'REQUEST_UNANSWERED', 401: 'SESSION_REFUSED' } as const;

/** Sent after each renewal of the session, with the body of a login answer. */
export const REFREST_TOKEN_ACTION = 'REFRESH_TOKEN_DATA';

const SIGN_IN_STARTED = 'SIGN_IN_STARTED';

/** Somebody asks to be signed in. Who did so before has given up: an answer to that would put another family here. */
export const signInStarted = () => ({ type: SIGN_IN_STARTED });

/** What ends a session: nothing that was asked for in it may be shown or taken in afterwards. */
export const FLUSH_ACTIONS: readonly string[] = ['LOGOUT_POST_SUCCESS', errors[401], SIGN_IN_STARTED];

/** A resource's slice before anything was asked. */
export const defaults: { readonly defaultState: ResourceState<never, never> } = {
  defaultState: { items: [], lists: [], writes: [] },
};
