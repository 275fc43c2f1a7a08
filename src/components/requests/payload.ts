import type { Id } from '../../constants/records';
import type { OnOutcome, ResourceKey } from '../../store/requests';
import type { SignedInState } from '../../store/requests/api';
import type { Request } from '../../store/requests/request';

// biome-ignore lint/suspicious/noExplicitAny: the bodies, answers and extra values of all creators
type Any = any;
export type Post = (
  requestId: string,
  body: Any,
  meta?: Any,
  onOutcome?: OnOutcome<Any>,
) => Request<Any, SignedInState>;
export type Patch = (
  requestId: string,
  id: Id,
  body: Any,
  meta?: Any,
  onOutcome?: OnOutcome<Any>,
) => Request<Any, SignedInState>;

/** What a screen keeps while a request runs: `useState<PostPayload<typeof otp.post>>()`. */
export type PostPayload<Action extends Post = Post> = {
  /** Of the resource that `action` belongs to. */
  key: ResourceKey;
  action: Action;
  body: Parameters<Action>[1];
  /** What the address needs beside the body. */
  meta?: Parameters<Action>[2];
};

export type PatchPayload<Action extends Patch = Patch> = {
  key: ResourceKey;
  action: Action;
  id: Id;
  body: Parameters<Action>[2];
  meta?: Parameters<Action>[3];
};

export type AnswerOf<Action extends Post | Patch> =
  ReturnType<Action> extends Request<infer T, SignedInState> ? T : never;
