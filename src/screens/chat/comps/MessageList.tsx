import { FlashList, type FlashListRef } from '@shopify/flash-list';
import { memo, useEffect, useEffectEvent, useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { Boundary } from '../../../components/boundary/Boundary';
import { ListCell } from '../../../components/lists/ListCell';
import { Separator } from '../../../components/Separator';
import { upsideDown } from '../../../device/upsideDown';
import { useTheme } from '../../../theme/useTheme';
import { type ChatMessage, typeOf } from '../../../utils/chat/messages';
import { type ChatRow, getFineData } from '../../../utils/chat/rows';
import { Message, type MessageProps } from '../messages/Message';

type Props = { messages: readonly ChatMessage[]; parentID: string; channelId: string; onEndReached: () => void };

/** Without the place in the list: each new message would draw all others again. */
const keyOf = (row: ChatRow) => `${typeOf(row)} ${row.timetoken}`;

/** A screenful in one piece: two rows at a time, as the list would begin, are ten layouts before anything is seen. */
const FIRST = { initialDrawBatchSize: 16 };

const Row = memo(({ item, ...sides }: MessageProps & { item: ChatRow }) => (
  <>
    <Boundary>
      <Message item={item} {...sides} />
    </Boundary>
    <Separator heightX={item.separatorX} />
  </>
));

/** The newest row stands at the bottom, and the list grows upwards. */
export function MessageList({ messages, parentID, channelId, onEndReached }: Props) {
  const rows = getFineData(messages, channelId);
  const { GUTTER } = useTheme().LAYOUT;
  const list = useRef<FlashListRef<ChatRow>>(null);
  useEffect(() => upsideDown.settle(list.current?.getScrollableNode()), []);

  // Whoever reads further up stays there when something new comes, unless it is their own.
  const [isAtNewest, setAtNewest] = useState(true);
  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
    setAtNewest(nativeEvent.contentOffset.y < 3 * GUTTER);
  const [newest] = rows;
  const newestKey = newest && keyOf(newest);
  const showOwn = useEffectEvent(() => {
    if (newest && (newest.uuid ?? parentID) === parentID) list.current?.scrollToTop({ animated: false });
  });
  useEffect(() => {
    if (newestKey) showOwn();
  }, [newestKey]);
  return (
    <FlashList
      ref={list}
      inverted
      overrideProps={FIRST}
      data={rows}
      CellRendererComponent={ListCell}
      renderItem={({ item }) => <Row item={item} parentID={parentID} channelId={channelId} />}
      keyExtractor={keyOf}
      getItemType={typeOf}
      keyboardDismissMode="on-drag"
      keyboardShouldPersistTaps="handled"
      onScroll={follow}
      maintainVisibleContentPosition={{ disabled: isAtNewest }}
      onEndReached={onEndReached}
      onEndReachedThreshold={0.5}
      // At the lower end: the tag above the homework button reaches so far into the list.
      ListHeaderComponent={<Separator heightX={0.7} />}
      ListFooterComponent={<Separator heightX={0.5} />}
      contentContainerStyle={{ paddingHorizontal: 0.5 * GUTTER }}
    />
  );
}
