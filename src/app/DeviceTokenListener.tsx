import { useEffect, useState } from 'react';
import { platform } from '../device/platform';
import { pushToken } from '../device/pushToken';
import { useAppDispatch, useAppSelector } from '../store/hooks';
import { setDeviceToken } from '../store/slices/authFlags';

/** Keeps the phone's push token with the account. A logout drops it there: the next login gets it again. */
export function DeviceTokenListener() {
  const dispatch = useAppDispatch();
  const loggedIn = useAppSelector((state) => state.auth.loggedIn);
  const [token, setToken] = useState<string>();

  useEffect(() => {
    if (platform.os() === 'ios') return pushToken.subscribe(setToken);
    // Without a token the chat's push waits for the next start.
    pushToken.get().then(setToken, () => {});
  }, []);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each login wants the token anew.
  useEffect(() => {
    if (token) dispatch(setDeviceToken(token));
  }, [dispatch, token, loggedIn]);
  return null;
}
