/*
 * Puts header, items or the empty view, and footer one after another in a fragment, so that the
 * parent lays them out as its own children.
 */
import { type ComponentType, Fragment, type ReactNode } from 'react';

type Props<Item> = {
  data: readonly Item[];
  renderItem: (entry: { index: number; item: Item }) => ReactNode;
  keyExtractor?: (item: Item, index: number) => string | number;
  ItemSeparatorComponent?: ComponentType;
  ListHeaderComponent?: () => ReactNode;
  ListFooterComponent?: ComponentType;
  ListEmptyComponent?: ComponentType;
};

/**
 * Without a `keyExtractor` each item needs an `id` of its own, as React tells the rows apart by
 * it; the cast lets items without one compile.
 */
const idOf = (item: unknown) => (item as { id: string | number }).id;

/** Draws every item in place: for short lists inside a scrolling screen. */
export function List<Item>(props: Props<Item>) {
  const { data, renderItem, keyExtractor = idOf, ListHeaderComponent, ListFooterComponent: Footer } = props;
  // The separator stands between items only: three items get two, and a single one gets none.
  const { ItemSeparatorComponent: Between, ListEmptyComponent: Empty } = props;
  return (
    <>
      {ListHeaderComponent?.()}
      {data.length === 0 && Empty && <Empty />}
      {data.map((item, index) => (
        <Fragment key={keyExtractor(item, index)}>
          {renderItem({ index, item })}
          {Between && index < data.length - 1 && <Between />}
        </Fragment>
      ))}
      {Footer && <Footer />}
    </>
  );
}
