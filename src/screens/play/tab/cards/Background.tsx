/*
 * Draws the scenery of the main card: a clipped dark frame with a star burst in its corner and, as
 * a separate layer for the cards to place first, the rocket with its smoke. Both take their
 * heights from `playCards`, so a card with the snack bar has to pass the flag to the rocket as
 * well as the frame.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { RemoteImage } from '../../../../components/RemoteImage';
import { INNER_SMOKE_IMG, OUTER_SMOKE_IMG, ROCKET_WITH_FLAMES_IMG, STAR_BURST_2_IMG } from '../../../../img';
import { useTheme } from '../../../../theme/useTheme';
import { getScaledImageByWidth } from '../../../../utils/sizes';
import { getCardHeight, getSnackBarHeight } from '../playCards';

type Props = PropsWithChildren<{ addSnackBarHeight?: boolean }>;

/** The dark card keeps its proportions at every width. */
export function Background({ addSnackBarHeight = false, children }: Props) {
  const { LAYOUT, CLRS } = useTheme();
  const { GUTTER, DEVICE_WIDTH } = LAYOUT;
  // A width of 375 gives 404, or about 480 with the snack bar.
  const height = getCardHeight(DEVICE_WIDTH) + (addSnackBarHeight ? getSnackBarHeight(DEVICE_WIDTH) : 0);
  // The star is larger than its corner and is cut off by the frame: with a gutter of 16 it
  // measures 300 and starts 100 above the top.
  const size = 18.75 * GUTTER;
  return (
    <View style={[styles.clipped, { height }]}>
      <View style={[styles.over, { top: -6.25 * GUTTER, right: -6.875 * GUTTER }]}>
        <RemoteImage {...STAR_BURST_2_IMG} width={size} height={size} tintColor={CLRS.REAL_BLACK_30} alt="" />
      </View>
      {children}
    </View>
  );
}

/** Flies off behind the card's texts. */
export function Rocket({ addSnackBarHeight = false }: { addSnackBarHeight?: boolean }) {
  const { GUTTER, DEVICE_WIDTH } = useTheme().LAYOUT;
  const height = getCardHeight(DEVICE_WIDTH);
  // The snack bar moves the frame's bottom down, so the smoke is raised by as much to stay in
  // place behind the texts. At 375 the outer smoke ends 37 below the frame instead of 113.
  const raised = addSnackBarHeight ? getSnackBarHeight(DEVICE_WIDTH) : 0;
  const rocket = getScaledImageByWidth(ROCKET_WITH_FLAMES_IMG, DEVICE_WIDTH);
  const inner = getScaledImageByWidth(INNER_SMOKE_IMG, 0.74 * DEVICE_WIDTH);
  const outer = getScaledImageByWidth(OUTER_SMOKE_IMG, 0.85 * DEVICE_WIDTH);
  return (
    <View style={[StyleSheet.absoluteFill, styles.clipped, styles.untouched]}>
      <View style={[styles.over, { left: 0, bottom: raised - 0.28 * height }]}>
        <RemoteImage {...OUTER_SMOKE_IMG} {...outer} alt="" />
      </View>
      <View style={[styles.over, { top: 0.75 * GUTTER, right: 0 }]}>
        <RemoteImage {...ROCKET_WITH_FLAMES_IMG} {...rocket} alt="" />
      </View>
      <View style={[styles.over, { left: 0, bottom: raised - 0.65 * height }]}>
        <RemoteImage {...INNER_SMOKE_IMG} {...inner} alt="" />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  clipped: { overflow: 'hidden' },
  over: { position: 'absolute' },
  untouched: { pointerEvents: 'none' },
});
