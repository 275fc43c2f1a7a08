/*
 * Draws items as pages that snap to the screen's width, above a row of dots that shows the current
 * page. Scrolling writes the offset into a shared value, from which the active dot's place is
 * reckoned, so no render is needed while the finger moves. The resting dots are a plain `List`
 * over the same data; the active one is a single view laid over them.
 */
import { type FlatListProps, StyleSheet, View } from 'react-native';
import Animated, { useAnimatedScrollHandler, useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { snapping } from '../../device/snapping';
import { COLORS } from '../../theme/colors';
import { LAYOUT } from '../../theme/layout';
import { toRGBA } from '../../theme/toRGBA';
import { useTheme } from '../../theme/useTheme';
import { Container } from '../Container';
import { Separator } from '../older/Separator';
import { idOf, List } from './List';

type Props<Item> = {
  data: readonly Item[];
  renderItem: NonNullable<FlatListProps<Item>['renderItem']>;
  /**
   * Used for the pages and for the dots. The default `idOf` gives the same key to all items
   * without an id, so such items need an extractor of their own.
   */
  keyExtractor?: (item: Item, index: number) => string;
  paginatorGapWidth?: number;
  paginatorSize?: number;
  paginatorSeparatorWidth?: number;
  /** Colour values. */
  paginatorColor?: string;
  paginatorActiveColor?: string;
};

const { GUTTER } = LAYOUT;
/**
 * The dots' measures follow the gutter: one of 16 gives dots of 10 with 8 between them.
 */
const SIZE = 0.625 * GUTTER;
const BETWEEN = 0.5 * GUTTER;
const DOT = toRGBA(COLORS.BLACK, 0.12) ?? COLORS.BLACK;
const ACTIVE_DOT = toRGBA(COLORS.BLACK, 0.3) ?? COLORS.BLACK;

/** Pages as wide as the screen, and a dot for each; the active dot slides along with the finger. */
export function CarouselPaginated<Item>(props: Props<Item>) {
  const { data, renderItem, keyExtractor = idOf, paginatorGapWidth = GUTTER } = props;
  const { paginatorSize: size = SIZE, paginatorSeparatorWidth: between = BETWEEN } = props;
  const { paginatorColor = DOT, paginatorActiveColor = ACTIVE_DOT } = props;
  // Page width, snap offsets and the dot's travel all rest on this one number; if one of them used
  // another, the dot would drift away from its page.
  const width = useTheme().LAYOUT.DEVICE_WIDTH;
  const scrolled = useSharedValue(0);
  const follow = useAnimatedScrollHandler(({ contentOffset }) => scrolled.set(contentOffset.x));
  // One page of scrolling moves the dot by one dot and one gap. With a width of 400, dots of 10
  // and gaps of 8, an offset of 600 gives 1.5 * 18 = 27, halfway between the second dot and the
  // third.
  const sliding = useAnimatedStyle(() => ({
    transform: [{ translateX: (scrolled.get() / width) * (size + between) }],
  }));
  // Has to stay below the hooks, which must run in the same order at every render, also when the
  // data becomes empty.
  if (data.length === 0) return null;

  // Shared by the resting dots and the active one, so that it covers them exactly.
  const dot = { width: size, height: size, borderRadius: size / 2 };
  return (
    <View>
      <Animated.FlatList
        horizontal
        data={data}
        keyExtractor={keyExtractor}
        renderItem={(entry) => (
          <View style={[{ width }, snapping.item(0)]}>
            <Container>{renderItem(entry)}</Container>
          </View>
        )}
        showsHorizontalScrollIndicator={false}
        decelerationRate="fast"
        snapToOffsets={data.map((_, index) => index * width)}
        onScroll={follow}
        style={[styles.pages, snapping.row]}
      />
      <Separator height={paginatorGapWidth} transparent />
      <View style={styles.dots}>
        <List
          horizontal
          data={data}
          keyExtractor={keyExtractor}
          renderItem={() => <View style={[dot, { backgroundColor: paginatorColor }]} />}
          ItemSeparatorComponent={() => <View style={{ width: between }} />}
        />
        <Animated.View style={[styles.active, dot, { backgroundColor: paginatorActiveColor }, sliding]} />
      </View>
    </View>
  );
}

/**
 * `alignSelf` makes the row of dots only as wide as its content. The active dot's `left: 0` is
 * therefore the first dot's place, not the edge of the screen.
 */
const styles = StyleSheet.create({
  pages: { flexGrow: 0 },
  dots: { alignSelf: 'center' },
  active: { position: 'absolute', top: 0, left: 0 },
});
