import type { AppStore } from '../../store/createStore';
import { findActiveStudent } from '../../utils/students';

const activeId = ({ auth }: ReturnType<AppStore['getState']>) =>
  findActiveStudent(auth.students, auth.activeProfileId)?.id;

/**
 * Hands over the pending link when it arrives, and again whenever another child becomes active, until a screen takes it.
 * Without a child it waits: its screen doesn't exist yet.
 */
export function deliverLinks(
  { getState, subscribe }: Pick<AppStore, 'getState' | 'subscribe'>,
  open: (url: string) => void,
) {
  let seen = getState();
  let timer: ReturnType<typeof setTimeout> | undefined;

  const unsubscribe = subscribe(() => {
    const before = seen;
    seen = getState();
    // Each link makes the slice anew, also the same one again; so does switching links off and on.
    const arrived = seen.deeplink !== before.deeplink && seen.deeplink.disabled === before.deeplink.disabled;
    if (!arrived && activeId(seen) === activeId(before)) return;
    clearTimeout(timer);
    // The routes that the change brings are there a moment later.
    timer = setTimeout(() => {
      const { url } = getState().deeplink;
      if (url && activeId(getState()) !== undefined) open(url);
    });
  });
  return () => {
    clearTimeout(timer);
    unsubscribe();
  };
}
