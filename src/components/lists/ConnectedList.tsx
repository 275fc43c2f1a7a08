import { StyleSheet, View } from 'react-native';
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

export function ConnectedList<Item>(props: Props<Item>) {
  const { elementWidth, connectorThickness, connectorColor, maskColor, dashed, connectorDashLength, ...others } = props;
  const { top = 0, masking = true, itemsCentered = true, ...list } = others;
  const { CLRS } = useTheme();
  const last = list.data.length - 1;
  if (last < 1) return <List {...list} />;

  const place = { width: connectorThickness, left: (elementWidth - connectorThickness) / 2 };
  const mask = (from: number | '50%' | '-50%') => (
    <View style={[styles.line, place, { top: from, backgroundColor: CLRS[maskColor] }]} />
  );
  return (
    <View>
      <View style={[styles.line, place, { top }]}>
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
            {entry.index === 0 && itemsCentered && mask('-50%')}
            {entry.index === last && masking && mask(itemsCentered ? '50%' : top)}
            {list.renderItem(entry)}
          </View>
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  line: { position: 'absolute', height: '100%' },
  solid: { flexGrow: 1 },
});
