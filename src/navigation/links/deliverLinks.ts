import type { AppStore } from '../../store/createStore';
import { deeplinkOpened } from '../../store/slices/deeplink';
import { findActiveStudent } from '../../utils/students';

const activeId = ({ auth }: ReturnType<AppStore['getState']>) =>
  findActiveStudent(auth.students, auth.activeProfileId)?.id;

/**
 * Opens the pending link when it arrives, and again whenever another child becomes active, until a screen takes it.
 * Without a child it waits: its screen doesn't exist yet.
 */
export function deliverLinks({ getState, subscribe, dispatch }: AppStore, open: (url: string) => void) {
  let child = activeId(getState());
  let timer: ReturnType<typeof setTimeout> | undefined;

  const look = () => {
    const before = child;
    child = activeId(getState());
    const { url, opened } = getState().deeplink;
    if (!url || child === undefined || (opened && child === before)) return;
    clearTimeout(timer);
    // The routes that a change brings are there a moment later.
    timer = setTimeout(() => {
      const { url } = getState().deeplink;
      if (!url || activeId(getState()) === undefined) return;
      dispatch(deeplinkOpened());
      open(url);
    });
  };

  look();
  const unsubscribe = subscribe(look);
  return () => {
    clearTimeout(timer);
    unsubscribe();
  };
}
