import { useEffect, useState } from 'react';
import { SplashScreen } from '../screens/splash';
import { useAppSelector } from '../store/hooks';
import { fetchScreens } from './later/later';
import { Routes } from './Routes';

/** Signed in, the app starts on its splash until it is known which link opened it. Later sign-ins see no splash. */
export function Navigation() {
  const waits = useAppSelector(({ auth, deeplink }) => auth.loggedIn && !deeplink.initialURLProcessed);
  const [started, setStarted] = useState(!waits);
  if (!waits && !started) setStarted(true);
  useEffect(() => void fetchScreens().catch(() => {}), []);
  return started ? <Routes /> : <SplashScreen />;
}
