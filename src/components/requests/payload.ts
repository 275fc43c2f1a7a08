import { type ToldLater, trackLater } from '../../analytics';
import type { Id } from '../../constants/records';
import { uuid1 } from '../../device/random';
import type { AppDispatch } from '../../store/createStore';
import type { OnOutcome } from '../../store/requests';
import { failed } from '../../store/requests/records';
import { failure } from '../../store/requests/send';
import type { AnswerOf, Patch, Post } from '../../store/requests/writes';

/** Required where the address can't do without. */
type WithMeta<Meta> = undefined extends Meta ? { meta?: Meta } : { meta: Meta };

type Payload<Action extends Post | Patch, Body, Meta> = WithMeta<Meta> & {
  action: Action;
  /** A function makes what takes a moment: a form with files, or what only the service can read. */
  body: Body | (() => Promise<Body>);
  /** For what follows from the answer, also when nobody waits for it here any more. */
  onOutcome?: OnOutcome<AnswerOf<Action>>;
  /** What analytics hears once it is done, whoever waits for it. */
  tells?: ToldLater<AnswerOf<Action>>;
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

/** A body that can't be made is a failure like any other. */
export async function sendPayload<T>(dispatch: AppDispatch, payload: { action: Post | Patch }, heard: OnOutcome<T>) {
  // Which of the two it is doesn't show in the types of any action.
  const { id, action, body, meta, onOutcome, tells } = payload as PatchPayload<Patch>;
  const tell = tells && trackLater(tells);
  const hear: OnOutcome<T> = (record) => {
    onOutcome?.(record);
    heard(record);
  };
  try {
    const made = typeof body === 'function' ? await body() : body;
    const rest = [made, meta, hear] as const;
    const request = 'id' in payload ? action(uuid1(), id, ...rest) : (action as unknown as Post)(uuid1(), ...rest);
    // By then the store knows, and with it analytics, who has signed in.
    dispatch(request).then((record) => record?.isProcessed && tell?.(record.data));
  } catch {
    hear(failed(undefined, failure(0)));
  }
}
