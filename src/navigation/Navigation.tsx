import { useEffect, useState } from 'react';
import { SplashScreen } from '../screens/splash';
import { useAppSelector } from '../store/hooks';
import { fetchScreens } from './later/later';
import { Routes } from './Routes';

/**
 * Signed in, the app starts on its splash until it is known which link opened it, and the screens are there. Later
 * sign-ins see no splash.
 */
export function Navigation() {
  const [fetched, setFetched] = useState(false);
  useEffect(() => {
    const go = () => setFetched(true);
    fetchScreens().then(go, go);
  }, []);
  const waits = useAppSelector(({ auth, deeplink }) => auth.loggedIn && !(fetched && deeplink.initialURLProcessed));
  const [started, setStarted] = useState(!waits);
  if (!waits && !started) setStarted(true);
  return started ? <Routes /> : <SplashScreen />;
}
