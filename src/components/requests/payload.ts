import type { Id } from '../../constants/records';
import type { OnOutcome } from '../../store/requests';
import type { AnswerOf, Patch, Post } from '../../store/requests/writes';

/** Required where the address can't do without. */
type WithMeta<Meta> = undefined extends Meta ? { meta?: Meta } : { meta: Meta };

type Payload<Action extends Post | Patch, Body, Meta> = WithMeta<Meta> & {
  action: Action;
  /** A function makes what takes a moment: a form with files, or what only the service can read. */
  body: Body | (() => Promise<Body>);
  /** For what follows from the answer, also when nobody waits for it here any more: records that are out of date, events. */
  onOutcome?: OnOutcome<AnswerOf<Action>>;
};

export type PostPayload<Action extends Post> = Payload<Action, Parameters<Action>[1], Parameters<Action>[2]>;
export type PatchPayload<Action extends Patch> = Payload<Action, Parameters<Action>[2], Parameters<Action>[3]> & {
  id: Id;
};

/** What is to be sent. A change has an `id`, too. */
export type RequestPayload<Action extends Post | Patch = Post> = Action extends Post | Patch
  ? 5 extends Parameters<Action>['length']
    ? PatchPayload<Extract<Action, Patch>>
    : PostPayload<Extract<Action, Post>>
  : never;

export const bodyOf = async <Body>(body: Body | (() => Promise<Body>)) =>
  typeof body === 'function' ? (body as () => Promise<Body>)() : body;
