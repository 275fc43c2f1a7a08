/*
 * Offers the familiar props of a `FlatList` without scrolling or recycling. Header, items with
 * their separators, the empty state and the footer follow each other in one flex container, in a
 * row or a column.
 */
import { type ComponentType, Fragment, type ReactNode } from 'react';
import { FlexView } from '../FlexView';

export type ListProps<Item> = {
  data: readonly Item[];
  renderItem: (entry: { index: number; item: Item }) => ReactNode;
  keyExtractor?: (item: Item, index: number) => string;
  /**
   * Stands between items only: three items get two of them.
   */
  ItemSeparatorComponent?: ComponentType;
  /**
   * Called as a plain function, unlike the other parts, which are mounted as components. Hooks
   * inside it would count as hooks of `List` itself.
   */
  ListHeaderComponent?: () => ReactNode;
  ListFooterComponent?: ComponentType;
  ListEmptyComponent?: ComponentType;
  horizontal?: boolean;
};

/**
 * An id of 0 is a valid key, '0'. Items without an id all get the same one, which React can't tell
 * apart, so lists of those need a `keyExtractor`.
 */
export const idOf = (item: unknown) => String((item as { id?: string | number } | null)?.id ?? 'oops');

/** Draws every item in place: for short lists. */
export function List<Item>(props: ListProps<Item>) {
  const { data, renderItem, keyExtractor = idOf, horizontal, ListHeaderComponent } = props;
  const { ItemSeparatorComponent: Between, ListEmptyComponent: Empty, ListFooterComponent: Footer } = props;
  return (
    <FlexView flexDirection={horizontal ? 'row' : 'column'}>
      {ListHeaderComponent?.()}
      {data.map((item, index) => (
        <Fragment key={keyExtractor(item, index)}>
          {renderItem({ index, item })}
          {Between && index < data.length - 1 && <Between />}
        </Fragment>
      ))}
      {data.length === 0 && Empty && <Empty />}
      {Footer && <Footer />}
    </FlexView>
  );
}
