/*
 * Holds the navigation container and connects it with links, the back key and screen tracking. One
 * container ref, made at load, serves them all, so handlers outside the navigators can move
 * between screens. `ready` turns true when the container reports that it is ready; the upgrade
 * listener and the chat line wait for that. `lastTracked` carries the last tracked route name from
 * `started` to `changed`.
 */
import {
  createNavigationContainerRef,
  DefaultTheme,
  type InitialState,
  NavigationContainer,
  type ParamListBase,
} from '@react-navigation/native';
import { Suspense, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { enterScreen, nameScreens, trackScreen } from '../analytics';
import { Boundary } from '../components/boundary/Boundary';
import { backKey } from '../device/backKey';
import { idle } from '../device/idle';
import { UPGRADE_MODAL } from '../routes';
import { ALL_ROUTES } from '../routes/define';
import { useAppStore } from '../store/hooks';
import { lookAtFamily } from '../store/keepingFamily';
import { COLORS } from '../theme/colors';
import { MessagingProvider } from './chat-line/MessagingProvider';
import { ForceUpgradeListener } from './ForceUpgradeListener';
import { ChatLine } from './later/later';
import { deliverLinks } from './links/deliverLinks';
import { linkNavArgs } from './links/target';
import { RootStack } from './RootStack';
import { ConnectionStatus, SnackBar } from './snack-bar';

// Runs at load, so the names are known before the first screen is tracked.
nameScreens(ALL_ROUTES);

const container = createNavigationContainerRef<ParamListBase>();
const LOOK = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: COLORS.WHITE } };

/**
 * With `pop`, an upgrade card that is already in the stack is gone back to instead of getting a
 * second one on top.
 */
const openUpgradeModal = () => container.navigate(UPGRADE_MODAL.ROUTE, { forceUpgrade: true }, { pop: true });

/** Everything that can be opened, and what lies above all of it. */
export function Routes({ initialState }: { initialState?: InitialState }) {
  const store = useAppStore();
  const [ready, setReady] = useState(false);
  const lastTracked = useRef('');

  // What `deliverLinks` returns is the effect's cleanup, so a new store ends the old delivery
  // first.
  useEffect(() => deliverLinks(store, (target) => container.navigate(...linkNavArgs(target))), [store]);

  // The first screen stands by then: behind the splash no effect runs.
  useEffect(() => void idle().then(() => store.dispatch(lookAtFamily())), [store]);

  // Screens that want the key themselves subscribe after this, and are asked first.
  useLayoutEffect(
    () =>
      backKey.subscribe(() => {
        // On the first screen there is nothing to go back to: false leaves the press unclaimed,
        // while true below says that it was used.
        if (!container.canGoBack()) return false;
        container.goBack();
        return true;
      }),
    [],
  );

  // The first route causes no state change, so it is tracked here. `ready` is set before the check
  // for a route, so that what waits for it appears even if there is none.
  const started = () => {
    const route = container.getCurrentRoute();
    setReady(true);
    if (!route) return;
    lastTracked.current = route.name;
    trackScreen({ routeName: route.name });
  };

  // Also runs when only params change. Going from Chapter 1 to Chapter 2 on one route keeps the
  // name, so `enterScreen` is called; going on to another route calls `trackScreen` and stores the
  // new name.
  const changed = () => {
    const route = container.getCurrentRoute();
    if (!route) return;
    const screen = { routeName: route.name, params: route.params };
    // From one page to another of its kind: no new view, but the clicks are there.
    if (route.name === lastTracked.current) return enterScreen(screen);
    lastTracked.current = route.name;
    trackScreen(screen);
  };

  return (
    <NavigationContainer
      ref={container}
      theme={LOOK}
      initialState={initialState}
      documentTitle={{ enabled: false }}
      onReady={started}
      onStateChange={changed}
    >
      <MessagingProvider>
        <View style={styles.fill}>
          <RootStack />
          <Boundary>
            <ConnectionStatus />
          </Boundary>
          <SnackBar />
          <Boundary>{ready && <ForceUpgradeListener openUpgradeModal={openUpgradeModal} />}</Boundary>
        </View>
        <Boundary>
          <Suspense>{ready && <ChatLine />}</Suspense>
        </Boundary>
      </MessagingProvider>
    </NavigationContainer>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
