/*
 * Shows a caption below one or two round buttons that send the view behind `pointer` out as a
 * picture. The caption fades in first, then the buttons grow in turn, each by its own delay. Both
 * buttons go through the one lock of `useHandleShare`, so a share begun with either disables both
 * until it is over.
 */
import { type PropsWithChildren, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withDelay, withTiming } from 'react-native-reanimated';
import { Text } from '../../../components/older/Text';
import { SVGImage } from '../../../components/SVGImage';
import { useInsets } from '../../../device/insets';
import { platform } from '../../../device/platform';
import { COLORS } from '../../../theme/colors';
import { useTheme } from '../../../theme/useTheme';
import type { CaptureTarget } from './onShare';
import { RoundButton } from './RoundButton';
import { ShareSign, WhatsAppSign } from './signs';
import { useHandleShare } from './useHandleShare';

/**
 * Both the length of an entrance and the distance between two starts, so each begins as the one
 * before ends: caption 0 to 500 ms, first button 500 to 1000, second 1000 to 1500.
 */
const STEP = 500;
const FADE = { duration: STEP, easing: Easing.linear };
/**
 * Elastic easing swings a little past 1 before it settles there.
 */
const SPRING = { duration: STEP, easing: Easing.elastic(1) };

type Props = {
  /** What goes out as a picture. */
  pointer: CaptureTarget;
  /**
   * Changes the wording of the caption and nothing else.
   */
  isCertificate?: boolean;
  /**
   * With 'relative' the buttons set no position of their own and the parent places them, as the
   * row in LaunchCode does.
   */
  pos?: 'absolute' | 'relative';
};

/** Caption first, then one button after the other. */
export function ShareButtons({ pointer, isCertificate = false, pos = 'absolute' }: Props) {
  const { GAP, GUTTER } = useTheme().LAYOUT;
  // An inset of 0 falls back to one gutter below, so the caption never touches the screen's edge.
  const { bottom } = useInsets();
  const { disableShare, handleShare, handleWhatsAppShare } = useHandleShare(pointer);
  // Also decides whether the first button keeps a gutter free at its right; alone, it has to stay
  // centred.
  const hasWhatsApp = platform.os() !== 'ios';
  const shown = useSharedValue(0);
  useEffect(() => shown.set(withTiming(1, FADE)), [shown]);
  const fading = useAnimatedStyle(() => ({ opacity: shown.get() }));
  return (
    <View style={[styles.column, pos === 'absolute' && { position: pos, bottom: bottom || GUTTER }]}>
      <View style={[styles.row, { gap: GAP / 2 }]}>
        <Entering after={STEP} marginRight={hasWhatsApp ? GUTTER : 0}>
          <RoundButton aria-label="Share" disabled={disableShare} onPress={handleShare}>
            <SVGImage SVGComponent={ShareSign} width={1.5 * GUTTER} fill={COLORS.SKY_DARK} />
          </RoundButton>
        </Entering>
        {hasWhatsApp && (
          <Entering after={2 * STEP}>
            <RoundButton aria-label="WhatsApp" disabled={disableShare} onPress={handleWhatsAppShare}>
              <SVGImage SVGComponent={WhatsAppSign} width={1.75 * GUTTER} fill={COLORS.GRASS} />
            </RoundButton>
          </Entering>
        )}
      </View>
      <Animated.View style={fading}>
        <Text size="small" color={COLORS.GRAY_XLIGHT}>
          {isCertificate ? 'Share certificate' : 'Share this happiness'}
        </Text>
      </Animated.View>
    </View>
  );
}

/**
 * Only the scale changes, so a button holds its place in the row from the start and its neighbour
 * does not shift while it grows.
 */
function Entering({ after, marginRight, children }: PropsWithChildren<{ after: number; marginRight?: number }>) {
  const scale = useSharedValue(0);
  useEffect(() => scale.set(withDelay(after, withTiming(1, SPRING))), [after, scale]);
  const growing = useAnimatedStyle(() => ({ transform: [{ scale: scale.get() }] }));
  return <Animated.View style={[{ marginRight }, growing]}>{children}</Animated.View>;
}

const styles = StyleSheet.create({
  column: { alignItems: 'center', alignSelf: 'center' },
  row: { flexDirection: 'row', marginBottom: 8 },
});
