import { FlatList, type FlatListProps, StyleSheet, View } from 'react-native';
import { snapping } from '../../device/snapping';
import { getSnapOffsets } from './snapOffsets';

type Props<Item> = Omit<FlatListProps<Item>, 'data' | 'renderItem'> & {
  data?: readonly Item[];
  renderItem: NonNullable<FlatListProps<Item>['renderItem']>;
  /** Every item has to be this wide. */
  itemWidth: number;
  separatorWidth?: number;
  /** How far the column that the carousel lines up with lies from its left edge. */
  leftInset?: number;
  leftPadding?: number;
  rightPadding?: number;
};

/** Scrolls sideways and comes to rest where an item begins. The items are all as high as the tallest. */
export function Carousel<Item>({
  data = [],
  renderItem,
  itemWidth,
  separatorWidth = 0,
  leftInset = 0,
  leftPadding = 0,
  rightPadding = 0,
  style,
  ...rest
}: Props<Item>) {
  if (data.length === 0) return null;
  const space = (width: number) => <View style={{ width }} />;
  const restsAt = (index: number) => leftInset + (index === 0 ? leftPadding : separatorWidth);
  return (
    <FlatList
      horizontal
      data={data}
      renderItem={(entry) => (
        <View style={[styles.item, snapping.item(restsAt(entry.index))]}>{renderItem(entry)}</View>
      )}
      showsHorizontalScrollIndicator={false}
      decelerationRate="fast"
      snapToOffsets={getSnapOffsets(data.length, { itemWidth, separatorWidth, leftPadding })}
      ListHeaderComponent={space(leftPadding + leftInset)}
      ItemSeparatorComponent={() => space(separatorWidth)}
      ListFooterComponent={space(rightPadding)}
      {...rest}
      style={[styles.list, snapping.row, style]}
    />
  );
}

const styles = StyleSheet.create({ list: { flexGrow: 0 }, item: { flexDirection: 'row' } });
