import type { Id } from '../../constants/records';
import type { SignedInState } from './api';
import type { OnOutcome, Request } from './request';

// biome-ignore lint/suspicious/noExplicitAny: the bodies, answers and extra values of all creators
type Any = any;

/** `type` is the action that its request begins with: it tells whose record that is. */
type Creator<Args extends Any[]> = ((...args: Args) => Request<Any, SignedInState>) & { readonly type: string };
export type Post = Creator<[requestId: string, body: Any, meta?: Any, onOutcome?: OnOutcome<Any>]>;
export type Patch = Creator<[requestId: string, id: Id, body: Any, meta?: Any, onOutcome?: OnOutcome<Any>]>;

export type AnswerOf<Action extends Post | Patch> =
  ReturnType<Action> extends Request<infer T, SignedInState> ? T : never;

/** The same write, with something before or after its request. */
export const around = <Action extends Post | Patch>(
  write: Action,
  change: (request: Request<AnswerOf<Action>, SignedInState>) => Request<AnswerOf<Action>, SignedInState>,
): Action => {
  const create = (...sent: Parameters<Action>) => change((write as (...all: Any[]) => Any)(...sent));
  return Object.assign(create, { type: write.type }) as Action;
};
