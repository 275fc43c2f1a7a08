/*
 * Stacks the providers around the app's screens and mounts the listeners beside them. The store
 * stands outside PersistGate, which holds back everything within it until the stored state is
 * back, so the listeners start with a known login and the splash timer in DeeplinkListener begins
 * only then. Each listener and the screens have a Boundary of their own; what gets past those ends
 * in LastBoundary, which draws nothing more and throws the error again from a timer.
 */
import { StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { Provider } from 'react-redux';
import { onTouchableClick } from '../analytics';
import { Boundary } from '../components/boundary/Boundary';
import { TouchableContext } from '../components/older/Touchable';
import { FailureContainer } from '../components/screens/comps/FailureContainer';
import { InsetsProvider } from '../device/insets';
import { StatusBar } from '../device/StatusBar';
import { TovLRUCacheProvider } from '../hooks/file-cache/TovLRUCacheProvider';
import { Navigation } from '../navigation/Navigation';
import { store } from '../store';
import { TLThemeProvider } from '../theme/TLThemeProvider';
import { AccountListener } from './AccountListener';
import { DeeplinkListener } from './DeeplinkListener';
import { DeviceTokenListener } from './DeviceTokenListener';
import { Gallery } from './Gallery';
import { LastBoundary } from './LastBoundary';
import { PersistGate } from './PersistGate';

/**
 * Made once, outside of the component: a new object at each drawing would be a new context value
 * and redraw whatever reads it.
 */
const CLICKS = { onPress: onTouchableClick };

export function MainComponent() {
  return (
    <LastBoundary>
      <GestureHandlerRootView style={styles.fill}>
        <StatusBar content="dark" />
        <Provider store={store}>
          <TovLRUCacheProvider>
            <PersistGate>
              <TLThemeProvider>
                <TouchableContext value={CLICKS}>
                  <Boundary>
                    <AccountListener />
                  </Boundary>
                  <Boundary>
                    <DeviceTokenListener />
                  </Boundary>
                  <InsetsProvider>
                    <Boundary renderFailure={(retry) => <FailureContainer background="WHITE" onRefresh={retry} />}>
                      {Gallery ? <Gallery /> : <Navigation />}
                    </Boundary>
                  </InsetsProvider>
                </TouchableContext>
              </TLThemeProvider>
              <Boundary>
                <DeeplinkListener />
              </Boundary>
            </PersistGate>
          </TovLRUCacheProvider>
        </Provider>
      </GestureHandlerRootView>
    </LastBoundary>
  );
}

/**
 * A view without flex is only as high as its content; this one has to fill the window.
 */
const styles = StyleSheet.create({ fill: { flex: 1 } });
