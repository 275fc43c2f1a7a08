import { navigatorsOf } from '../../routes/place';
import type { AppStore } from '../../store/createStore';
import type { RootState } from '../../store/rootReducer';
import { removeDeeplink } from '../../store/slices/deeplink';
import { setActiveProfile } from '../../store/slices/profile';
import { sameId } from '../../utils/sameId';
import { findActiveStudent } from '../../utils/students';
import { findTarget, type Target } from './target';

/** Without an active child there are no screens to open. */
const hasChild = ({ auth }: RootState) => findActiveStudent(auth.students, auth.activeProfileId) !== null;

/** Takes the waiting link off, for good, and makes the child active whom it names. Whoever calls this opens the target. */
export function takeLink({ getState, dispatch }: AppStore): Target | null {
  const { auth, deeplink } = getState();
  if (!deeplink.url || !hasChild(getState())) return null;
  const target = findTarget(deeplink.url, auth);
  dispatch(removeDeeplink());
  if (target?.childId !== undefined && !sameId(target.childId, auth.activeProfileId))
    dispatch(setActiveProfile(target.childId));
  return target;
}

/** Opens each link of the running app, once. */
export function deliverLinks(store: AppStore, open: (target: Target) => void) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  /** The screens that a change of the store brings or takes away do so a moment later. */
  const afterwards = (act: () => void) => {
    clearTimeout(timer);
    timer = setTimeout(act);
  };
  const deliver = () => {
    const target = takeLink(store);
    if (!target) return;
    // In the inner stack the new child's screen takes the place of the old one's. The outer one would close it, too.
    if (navigatorsOf(target.route).length > 0) open(target);
    else afterwards(() => hasChild(store.getState()) && open(target));
  };
  const look = () => {
    const state = store.getState();
    if (state.deeplink.url && hasChild(state)) afterwards(deliver);
  };

  look();
  const unsubscribe = store.subscribe(look);
  return () => {
    clearTimeout(timer);
    unsubscribe();
  };
}
