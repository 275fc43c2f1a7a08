/*
 * Draws the streak pill and its round badge as one button, both coloured from a single shared
 * value that runs between 0 and 1. An effect sets that value moving when the screen gains focus or
 * the app becomes active, and puts it back to 0 when the app state turns to anything else or the
 * focus goes. Both animated styles read it, so fill and border have the same colour at the same
 * moment.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  interpolateColor,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { Pressable } from '../../../../components/Pressable';
import { RemoteImage } from '../../../../components/RemoteImage';
import { Text } from '../../../../components/Text';
import { appState } from '../../../../device/appState';
import { pictures } from '../../../../img/pictures';
import type { StreakSummary } from '../../../../store/resources/streakSummary';
import { CLRS } from '../../../../theme/clrs';
import { useTheme } from '../../../../theme/useTheme';

/**
 * Each colour stands at the place of the same index, so the two lists must stay equally long: 0.5
 * gives GREEN_2, and 0.125 a mix of BLUE_2 and YELLOW_2.
 */
const BG_COLORS = [CLRS.BLUE_2, CLRS.YELLOW_2, CLRS.GREEN_2, CLRS.PURPLE_2, CLRS.ORANGE_2];
const PLACES = [0, 0.25, 0.5, 0.75, 1];

type Props = { data: StreakSummary; onPress: () => void; theme: 'light' | 'dark' };

/** A number on a pill that drifts through five colours while its screen is seen. */
export function CurrentStreak({ data, onPress, theme }: Props) {
  const { GUTTER, GAP } = useTheme().LAYOUT;
  const { longest_streak: longest, current_streak: current = -1 } = data;
  // A longest streak of 0 or none counts as no streak, whatever the current one is; an undefined
  // current one becomes -1 and fails too. With longest 5 and current 0 the pill reads 0, not '--'.
  const hasStreak = !!longest && current >= 0;
  const isFocused = useIsFocused();
  const cycle = useSharedValue(0);
  useEffect(() => {
    if (!isFocused) return;
    // Runs from 0 to 1 in 5 s and then back, without end: -1 sets no limit, and true turns the
    // direction after each run.
    const drift = () => cycle.set(withRepeat(withTiming(1, { duration: 5000, easing: Easing.linear }), -1, true));
    const rest = () => cycle.set(0);
    drift();
    const stop = appState.subscribe((state) => (state === 'active' ? drift() : rest()));
    return () => {
      // Unsubscribes first, so that no later state change can start the drift again after the
      // rest.
      stop();
      rest();
    };
  }, [isFocused, cycle]);

  const pillStyle = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(cycle.get(), PLACES, BG_COLORS),
  }));
  const badgeStyle = useAnimatedStyle(() => ({ borderColor: interpolateColor(cycle.get(), PLACES, BG_COLORS) }));
  // With a GUTTER of 16 the badge is 24 wide with a radius of 12, a circle around a picture 16
  // wide.
  const size = 1.5 * GUTTER;
  const badge = {
    width: size,
    height: size,
    borderRadius: size / 2,
    bottom: GUTTER,
    backgroundColor: theme === 'dark' ? CLRS.REAL_BLACK : CLRS.WHITE,
  };
  const pill = { height: GAP, paddingHorizontal: 0.75 * GUTTER, borderRadius: 1.5 * GUTTER };
  return (
    <Pressable
      label="Toggle streak card"
      aria-label={hasStreak ? `Streak: ${current}` : 'No streak yet'}
      hitSlop={GUTTER / 2}
      onPress={onPress}
    >
      <View style={{ paddingTop: 1.25 * GUTTER }}>
        <Animated.View style={[styles.centred, pill, pillStyle]}>
          <Text renderAs="cta2">{hasStreak ? current : '--'}</Text>
        </Animated.View>
        <View style={[styles.over, { bottom: 0 }]}>
          <Animated.View style={[styles.badge, styles.centred, badge, badgeStyle]}>
            <RemoteImage
              {...(hasStreak ? pictures.active_streak : pictures.inactive_streak)}
              width={GUTTER}
              height={GUTTER}
              alt=""
            />
          </Animated.View>
        </View>
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  centred: { alignItems: 'center', justifyContent: 'center' },
  over: { position: 'absolute', left: 0, right: 0, alignItems: 'center', pointerEvents: 'none' },
  badge: { position: 'absolute', borderWidth: 1 },
});
