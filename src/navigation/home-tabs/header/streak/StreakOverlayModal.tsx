/*
 * Shows the streak card over a dimmed screen, with one shared value from 0 to 1 driving both the
 * tint and the card's slide. Mounting runs it up to 1; the backdrop, the back key, the card's own
 * buttons and the copied header go through close, which runs it down to 0. The route is closed
 * only when that run has ended, and a screen to open next is opened after it.
 */
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { Easing, interpolate, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { Pressable } from '../../../../components/Pressable';
import { Streak } from '../../../../components/streak/Streak';
import { backKey } from '../../../../device/backKey';
import { useInsets } from '../../../../device/insets';
import { useCloseRoute, useOpenRoute } from '../../../../hooks/openRoute';
import { useResource } from '../../../../hooks/useResource';
import { useSessionGate } from '../../../../hooks/useSessionGate';
import { NUM_DOJO_SCREEN, PHONE_VERIFICATION_SCREEN, STREAK_OVERLAY_MODAL, WINS_SCREEN } from '../../../../routes';
import type { ScreenProps } from '../../../../routes/props';
import { useTheme } from '../../../../theme/useTheme';
import { Header } from '../Header';

const OUT = { duration: 300, easing: Easing.in(Easing.exp) };

/** The streak card slides out from behind a copy of the header. Whatever is pressed, it closes first. */
export function StreakOverlayModal({ route, student }: ScreenProps<typeof STREAK_OVERLAY_MODAL>) {
  const { LAYOUT, COLORS } = useTheme();
  const { GUTTER, HOME_TABS_HEADER_HEIGHT, DEVICE_WIDTH } = LAYOUT;
  const { top } = useInsets();
  const { data } = useResource('streakSummary', student.id, { reads: 'due' });
  const gate = useSessionGate(student.id);
  const open = useOpenRoute();
  const closeRoute = useCloseRoute();
  const shown = useSharedValue(0);
  useEffect(() => shown.set(withTiming(1, { duration: 300 })), [shown]);

  /** A second press takes the first one's place: the movement that was cut short does nothing. */
  const close = (after?: () => void) => {
    // The route goes first and the next screen opens second, so the overlay is not left lying
    // beneath it.
    const end = () => {
      closeRoute();
      after?.();
    };
    shown.set(
      withTiming(0, OUT, (finished) => {
        'worklet';
        // The animation's callback runs on the UI thread, while end works with navigation on the
        // JS side, so it is scheduled over there.
        if (finished) scheduleOnRN(end);
      }),
    );
  };
  // Lets the subscription below be made just once and still call the close of the latest render.
  const back = useEffectEvent(() => {
    close();
    return true;
  });
  useEffect(() => backKey.subscribe(() => back()), []);

  const tint = useAnimatedStyle(() => ({ opacity: shown.get() }));
  const header = HOME_TABS_HEADER_HEIGHT;
  // With a GUTTER of 16, a header of 60 and a top inset of 40, the card travels from -284 to 100.
  const slide = useAnimatedStyle(() => ({
    transform: [{ translateY: interpolate(shown.get(), [0, 1], [-14 * GUTTER - header, top + header]) }],
  }));
  // The order of the children is their stacking: with the header before the card, the card would
  // slide over it.
  return (
    <View style={styles.fill}>
      <Pressable label="Ovelay" aria-label="Close" style={StyleSheet.absoluteFill} onPress={() => close()}>
        <Animated.View style={[styles.fill, { backgroundColor: COLORS.OVERLAY }, tint]} />
      </Pressable>
      <Animated.View style={[styles.panel, { width: DEVICE_WIDTH, backgroundColor: COLORS.WHITE }, slide]} aria-modal>
        <Streak
          darkTheme={false}
          streakSummary={data}
          onClose={() => close()}
          {...gate}
          handlePlayGameBtn={() => close(() => open(NUM_DOJO_SCREEN))}
          handlePhoneVerification={() => close(() => open(PHONE_VERIFICATION_SCREEN, { source: 'Num Dojo - Streak' }))}
        />
      </Animated.View>
      <View style={[styles.panel, { width: DEVICE_WIDTH }]}>
        <Header
          routeName={STREAK_OVERLAY_MODAL.ROUTE}
          isWinsTab={route.params.originTab === WINS_SCREEN.ROUTE}
          student={student}
          theme="light"
          closeModal={close}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 }, panel: { position: 'absolute', top: 0, left: 0 } });
