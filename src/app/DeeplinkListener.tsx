import { useEffect } from 'react';
import { IS_PRODUCTION_BUILD } from '../constants/config';
import { ROCKET_FLIGHT } from '../constants/splash';
import { linksForced } from '../device/pageAddress';
import { useAppDispatch } from '../store/hooks';
import { setInitialDeeplink } from '../store/slices/deeplink';
import { askToTrack } from './askToTrack';
import { listenForLinks } from './listenForLinks';

/** Finds out which link opened the app, and hears of later ones. Only production builds take links. */
export function DeeplinkListener() {
  const dispatch = useAppDispatch();
  useEffect(askToTrack, []);
  useEffect(() => {
    if (IS_PRODUCTION_BUILD || linksForced) return listenForLinks(dispatch);
    const timer = setTimeout(() => dispatch(setInitialDeeplink()), ROCKET_FLIGHT);
    return () => clearTimeout(timer);
  }, [dispatch]);
  return null;
}
