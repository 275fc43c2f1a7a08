/*
 * Switches links off in the store while the calling component is mounted with `isDisabled` true;
 * the effect's cleanup switches them on again.
 */
import { useEffect } from 'react';
import { useAppDispatch } from '../store/hooks';
import { disableDeeplinks, enableDeeplinks } from '../store/slices/deeplink';

/** For screens that no link may interrupt. */
export function useDisableDeeplinks(isDisabled = true) {
  const dispatch = useAppDispatch();
  useEffect(() => {
    if (!isDisabled) return;
    dispatch(disableDeeplinks());
    return () => void dispatch(enableDeeplinks());
  }, [dispatch, isDisabled]);
}
