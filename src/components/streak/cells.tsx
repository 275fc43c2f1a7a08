/*
 * Draws one day of the streak strip, with sizes taken from the gutter and the window's width.
 * DayCell picks the drawing by the `kind` that sessionData has settled, passing today's progress
 * to Ring and a lost day to Missed, which animates a warning picture. The palette from
 * useStripColors is handed down to Ring, and the card's footer uses its letter colour as well.
 */
import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';
import Svg, { Circle } from 'react-native-svg';
import { WARNING_IMG } from '../../img';
import { useTheme } from '../../theme/useTheme';
import { Text } from '../older/Text';
import { RemoteImage } from '../RemoteImage';
import { SVGImage } from '../SVGImage';
import { CoinMark, DayMark } from './drawings';
import { type StreakDayCell, wordsOf } from './sessionData';

/** The colours of a strip on a dark card, and on a light one. */
export function useStripColors(darkTheme: boolean) {
  const { COLORS } = useTheme();
  return darkTheme
    ? {
        letter: COLORS.SUB_TEXT,
        bar: COLORS.GRAY_LIGHT,
        disc: COLORS.CAPE_COD,
        edge: COLORS.COD_GRAY,
        mark: COLORS.BLACK,
        badge: COLORS.MINE_SHAFT_LIGHT,
      }
    : {
        letter: COLORS.TEXT_LIGHT,
        bar: COLORS.BG_GHOST,
        disc: COLORS.WHITE,
        edge: COLORS.BG_GHOST,
        mark: COLORS.BG_GHOST,
        badge: COLORS.COIN_GREY,
      };
}

/** One day: a drawing on the line that joins them all, its coins, and its letter. */
export function DayCell({ cell, darkTheme }: { cell: StreakDayCell; darkTheme: boolean }) {
  const { LAYOUT, COLORS } = useTheme();
  const { GUTTER, DEVICE_WIDTH } = LAYOUT;
  const colors = useStripColors(darkTheme);
  const { kind, coins, day, fillStreakBar = false, isCurrentDay = false } = cell;
  // Whether the line from this day to the next is golden. A missed day's is, and so is that of a
  // day with coins, unless it is today, as the line goes no further yet. A ring's is not, and an
  // empty day's is golden only where `fillStreakBar` says so.
  const isFilled = kind === 'missed' || (kind === 'coins' ? !isCurrentDay : kind !== 'ring' && fillStreakBar);
  // Starts at the centre of the drawing, which is two gutters wide, and is centred on it in
  // height, since 0.15625 is half of 0.3125. It ends just short of the next day's centre, where
  // the next drawing covers it.
  const bar = {
    left: GUTTER,
    top: GUTTER - 0.15625 * GUTTER,
    width: 0.13 * DEVICE_WIDTH,
    height: 0.3125 * GUTTER,
    backgroundColor: isFilled ? COLORS.SUN : colors.bar,
  };
  // Covers the lowest 0.625 gutters of the drawing and hangs 0.375 below it, within the half
  // gutter kept free above the letter.
  const badge = {
    top: 1.375 * GUTTER,
    left: kind === 'coins' ? -GUTTER / 8 : 0,
    width: 2 * GUTTER,
    height: GUTTER,
    borderRadius: GUTTER / 2,
    backgroundColor: kind === 'coins' ? COLORS.COIN_GREY : colors.badge,
  };
  // A cell without a kind keeps its width and its label, so the days after it stay in place, but
  // shows no line, drawing or letter.
  return (
    <View accessible role="img" aria-label={wordsOf(cell)} style={{ width: 0.138 * DEVICE_WIDTH }}>
      {kind && <View style={[styles.over, bar]} />}
      <View style={[styles.drawing, { width: 2 * GUTTER, height: 2 * GUTTER }]}>
        {kind === 'coins' && <SVGImage SVGComponent={CoinMark} width={1.75 * GUTTER} />}
        {kind === 'ring' && <Ring cell={cell} colors={colors} />}
        {kind === 'empty' && (
          <Disc size={2 * GUTTER} color={colors.disc} edge={colors.edge}>
            <SVGImage SVGComponent={DayMark} width={GUTTER} fill={colors.mark} />
          </Disc>
        )}
        {kind === 'missed' && <Missed />}
      </View>
      {coins !== undefined && (
        <View style={[styles.over, styles.centred, badge]}>
          <Text size="small" color={COLORS.WHITE} align="center">
            {coins}
          </Text>
        </View>
      )}
      <View style={{ width: 2 * GUTTER, marginTop: GUTTER / 2 }}>
        <Text size="small" align="center" color={isCurrentDay ? COLORS.SUN : colors.letter}>
          {kind && day}
        </Text>
      </View>
    </View>
  );
}

