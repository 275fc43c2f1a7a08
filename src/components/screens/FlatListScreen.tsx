import { memo, type ReactNode, type Ref } from 'react';
import { FlatList, type FlatListProps, type ListRenderItemInfo, StyleSheet } from 'react-native';
import { Siblings, useEndStyle } from './comps/end';
import { Frame, type FrameProps, splitProps } from './comps/Frame';
import { pullToRefresh } from './comps/pullToRefresh';
import { idKeyExtractor, uniqueKeys } from './keys';
import type { Resource } from './renderState';
import { useLoadMore } from './useLoadMore';

type ContentProps<Item> = Omit<
  FlatListProps<Item>,
  'data' | 'renderItem' | 'onRefresh' | 'refreshControl' | 'refreshing' | keyof ReturnType<typeof useLoadMore>
> & {
  renderItem: (row: ListRenderItemInfo<Item>) => ReactNode;
  /** Called only while there is something to show. */
  getData: () => readonly Item[];
  /** What stands below the list, such as a button. */
  renderSiblings?: () => ReactNode;
  /** Asks for more rows, while there are any: called for as long as the end of the list is in sight. */
  loadMore?: () => void;
  /** Pull to refresh. */
  refreshable?: boolean;
  /** Puts a short list in the middle. */
  centerContent?: boolean;
  ref?: Ref<FlatList<Item>>;
};

export function FlatListScreen<Item>(props: FrameProps & ContentProps<Item>) {
  const [frame, content] = splitProps(props);
  return (
    <Frame
      {...frame}
      renderBody={(refresh) => <FlatListContent {...content} resource={frame.resource} refresh={refresh} />}
    />
  );
}

function FlatListContent<Item>(props: ContentProps<Item> & { resource: Resource; refresh: () => void }) {
  const { getData, renderItem, renderSiblings, loadMore, resource, ...others } = props;
  const { refreshable = false, refresh, centerContent, ...list } = others;
  const { keyExtractor = idKeyExtractor } = list;
  // Stretched to the window, a short list that grows would keep its length, and report its end no more.
  const { contentContainerStyle = [!loadMore && styles.content, centerContent && styles.centred] } = list;
  const endStyle = useEndStyle(contentContainerStyle, !renderSiblings);
  const data = getData();
  const keys = uniqueKeys(data, keyExtractor);
  const ending = useLoadMore({ lastKey: keys.at(-1), resource, loadMore });
  return (
    <>
      {/* No list that recycles its rows: what somebody opened or wrote in one would turn up in another. */}
      <FlatList
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        {...list}
        {...ending}
        contentContainerStyle={endStyle}
        data={data}
        renderItem={(row) => <Row {...row} renderItem={renderItem} extraData={list.extraData} />}
        keyExtractor={(_, index) => keys[index] ?? String(index)}
        refreshControl={pullToRefresh(refreshable && refresh)}
      />
      {renderSiblings && <Siblings render={renderSiblings} />}
    </>
  );
}

type RowProps<Item> = ListRenderItemInfo<Item> & Pick<ContentProps<Item>, 'renderItem' | 'extraData'>;

/** Drawn again only when it is handed something new, not whenever the list is. */
const Row = memo(({ renderItem, ...row }: RowProps<unknown>) => renderItem(row)) as <Item>(
  props: RowProps<Item>,
) => ReactNode;

const styles = StyleSheet.create({ content: { flexGrow: 1 }, centred: { justifyContent: 'center' } });
