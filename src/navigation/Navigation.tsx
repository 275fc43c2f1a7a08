import type { InitialState } from '@react-navigation/native';
import { Activity, useEffect, useLayoutEffect, useState } from 'react';
import { SplashScreen } from '../screens/splash/SplashScreen';
import { useAppSelector, useAppStore } from '../store/hooks';
import { askForHome } from './askForHome';
import { fetchScreens } from './later/later';
import { takeLink } from './links/deliverLinks';
import { linkState } from './links/target';
import { Routes } from './Routes';
import { useVisitor } from './useVisitor';

/** Where the app begins: at a link, else at home. */
type Start = { link?: InitialState };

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
  // A stranger sees no splash, and nothing that a link could open.
  const [start, setStart] = useState<Start | undefined>(waits ? undefined : {});
  useLayoutEffect(() => {
    if (waits || start) return;
    const target = takeLink(store);
    setStart(target ? { link: linkState(target) } : {});
  }, [waits, start, store]);

  // A child's home is drawn behind the splash; a link replaces it. Other first screens wait: a field in one of them
  // would call the keyboard.
  const { active } = useVisitor();
  return (
    <>
      {(start || (fetched && active)) && (
        <Activity key={start?.link ? 'link' : 'home'} mode={start ? 'visible' : 'hidden'}>
          <Routes initialState={start?.link} />
        </Activity>
      )}
      {!start && <SplashScreen />}
    </>
  );
}
