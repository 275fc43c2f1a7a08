import { type ParamListBase, useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { lazy, Suspense, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '../../components/older/Touchable';
import { SVGImage } from '../../components/SVGImage';
import { CloseMark } from '../../components/streak/drawings';
import { DoubleTapShield } from '../../device/DoubleTapShield';
import { QUIET } from '../../device/pressGuard';
import { useCloseRoute } from '../../hooks/openRoute';
import { useSameHandler } from '../../hooks/useSameHandler';
import type { ACHIEVEMENT_MODAL } from '../../routes';
import type { ScreenProps } from '../../routes/props';
import { useTheme } from '../../theme/useTheme';
import { useGetAllUserTimeline } from './useGetAllUserTimeline';

/** Its drawings and animations are many, and needed here alone. */
const AchievementPage = lazy(() => import('./AchievementPage'));

/** One achievement of the child: handed over by the timeline, or looked up for a link. */
export function AchievementScreen({ route }: ScreenProps<typeof ACHIEVEMENT_MODAL>) {
  const { data, ts, type } = route.params ?? {};
  const { LAYOUT, COLORS } = useTheme();
  const { GUTTER } = LAYOUT;
  const found = useGetAllUserTimeline(ts, type);
  /** Another link may still arrive here. */
  const [left, leave] = useState<{ params: typeof route.params }>();
  const achievement = data ?? found;
  if (left && left.params === route.params) return <Leaving />;
  return (
    <View style={styles.screen}>
      <Suspense fallback={null}>{achievement && <AchievementPage data={achievement} />}</Suspense>
      <View style={[styles.close, { top: 4 * GUTTER, right: 1.5 * GUTTER }]}>
        <Touchable label="Close" aria-label="Close" hitSlop={10} onPress={() => leave({ params: route.params })}>
          <SVGImage SVGComponent={CloseMark} width={GUTTER} fill="none" stroke={COLORS.GRAY} />
        </Touchable>
      </View>
    </View>
  );
}

/** Nothing is seen of it any more. Who taps twice means "Close", and not what comes to light under the finger. */
function Leaving() {
  const navigation = useNavigation<StackNavigationProp<ParamListBase>>();
  const close = useSameHandler(useCloseRoute());
  useEffect(() => {
    navigation.setOptions({ detachPreviousScreen: false });
    const timer = setTimeout(close, QUIET);
    return () => clearTimeout(timer);
  }, [navigation, close]);
  return <DoubleTapShield />;
}

const styles = StyleSheet.create({ screen: { flex: 1 }, close: { position: 'absolute' } });
