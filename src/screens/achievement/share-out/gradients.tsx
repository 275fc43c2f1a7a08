/*
 * Supplies the achievement screens with two-colour gradients, still and moving. BackgroundGradient
 * steps through a palette on an interval and hands each new pair to AnimatedGradient. That one
 * keeps the former pair as a still layer and fades the new pair in above it. Each single layer is
 * drawn by GradientHelper.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { type PropsWithChildren, useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { COLORS } from '../../../theme/colors';

/** Top and bottom. */
type Pair = readonly [string, string];
type Style = StyleProp<ViewStyle>;

/** A share card's background. */
export const GetGradient = (subject?: string): { colors: Pair } => ({
  colors: subject === 'Coding' ? [COLORS.WHITE, '#FFE896'] : [COLORS.FROSTED_MINT, COLORS.AERO_BLUE],
});

/**
 * Shares of the view's own size, from 0 to 1: by default the colours run straight down from the
 * top edge to the bottom edge.
 */
const TOP = { x: 0, y: 0 };
const BOTTOM = { x: 0, y: 1 };

type GradientProps = PropsWithChildren<{
  style: Style;
  color1: string;
  color2: string;
  start?: typeof TOP;
  end?: typeof TOP;
}>;

export const GradientHelper = ({ style, color1, color2, start = TOP, end = BOTTOM, children }: GradientProps) => (
  <LinearGradient colors={[color1, color2]} start={start} end={end} style={style}>
    {children}
  </LinearGradient>
);

const PALETTE = [
  COLORS.FROSTED_MINT,
  COLORS.WHITE_POINTER,
  COLORS.SKY_XXLIGHT,
  COLORS.SUN_XXLIGHT,
  COLORS.HEART_XXLIGHT,
];
/**
 * Has to stay longer than the 500 ms of a blend: a pair replaced halfway would jump to full
 * strength as the new lower layer.
 */
const STEP = 1500;

/** Drifts through five colours below white. */
export function BackgroundGradient({ style }: { style: Style }) {
  const [step, setStep] = useState(0);
  useEffect(() => {
    // Goes 0, 1, 2, 3, 4 and back to 0. Taking the step from `now` lets one interval serve until
    // unmounting, without starting anew at each step.
    const timer = setInterval(() => setStep((now) => (now + 1) % PALETTE.length), STEP);
    return () => clearInterval(timer);
  }, []);
  return <AnimatedGradient colors={[COLORS.WHITE, PALETTE[step] ?? COLORS.WHITE]} style={style} />;
}

const BLEND = { duration: 500, easing: Easing.inOut(Easing.ease) };

/** Blends from the last pair to the next. */
export function AnimatedGradient({ colors, style }: { colors: Pair; style: Style }) {
  // Both start as the same pair, so the first fade changes nothing that can be seen.
  const [{ from, to }, setWay] = useState({ from: colors, to: colors });
  // Set during rendering, so React draws again with the new pair before anything is painted. The
  // colours are compared as text because the caller builds a new array each time; equal colours in
  // a new array must not start a blend.
  if (colors.join() !== to.join()) setWay({ from: to, to: colors });
  return (
    <View style={style}>
      <GradientHelper style={StyleSheet.absoluteFill} color1={from[0]} color2={from[1]} />
      <Arriving key={to.join()} colors={to} />
    </View>
  );
}

/** Laid over the old one, the new one gives every colour between the two, and nothing has to be drawn for it. */
function Arriving({ colors: [color1, color2] }: { colors: Pair }) {
  // The `key` given above mounts this anew for each pair, which is what brings the share back to 0
  // for the next fade.
  const share = useSharedValue(0);
  useEffect(() => share.set(withTiming(1, BLEND)), [share]);
  const blending = useAnimatedStyle(() => ({ opacity: share.get() }));
  return (
    <Animated.View style={[StyleSheet.absoluteFill, blending]}>
      <GradientHelper style={StyleSheet.absoluteFill} color1={color1} color2={color2} />
    </Animated.View>
  );
}
