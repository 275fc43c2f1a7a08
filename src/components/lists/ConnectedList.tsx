import { type DimensionValue, StyleSheet, View } from 'react-native';
import type { ColorName } from '../../theme/clrs';
import { useTheme } from '../../theme/useTheme';
import { DashedLine } from './DashedLine';
import { List, type ListProps } from './List';

type Props<Item> = Omit<ListProps<Item>, 'horizontal'> & {
  /** Of the column in which each item draws its node; the connector runs down its middle. */
  elementWidth: number;
  connectorThickness: number;
  connectorColor: ColorName;
  /** The background behind the list: it hides the connector beyond the first and the last node. */
  maskColor: ColorName;
  dashed?: boolean;
  connectorDashLength?: number;
  /** Where the connector begins, from the top of the list. */
  top?: number;
  masking?: boolean;
  /** Nodes stand at the middle of their items. */
  itemsCentered?: boolean;
};

export function ConnectedList<Item>({
  elementWidth,
  connectorThickness,
  connectorColor,
  maskColor,
  dashed,
  connectorDashLength,
  top = 0,
  masking = true,
  itemsCentered = true,
  ...list
}: Props<Item>) {
  const { CLRS } = useTheme();
  const last = list.data.length - 1;
  if (last < 1) return <List {...list} />;

  const place = { width: connectorThickness, left: (elementWidth - connectorThickness) / 2 };
  // Only a header or footer may have the connector behind it, too: beyond them the mask would cover other things.
  const mask = (top: DimensionValue, bottom: DimensionValue) => (
    <View style={[styles.line, place, { top, bottom, backgroundColor: CLRS[maskColor] }]} />
  );
  return (
    <View>
      <View style={[styles.line, place, { top, bottom: 0 }]}>
        {dashed ? (
          <DashedLine thickness={connectorThickness} color={connectorColor} dashLength={connectorDashLength} />
        ) : (
          <View style={[styles.solid, { backgroundColor: CLRS[connectorColor] }]} />
        )}
      </View>
      <List
        {...list}
        renderItem={(entry) => (
          <View>
            {entry.index === 0 && itemsCentered && mask(list.ListHeaderComponent ? '-50%' : 0, '50%')}
            {entry.index === last &&
              masking &&
              mask(itemsCentered ? '50%' : top, list.ListFooterComponent ? '-50%' : 0)}
            {list.renderItem(entry)}
          </View>
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  line: { position: 'absolute' },
  solid: { flexGrow: 1 },
});
