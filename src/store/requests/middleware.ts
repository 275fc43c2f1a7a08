import type { Action, Middleware } from 'redux';
import { FLUSH_ACTIONS } from './errors';
import type { Answer } from './send';

/** One signed-in (or signed-out) stretch of the app. What belongs to an earlier one is recognised by its session. */
export type Session = {
  renewal?: Promise<Answer>;
  /** How many times each record was asked for, and which of these reads has brought what is known. */
  turns?: Map<string, { asked: number; answered: number }>;
  /** Writes whose last try was never answered. */
  lost?: Set<string>;
  /** Writes on their way for which reads wait, by their names. */
  awaited?: Map<string, Promise<unknown>>;
};

/** What function actions share beside the state. */
export type Context = { session: Session };

export type Dispatch<State> = {
  <A extends Action>(action: A): A;
  <R>(run: (dispatch: Dispatch<State>, getState: () => State, context: Context) => R): R;
};

/** Lets an action be a function, and begins a new session when one has ended. */
export const requestMiddleware =
  <State>(): Middleware<Dispatch<State>, State> =>
  ({ dispatch, getState }) => {
    const context: Context = { session: {} };
    return (next) => (action) => {
      if (typeof action === 'function') return action(dispatch, getState, context);
      if (FLUSH_ACTIONS.includes((action as Action<string>).type)) context.session = {};
      return next(action);
    };
  };
