import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import { createContext, type Ref, use } from 'react';
import { ScrollView, type ScrollViewProps, View } from 'react-native';
import { useInsets } from '../../device/insets';
import { useFieldInSight } from '../../hooks/useFieldInSight';
import { useKeyboardHeight } from '../../hooks/useKeyboardHeight';
import { ListCell } from '../lists/ListCell';

/** A finger in the content drags the sheet away. */
export const DragsSheet = createContext(false);

function useOwnScroll() {
  if (use(DragsSheet)) throw new Error('What scrolls in a sheet needs `contentScrollable: true` there');
}

/** What scrolls in a sheet: it goes on behind the home bar, and ends above it. */
export function SheetScroll({ contentContainerStyle, children, ...rest }: ScrollViewProps) {
  useOwnScroll();
  const { bottom } = useInsets();
  const field = useFieldInSight(useKeyboardHeight() > 0);
  return (
    <ScrollView keyboardShouldPersistTaps="handled" {...rest} {...field} style={{ marginBottom: -bottom }}>
      <View style={contentContainerStyle}>{children}</View>
      <View style={{ height: bottom }} />
    </ScrollView>
  );
}

type ListProps<Item> = Omit<FlashListProps<Item>, 'style' | 'ListFooterComponent'> & { ref?: Ref<FlashListRef<Item>> };

/** The same for hundreds of rows, which are used again for others: nothing may be open or written in them. */
export function SheetList<Item>(props: ListProps<Item>) {
  useOwnScroll();
  const { bottom } = useInsets();
  return (
    <FlashList
      CellRendererComponent={ListCell}
      keyboardShouldPersistTaps="handled"
      {...props}
      style={{ marginBottom: -bottom }}
      ListFooterComponent={<View style={{ height: bottom }} />}
    />
  );
}
