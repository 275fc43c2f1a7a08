/*
 * Provides two visuals for the maths stage, each a row of picture tiles that slides sideways
 * through the disc. Both pass their own tile list to SlidingTiles, which drives the movement from
 * the progress given by useRounds. The row is much wider than the disc and relies on its parent to
 * centre and clip it, as Layer in MathOfferings does.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { Easing, useAnimatedStyle } from 'react-native-reanimated';
import { RemoteImage } from '../../../../components/RemoteImage';
import { useIsSeen } from '../../../../hooks/useIsSeen';
import { useRounds } from '../../../../hooks/useRounds';
import {
  LEARN_MATH_OFFERINGS_DATA_VISUAL_CARD_IMG,
  LEARN_MATH_OFFERINGS_HOUR_GLASS_IMG,
  LEARN_MATH_OFFERINGS_MATH_OF_CYBER_CARD_IMG,
  LEARN_MATH_OFFERINGS_MATH_OF_DECISION_CARD_IMG,
  LEARN_MATH_OFFERINGS_MATH_OF_UNIVERSE_CARD_IMG,
  LEARN_MATH_OFFERINGS_SHORT_PATH_IMG,
  LEARN_MATH_OFFERINGS_SUDOKU_IMG,
  LEARN_MATH_OFFERINGS_VOLUME_IMG,
  LEARN_MATH_OFFERINGS_VOVEVIVOZ_CARD_IMG,
  LEARN_MATH_OFFERINGS_WEIGHT_IMG,
} from '../../../../img';
import type { PictureRecord } from '../../../../img/picture';
import { useTheme } from '../../../../theme/useTheme';
import { getScaledImageByWidth } from '../../../../utils/sizes';

type Tile = { id: string; image: PictureRecord };
/**
 * A tuple with at least one member, so tiles[0] is known to exist when the size is taken from it.
 */
type Tiles = readonly [Tile, ...Tile[]];

const PRACTICAL_MATH_TILES: Tiles = [
  { id: 'vovevivoz', image: LEARN_MATH_OFFERINGS_VOVEVIVOZ_CARD_IMG },
  { id: 'decision', image: LEARN_MATH_OFFERINGS_MATH_OF_DECISION_CARD_IMG },
  { id: 'universe', image: LEARN_MATH_OFFERINGS_MATH_OF_UNIVERSE_CARD_IMG },
  { id: 'cyber', image: LEARN_MATH_OFFERINGS_MATH_OF_CYBER_CARD_IMG },
  { id: 'data-visual', image: LEARN_MATH_OFFERINGS_DATA_VISUAL_CARD_IMG },
];

const COMPETITIVE_MATH_TILES: Tiles = [
  { id: 'hourglass', image: LEARN_MATH_OFFERINGS_HOUR_GLASS_IMG },
  { id: 'value', image: LEARN_MATH_OFFERINGS_VOLUME_IMG },
  { id: 'short-path', image: LEARN_MATH_OFFERINGS_SHORT_PATH_IMG },
  { id: 'sudoku', image: LEARN_MATH_OFFERINGS_SUDOKU_IMG },
  { id: 'weight', image: LEARN_MATH_OFFERINGS_WEIGHT_IMG },
];

export const PracticalMathVisual = ({ width }: { width: number }) => (
  <SlidingTiles tiles={PRACTICAL_MATH_TILES} width={width} />
);
export const CompetitiveMathVisual = ({ width }: { width: number }) => (
  <SlidingTiles tiles={COMPETITIVE_MATH_TILES} width={width} />
);

/**
 * Slow at both ends and fastest in the middle of a round.
 */
const PACE = Easing.inOut(Easing.quad);

/** Pictures that pass by without end. */
function SlidingTiles({ tiles, width }: { tiles: Tiles; width: number }) {
  const { GUTTER } = useTheme().LAYOUT;
  const space = 0.375 * GUTTER;
  const rowWidth = tiles.length * width + 4 * space;
  // useIsSeen is handed to useRounds along with the length of a round, 7500 ms.
  const progress = useRounds(7500, useIsSeen());
  // Starts two tile widths to the right of the centred position, which brings the first of five
  // tiles near the middle, and ends 2.5 widths to the left, near the last one. With a width of
  // 100, a progress of 0 gives 200, 0.5 gives -25 and 1 gives -250. The factors suit five tiles; a
  // longer or shorter list needs others.
  const sliding = useAnimatedStyle(() => ({
    transform: [{ translateX: (2 - 4.5 * PACE(progress.get())) * width }],
  }));
  // Taken from the first picture and used for all of them, so the pictures in one list should
  // share its proportions.
  const size = getScaledImageByWidth(tiles[0].image, width);
  return (
    <Animated.View style={[styles.row, { width: rowWidth }, sliding]}>
      {tiles.map(({ id, image }, index) => (
        <View key={id} style={{ marginLeft: index > 0 ? 2 * space : 0 }}>
          <RemoteImage {...image} {...size} alt="" />
        </View>
      ))}
    </Animated.View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row' } });
