import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import type { ReactNode, Ref } from 'react';
import { StyleSheet } from 'react-native';
import { Drawn } from './comps/Drawn';
import { Frame, type FrameProps, splitProps } from './comps/Frame';
import { pullToRefresh } from './comps/pullToRefresh';
import { idKeyExtractor, uniqueKeys } from './keys';

type ContentProps<Item> = Omit<FlashListProps<Item>, 'data' | 'onRefresh' | 'refreshControl' | 'refreshing'> & {
  /** Called only while there is something to show. */
  getData: () => readonly Item[];
  /** What stands below the list, such as a button. */
  renderSiblings?: () => ReactNode;
  /** Pull to refresh. */
  refreshable?: boolean;
  /** Puts a short list in the middle. */
  centerContent?: boolean;
  ref?: Ref<FlashListRef<Item>>;
};

export function FlatListScreen<Item>(props: FrameProps & ContentProps<Item>) {
  const [frame, content] = splitProps(props);
  return <Frame {...frame} renderBody={(refresh) => <FlatListContent {...content} refresh={refresh} />} />;
}

function FlatListContent<Item>(props: ContentProps<Item> & { refresh: () => void }) {
  const { getData, renderSiblings, refreshable = false, refresh, centerContent, ...list } = props;
  const { keyExtractor = idKeyExtractor } = list;
  const data = getData();
  const keys = uniqueKeys(data, keyExtractor);
  return (
    <>
      <FlashList
        contentContainerStyle={[styles.content, centerContent && styles.centred]}
        showsVerticalScrollIndicator={false}
        {...list}
        data={data}
        keyExtractor={(_, index) => keys[index] ?? String(index)}
        refreshControl={pullToRefresh(refreshable && refresh)}
      />
      {renderSiblings && <Drawn render={renderSiblings} />}
    </>
  );
}

const styles = StyleSheet.create({ content: { flexGrow: 1 }, centred: { justifyContent: 'center' } });
