import {
  createNavigationContainerRef,
  DefaultTheme,
  NavigationContainer,
  type ParamListBase,
} from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { setCurrentAttributes, trackScreen } from '../analytics';
import { useGetActiveStudent } from '../hooks/useGetActiveStudent';
import { COLORS } from '../theme/colors';
import { fetchScreens } from './later/later';
import { RootStack } from './RootStack';

const container = createNavigationContainerRef<ParamListBase>();
const LOOK = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: COLORS.WHITE } };

export function Navigation() {
  const student = useGetActiveStudent();
  const lastTracked = useRef('');

  useEffect(() => setCurrentAttributes(student ?? undefined), [student]);

  const ready = () => {
    const route = container.getCurrentRoute();
    fetchScreens();
    if (!route) return;
    lastTracked.current = route.name;
    trackScreen({ routeName: route.name });
  };

  const changed = () => {
    const route = container.getCurrentRoute();
    if (!route || route.name === lastTracked.current) return;
    lastTracked.current = route.name;
    trackScreen({ routeName: route.name, params: route.params });
  };

  return (
    <NavigationContainer ref={container} theme={LOOK} onReady={ready} onStateChange={changed}>
      <View style={styles.fill}>
        <RootStack />
      </View>
    </NavigationContainer>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
