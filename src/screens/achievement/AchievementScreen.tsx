/*
 * Shows one achievement over the whole screen with a close button on top. The achievement comes
 * from the route's data or else from a lookup by ts and type, and the page that draws it is loaded
 * on first use. Ground fills the screen while either is awaited, and also stays if the lookup
 * finds nothing.
 */
import { lazy, Suspense } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '../../components/older/Touchable';
import { SVGImage } from '../../components/SVGImage';
import { CloseMark } from '../../components/streak/drawings';
import { useCloseRoute } from '../../hooks/openRoute';
import type { ACHIEVEMENT_MODAL } from '../../routes';
import type { ScreenProps } from '../../routes/props';
import { useTheme } from '../../theme/useTheme';
import { Ground } from './stage/Ground';
import { useGetAllUserTimeline } from './useGetAllUserTimeline';

/** Its drawings and animations are many, and needed here alone. */
const AchievementPage = lazy(() => import('./AchievementPage'));

/** One achievement of the child: handed over by the timeline, or looked up for a link. */
export function AchievementScreen({ route }: ScreenProps<typeof ACHIEVEMENT_MODAL>) {
  // A route opened without parameters has none to take apart, hence the empty object.
  const { data, ts, type } = route.params ?? {};
  const { LAYOUT, COLORS } = useTheme();
  const { GUTTER } = LAYOUT;
  // Called on every render, even with data at hand, because hooks may not be called conditionally.
  const found = useGetAllUserTimeline(ts, type);
  const close = useCloseRoute();
  // Data handed over wins over whatever the lookup brings. The close button stands outside the
  // Suspense, so the screen can be left while the page still loads.
  const achievement = data ?? found;
  return (
    <View style={styles.screen}>
      <Suspense fallback={<Ground />}>{achievement ? <AchievementPage data={achievement} /> : <Ground />}</Suspense>
      <View style={[styles.close, { top: 4 * GUTTER, right: 1.5 * GUTTER }]}>
        <Touchable label="Close" aria-label="Close" hitSlop={10} onPress={close}>
          <SVGImage SVGComponent={CloseMark} width={GUTTER} fill="none" stroke={COLORS.GRAY} />
        </Touchable>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 }, close: { position: 'absolute' } });