type DiscProps = { size: number; color: string; edge?: string; children: ReactNode };

/**
 * A border lies inside the given size, so a disc with an edge is as large as one without.
 */
function Disc({ size, color, edge, children }: DiscProps) {
  const { GUTTER } = useTheme().LAYOUT;
  const look = { width: size, height: size, borderRadius: size / 2, backgroundColor: color };
  return (
    <View style={[styles.centred, look, edge !== undefined && { borderWidth: GUTTER / 8, borderColor: edge }]}>
      {children}
    </View>
  );
}

/** Today: the ring fills with each task. */
function Ring({ cell, colors }: { cell: StreakDayCell; colors: ReturnType<typeof useStripColors> }) {
  const { LAYOUT, COLORS } = useTheme();
  const { GUTTER } = LAYOUT;
  const { completedTasks: done = 0, totalTasks: total = 0 } = cell;
  // Stays between 0 and 1: 2 of 4 tasks give 0.5, more tasks than the total still give a full
  // ring, and a total of zero gives an empty one rather than a division by zero.
  const share = total > 0 ? Math.min(1, done / total) : 0;
  const width = GUTTER / 8;
  // A stroke is centred on its radius; without taking off half its width, the ring would be cut at
  // the border of the Svg.
  const radius = GUTTER - width / 2;
  const round = 2 * Math.PI * radius;
  const circle = { cx: GUTTER, cy: GUTTER, r: radius, fill: 'none', strokeWidth: width };
  // The golden arc is one dash as long as the share, followed by a gap of a full round, so no
  // second dash appears. With a gutter of 16 the radius is 15 and the round about 94.2; half the
  // tasks draw 47.1. A circle starts at its right, and the quarter turn back in `turned` moves
  // that start to the top.
  return (
    <View style={styles.centred}>
      <Svg width={2 * GUTTER} height={2 * GUTTER} style={styles.turned}>
        <Circle {...circle} stroke={colors.edge} />
        {share > 0 && <Circle {...circle} stroke={COLORS.SUN} strokeDasharray={[share * round, round]} />}
      </Svg>
      <View style={styles.over}>
        <Disc size={1.75 * GUTTER} color={colors.disc}>
          <SVGImage SVGComponent={DayMark} width={GUTTER} fill={colors.mark} />
        </Disc>
      </View>
    </View>
  );
}

/** Yesterday was left out: it jumps once. */
function Missed() {
  const { GUTTER } = useTheme().LAYOUT;
  const isFocused = useIsFocused();
  const jump = useSharedValue(0);
  useEffect(() => {
    // Waits until the screen is in view, so the jump isn't missed. The value then stays at 1:
    // coming back animates from 1 to 1, which shows nothing.
    if (isFocused) jump.set(withDelay(500, withTiming(1, { duration: 1200, easing: Easing.in(Easing.bounce) })));
  }, [isFocused, jump]);
  // Halfway the picture is 6 points lower and 1.8 times as large; it comes to rest at its full
  // size, 1 point lower.
  const style = useAnimatedStyle(() => ({
    transform: [
      { translateY: interpolate(jump.get(), [0, 0.5, 1], [0, 6, 1]) },
      { scale: interpolate(jump.get(), [0, 0.5, 1], [0.8, 1.8, 1]) },
    ],
  }));
  return (
    <Animated.View style={[{ marginTop: -GUTTER / 8 }, style]}>
      <RemoteImage {...WARNING_IMG} width={1.5 * GUTTER} height={1.375 * GUTTER} alt="" />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  over: { position: 'absolute' },
  centred: { alignItems: 'center', justifyContent: 'center' },
  drawing: { alignItems: 'center', justifyContent: 'center' },
  turned: { transform: [{ rotate: '-90deg' }] },
});
