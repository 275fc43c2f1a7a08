/*
 * Carries one message through its life, each step setting off the next: it slides down, its time
 * begins, it slides away, and the owner is told. Two shared values move the strip, while two state
 * flags record that it has arrived and that its time is over. The flags never go back, so each
 * message needs a strip of its own; SnackBar sees to that by using the message's id as key.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { scheduleOnRN } from 'react-native-worklets';
import { Image } from '../../components/Image';
import { Text } from '../../components/older/Text';
import { Touchable } from '../../components/older/Touchable';
import { RemoteImage } from '../../components/RemoteImage';
import { accessibility } from '../../device/accessibility';
import { useSameHandler } from '../../hooks/useSameHandler';
import { SNACKBAR_EXCLAMATION } from '../../img/local';
import { picture } from '../../img/picture';
import type { Snack } from '../../store/slices/snack';
import { useTheme } from '../../theme/useTheme';

const TICK = picture('snackbar_tick', [20, 20]);
const SLIDE = { duration: 300, easing: Easing.inOut(Easing.ease) };

type Props = {
  snack: Pick<Snack, 'type' | 'message' | 'duration' | 'manualDismissal'>;
  /** Asks the message to leave before its time. */
  dismiss?: boolean;
  /** Called once it is out of sight. */
  onDismiss: () => void;
};

/** A message that comes down from the top edge, stays for its time, and leaves to the left. */
export function SnackStrip({ snack, dismiss = false, onDismiss }: Props) {
  const { LAYOUT, COLORS } = useTheme();
  const { GUTTER, GAP, DEVICE_WIDTH } = LAYOUT;
  const { top, left } = useSafeAreaInsets();
  const window = useWindowDimensions();
  // Set when the slide down has ended, and the message's time counts from then. A duration of 100
  // thus means about 700 ms on screen: 300 in, 100 at rest, 300 out.
  const [isInPlace, setInPlace] = useState(false);
  const [isOver, setOver] = useState(false);
  // Both values run from 0 to 1 once: `down` is the way in, `away` the way out.
  const down = useSharedValue(0);
  const away = useSharedValue(0);
  // The effect that slides the strip out depends on this function; were it a new one after each
  // render, the slide would start over.
  const gone = useSameHandler(onDismiss);

  useEffect(() => {
    down.set(
      withTiming(1, SLIDE, (finished) => {
        'worklet';
        // The callback runs on the UI thread, where React state can't be set directly, so the call
        // is handed to the JavaScript thread. An animation that was cut short reports false and
        // changes nothing.
        if (finished) scheduleOnRN(setInPlace, true);
      }),
    );
  }, [down]);

  useEffect(() => {
    if (!isInPlace) return;
    const timer = setTimeout(() => setOver(true), snack.duration);
    return () => clearTimeout(timer);
  }, [isInPlace, snack.duration]);

  // The owner's request, the end of the time and the button all lead to the same exit. The request
  // doesn't wait for the arrival: the strip may still be coming down as it moves left.
  const leaves = dismiss || isOver;
  useEffect(() => {
    if (!leaves) return;
    away.set(
      withTiming(1, SLIDE, (finished) => {
        'worklet';
        // Only a finished slide tells the owner, who may then remove the strip without a visible
        // jump.
        if (finished) scheduleOnRN(gone);
      }),
    );
  }, [leaves, away, gone]);

  useEffect(() => accessibility.announce(snack.message), [snack.message]);

  // Serves both as the least height of the strip and as part of the way it travels from above.
  const height = 4 * GUTTER;
  // Over a worksheet the phone lies on its side: the clock in the middle and the way out stay free.
  const maxWidth = window.width > window.height ? '45%' : '100%';
  // With a GUTTER of 16 and a GAP of 8 the strip starts 72 above its place and ends at 0. Leaving,
  // it goes one device width and a GUTTER to the left, which also clears the narrower strip of a
  // phone on its side.
  const sliding = useAnimatedStyle(() => ({
    transform: [
      { translateX: -(DEVICE_WIDTH + GUTTER) * away.get() },
      { translateY: -(height + GAP) * (1 - down.get()) },
    ],
  }));

  // Every type other than "error" gets the blue colours and the tick.
  const isError = snack.type === 'error';
  const text = { size: 'small', weight: 'bold', color: COLORS.WHITE } as const;
  return (
    <Animated.View
      style={[
        styles.strip,
        {
          top,
          width: DEVICE_WIDTH,
          maxWidth,
          minHeight: height,
          paddingLeft: Math.max(GUTTER, left),
          paddingRight: GUTTER,
        },
        sliding,
      ]}
    >
      <LinearGradient
        role="alert"
        colors={isError ? [COLORS.TALL_POPPY, COLORS.CARNATION] : [COLORS.NILE_BLUE, COLORS.CERULEAN]}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 0 }}
        style={[styles.box, { paddingHorizontal: GUTTER, gap: GUTTER }]}
      >
        {isError ? <Image {...SNACKBAR_EXCLAMATION} alt="" /> : <RemoteImage {...TICK} alt="" />}
        <Text {...text} style={[styles.message, { marginVertical: GAP / 2 }]}>
          {snack.message}
        </Text>
        {snack.manualDismissal && (
          <Touchable feedback={false} style={{ paddingVertical: GAP / 2 }} onPress={() => setOver(true)}>
            <Text {...text}>DISMISS</Text>
          </Touchable>
        )}
      </LinearGradient>
    </Animated.View>
  );
}

/**
 * With "box-none" the strip itself takes no touches, while its children, such as the button, still
 * do.
 */
const styles = StyleSheet.create({
  strip: { position: 'absolute', left: 0, justifyContent: 'center', elevation: 3, pointerEvents: 'box-none' },
  box: { flexDirection: 'row', alignItems: 'center', borderRadius: 8 },
  message: { flex: 1, minWidth: 0 },
});
