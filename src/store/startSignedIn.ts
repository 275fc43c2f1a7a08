import { openSession } from '../device/openedSession';
import type { AppStore } from './createStore';
import { loginActions } from './resources/login';
import { setActiveProfile } from './slices/profile';

/** For trying things out: the page's address may name who is signed in from the start. */
export async function startSignedIn({ dispatch }: AppStore) {
  const session = await openSession();
  if (!session) return;
  dispatch({ type: loginActions.POST_SUCCESS, payload: { value: session.answer } });
  if (session.childId) dispatch(setActiveProfile(session.childId));
}
