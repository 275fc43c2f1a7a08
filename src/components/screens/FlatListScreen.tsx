import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import type { ReactNode, Ref } from 'react';
import { StyleSheet } from 'react-native';
import { RefreshControl } from '../../device/RefreshControl';
import { Frame, type FrameProps, splitProps } from './comps/Frame';
import { idKeyExtractor, uniqueKeys } from './keys';

type ListProps<Item> = Omit<FlashListProps<Item>, 'data' | 'onRefresh' | 'refreshing'> & {
  /** Called only while there is something to show. */
  getData: () => readonly Item[];
  /** Puts a short list in the middle. */
  centerContent?: boolean;
  ref?: Ref<FlashListRef<Item>>;
};

type Props<Item> = FrameProps &
  Omit<ListProps<Item>, 'refreshControl'> & {
    /** What stands below the list, such as a button. */
    renderSiblings?: () => ReactNode;
    /** Pull to refresh. */
    refreshable?: boolean;
  };

export function FlatListScreen<Item>(props: Props<Item>) {
  const [frame, { renderSiblings, refreshable, ...list }] = splitProps(props);
  return (
    <Frame
      {...frame}
      renderBody={(refresh) => (
        <>
          <ItemList
            {...list}
            refreshControl={refreshable ? <RefreshControl refreshing={false} onRefresh={refresh} /> : undefined}
          />
          {renderSiblings?.()}
        </>
      )}
    />
  );
}

function ItemList<Item>({ getData, centerContent, keyExtractor = idKeyExtractor, ...list }: ListProps<Item>) {
  const data = getData();
  const keys = uniqueKeys(data, keyExtractor);
  return (
    <FlashList
      contentContainerStyle={[styles.content, centerContent && styles.centred]}
      showsVerticalScrollIndicator={false}
      {...list}
      data={data}
      keyExtractor={(_, index) => keys[index] ?? String(index)}
    />
  );
}

const styles = StyleSheet.create({ content: { flexGrow: 1 }, centred: { justifyContent: 'center' } });
