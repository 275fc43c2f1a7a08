/*
 * Lays out tiles side by side in a single row, giving each the same width and leaving its content
 * to the caller's renderTile. Nothing wraps or cuts the data here, so the caller must pass no more
 * items than fit.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Container } from '../../../components/Container';
import { useItemDimension } from '../../../hooks/useItemDimension';

type Props<Item> = { data: readonly Item[]; renderTile: (item: Item) => ReactNode };

/** Three fixed columns: a short row begins at the left like a full one. */
export function TileRow<Item extends { name?: string }>({ data, renderTile }: Props<Item>) {
  // Each tile has a COL_GUTTER on both sides, and the row's negative margin takes back the outer
  // two: tiles stand two gutters apart while the first begins at the container's edge. Names serve
  // as keys, so they must differ within a row.
  const { BTN_WIDTH, COL_GUTTER } = useItemDimension();
  return (
    <Container inherit={false} gutterX={1.5}>
      <View style={[styles.row, { marginHorizontal: -COL_GUTTER }]}>
        {data.map((item, column) => (
          <View key={item.name ?? column} style={{ width: BTN_WIDTH, marginHorizontal: COL_GUTTER }}>
            {renderTile(item)}
          </View>
        ))}
      </View>
    </Container>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row' } });
