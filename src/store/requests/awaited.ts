import type { SignedInState } from './api';
import type { Session } from './middleware';
import type { Request } from './request';

/** Where the line is bad, what was known before is better than nothing. */
const PATIENCE = 3000;

/** Sends a write for which reads wait. Whoever sends the same meanwhile gets what is on its way. */
export function sendAwaited(session: Session, name: string, send: () => Promise<unknown>): Promise<unknown> {
  session.awaited ??= new Map();
  const { awaited } = session;
  const same = awaited.get(name);
  if (same) return same;
  const sent = send().finally(() => awaited.delete(name));
  awaited.set(name, sent);
  return sent;
}

/** Reads what such writes change only after those on their way. */
export const afterAwaited =
  <Args extends unknown[], T>(read: (...args: Args) => Request<T, SignedInState>) =>
  (...args: Args): Request<T, SignedInState> =>
  (dispatch, getState, context) =>
    read(...args)(dispatch, getState, context, async (post) => {
      const writes = [...(context.session.awaited?.values() ?? [])];
      if (writes.length > 0)
        await Promise.race([Promise.all(writes), new Promise((passed) => setTimeout(passed, PATIENCE))]);
      return post();
    });
