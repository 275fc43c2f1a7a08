/*
 * Draws three concentric rings and scales them up together, over and over, while `isInViewPort` is
 * true. One shared value drives the transform of the parent view, so the rings keep their
 * proportions and their lines thicken with them.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { COLORS } from '../../../../theme/colors';

/**
 * Widths added to `width`: 200 gives rings of 300, 250 and 200. The largest entry must match the
 * 100 added in `widest`, or the rings no longer fit their box.
 */
const RINGS = [100, 50, 0];
const ROUND = { duration: 2500, easing: Easing.inOut(Easing.quad) };

type Props = { width?: number; color?: string; strokeWidth?: number; scale?: number; isInViewPort?: boolean };

/** Rings that spread from one centre, as long as they are seen. */
export function Ripple(props: Props) {
  const { width = 200, color = COLORS.TEXT_LIGHTER, strokeWidth = 2, scale = 5, isInViewPort = true } = props;
  const grown = useSharedValue(1);
  useEffect(() => {
    if (!isInViewPort) return;
    // -1 repeats without end, and each round starts again from 1 instead of shrinking back. Only
    // the cleanup stops it, when the rings leave the view, `scale` changes or the component
    // unmounts.
    grown.set(withRepeat(withTiming(scale, ROUND), -1));
    return () => {
      cancelAnimation(grown);
      grown.set(1);
    };
  }, [isInViewPort, scale, grown]);
  const growing = useAnimatedStyle(() => ({ transform: [{ scale: grown.get() }] }));
  const widest = width + 100;
  return (
    <Animated.View style={[styles.rings, { width: widest, height: widest }, growing]}>
      {RINGS.map((more) => {
        const size = width + more;
        // Centres each ring in the box: the 250 ring in a box of 300 sits 25 from the top and
        // left.
        const place = (widest - size) / 2;
        const ring = { width: size, height: size, top: place, left: place, borderRadius: size / 2 };
        return <View key={more} style={[styles.ring, ring, { borderWidth: strokeWidth, borderColor: color }]} />;
      })}
    </Animated.View>
  );
}

const styles = StyleSheet.create({ rings: { pointerEvents: 'none' }, ring: { position: 'absolute' } });
