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

type Payload<Action extends Post | Patch, Body, Meta> = {
  /** Of the resource that `action` belongs to. */
  key: ResourceKey;
  action: Action;
  body: Body;
  /** What the address needs beside the body. */
  meta?: Meta;
  /** For what follows from the answer, also when nobody waits for it here any more: records that are out of date, events. */
  onOutcome?: OnOutcome<AnswerOf<Action>>;
};

export type PostPayload<Action extends Post> = Payload<Action, Parameters<Action>[1], Parameters<Action>[2]>;
export type PatchPayload<Action extends Patch> = Payload<Action, Parameters<Action>[2], Parameters<Action>[3]> & {
  id: Id;
};

/** What a screen keeps while a request runs: `useState<RequestPayload<typeof otp.post>>()`. A change has an `id`, too. */
export type RequestPayload<Action extends Post | Patch = Post> = 2 extends Parameters<Action>['length']
  ? PostPayload<Extract<Action, Post>>
  : PatchPayload<Extract<Action, Patch>>;

export type AnswerOf<Action extends Post | Patch> =
  ReturnType<Action> extends Request<infer T, SignedInState> ? T : never;
