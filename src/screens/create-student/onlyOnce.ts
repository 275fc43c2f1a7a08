import type { Id, StudentRecord } from '../../constants/records';
import type { OnOutcome } from '../../store/requests';
import type { SignedInState } from '../../store/requests/api';
import { succeeded } from '../../store/requests/records';
import type { Request } from '../../store/requests/request';
import { invalidateList, look } from '../../store/resources/students';
import { findByName } from './bodies';

type Post<Body, T> = (
  requestId: string,
  body: Body,
  meta?: undefined,
  onOutcome?: OnOutcome<T>,
) => Request<T, SignedInState>;

type Options<T> = {
  /** The action that the creator's success is known by. */
  success: string;
  parentId: Id;
  name: string;
  /** What the service would have answered. */
  answer: (child: StudentRecord, family: StudentRecord[]) => T;
};

/** Before its first child the service may not know a family, and refuse to tell of it. */
const isUnknown = (code = 0) => code >= 400 && code < 500 && code !== 429;

/**
 * Sends a new child unless the family has got it. The answer to an earlier try may have been lost, also before the app was
 * started anew, and nobody can remove a child who was made twice.
 */
export const onlyOnce =
  <Body, T>(post: Post<Body, T>, { success, parentId, name, answer }: Options<T>): Post<Body, T> =>
  (requestId, body, meta, onOutcome) =>
  async (dispatch, getState, context) => {
    // The family's lists are out of date, also when nobody waits for the answer any more.
    const tell: OnOutcome<T> = (record) => {
      onOutcome?.(record);
      dispatch(invalidateList());
    };
    const family = await look({ parent_id: parentId, with_products: true })(dispatch, getState, context);
    if (!family) return undefined;
    if (!family.data && !isUnknown(family.__CODE__)) {
      tell({ ...family, data: undefined });
      return undefined;
    }
    const children = family.data ?? [];
    const child = findByName(children, name);
    if (!child) return post(requestId, body, meta, tell)(dispatch, getState, context);

    const payload = { value: answer(child, children), code: 200 };
    const record = succeeded<T>(undefined, payload);
    tell(record);
    dispatch({ type: success, payload });
    return record;
  };
