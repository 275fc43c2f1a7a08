import { Activity, useEffect, useState } from 'react';
import { SplashScreen } from '../screens/splash/SplashScreen';
import { useAppSelector, useAppStore } from '../store/hooks';
import { askForHome } from './askForHome';
import { fetchScreens } from './later/later';
import { Routes } from './Routes';
import { useVisitor } from './useVisitor';

/**
 * Signed in, the app starts on its splash until it is known which link opened it, and the screens are there. Later
 * sign-ins see no splash.
 */
export function Navigation() {
  const [fetched, setFetched] = useState(false);
  const store = useAppStore();
  useEffect(() => askForHome(store), [store]);
  useEffect(() => {
    const go = () => setFetched(true);
    fetchScreens().then(go, go);
  }, []);
  const waits = useAppSelector(({ auth, deeplink }) => auth.loggedIn && !(fetched && deeplink.initialURLProcessed));
  const start = useAppSelector(({ deeplink }) => (deeplink.url ? 'link' : 'home'));
  const [started, setStarted] = useState(waits ? undefined : start);
  if (!waits && !started) setStarted(start);

  // A child's home is drawn behind the splash; a link replaces it. Other first screens wait: a field in one of them
  // would call the keyboard.
  const { active } = useVisitor();
  return (
    <>
      {(started || (fetched && active)) && (
        <Activity key={started ?? 'home'} mode={started ? 'visible' : 'hidden'}>
          <Routes />
        </Activity>
      )}
      {!started && <SplashScreen />}
    </>
  );
}
