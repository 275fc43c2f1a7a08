import { useEffect, useRef } from 'react';
import { platform } from '../device/platform';
import { pushToken } from '../device/pushToken';
import { useAppDispatch, useAppSelector } from '../store/hooks';
import { setDeviceToken } from '../store/slices/authFlags';

/** Keeps the phone's push token with the account. A logout drops it there: the next login gets it again. */
export function DeviceTokenListener() {
  const dispatch = useAppDispatch();
  const loggedIn = useAppSelector((state) => state.auth.loggedIn);
  // No state: a new token changes nothing on the screen.
  const token = useRef<string>(undefined);

  useEffect(() => {
    const keep = (next: string) => {
      if (next === token.current) return;
      token.current = next;
      dispatch(setDeviceToken(next));
    };
    if (platform.os() === 'ios') return pushToken.subscribe(keep);
    // Without a token the chat's push waits for the next start.
    pushToken.get().then(keep, () => {});
  }, [dispatch]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each login wants the token anew.
  useEffect(() => {
    if (token.current) dispatch(setDeviceToken(token.current));
  }, [dispatch, loggedIn]);
  return null;
}
