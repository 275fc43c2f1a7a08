/*
 * Lays out one Tab for each route of the navigator, in equal cells, above a spacer as high as the
 * bottom inset. Which tab is open comes from the navigator's state, the dots come from two hooks,
 * and the store says whether the bar is shown. Presses from all tabs come back to a single
 * handler, which turns them into navigator events and actions.
 */
import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { CommonActions } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useIsClassesInfoVisited } from '../../hooks/useIsClassesInfoVisited';
import { useMPRLatestReportReady } from '../../hooks/useMPRLatestReportReady';
import { ACCOUNT_SCREEN, PROGRESS_TABS } from '../../routes';
import { useAppSelector } from '../../store/hooks';
import { useTheme } from '../../theme/useTheme';
import { Tab } from './Tab';

export function TabBar({ state, navigation }: Pick<BottomTabBarProps, 'state' | 'navigation'>) {
  const { WHITE } = useTheme().COLORS;
  const { bottom } = useSafeAreaInsets();
  // A game may need the whole screen: the bar keeps its room and can't be touched.
  const visible = useAppSelector(({ config }) => config.bottomBarVisible);
  // Both hooks run at every render, whichever tabs there are. A route without an entry, such as
  // the play tab's, falls back to no dot.
  const dots = { [PROGRESS_TABS.ROUTE]: useMPRLatestReportReady(), [ACCOUNT_SCREEN.ROUTE]: useIsClassesInfoVisited() };

  const press = (isFocused: boolean, routeName: string, routeKey: string) => {
    // Emitted before the focus check, so that listeners also hear a press on the tab that is
    // already open. A listener may call preventDefault to stop the move.
    const { defaultPrevented } = navigation.emit({ type: 'tabPress', target: routeKey, canPreventDefault: true });
    if (isFocused || defaultPrevented) return;
    const params = state.routes.find(({ key }) => key === routeKey)?.params;
    // The target is this navigator's own key, so that no other navigator with a route of the same
    // name takes the action.
    navigation.dispatch({ ...CommonActions.navigate(routeName, params), target: state.key });
  };

  return (
    <View
      aria-hidden={!visible}
      style={[styles.bar, { backgroundColor: WHITE }, visible ? styles.visible : styles.invisible]}
    >
      <View role="tablist" style={styles.row}>
        {state.routes.map(({ name, key }, index) => (
          <View key={key} style={styles.cell}>
            <Tab
              routeName={name}
              routeKey={key}
              stateIndex={state.index}
              index={index}
              hasDot={dots[name] ?? false}
              onPress={press}
            />
          </View>
        ))}
      </View>
      <View style={{ height: bottom }} />
    </View>
  );
}

/**
 * Opacity alone would leave an unseen bar pressable, hence pointerEvents.
 */
const styles = StyleSheet.create({
  bar: { boxShadow: '0 0 4px rgba(0, 0, 0, 0.15)' },
  visible: { opacity: 1 },
  invisible: { opacity: 0, pointerEvents: 'none' },
  row: { flexDirection: 'row' },
  cell: { flex: 1 },
});
