import { FlashList, type FlashListRef } from '@shopify/flash-list';
import { memo, useEffect, useRef } from 'react';
import { Separator } from '../../../components/Separator';
import { upsideDown } from '../../../device/upsideDown';
import { useTheme } from '../../../theme/useTheme';
import { typeOf } from '../../../utils/chat/messages';
import type { ChatRow } from '../../../utils/chat/rows';
import { Message, type MessageProps } from '../messages/Message';

type Props = { rows: ChatRow[]; parentID: string; channelId: string; onEndReached: () => void };

/** Without the place in the list: each new message would draw all others again. */
const keyOf = (row: ChatRow) => `${typeOf(row)} ${row.timetoken}`;

const Row = memo(({ item, ...sides }: MessageProps & { item: ChatRow }) => (
  <>
    <Message item={item} {...sides} />
    <Separator heightX={item.separatorX} />
  </>
));

/** The newest row stands at the bottom, and the list grows upwards. */
export function MessageList({ rows, parentID, channelId, onEndReached }: Props) {
  const { GUTTER } = useTheme().LAYOUT;
  const list = useRef<FlashListRef<ChatRow>>(null);
  useEffect(() => upsideDown.settle(list.current?.getScrollableNode()), []);
  return (
    <FlashList
      ref={list}
      inverted
      data={rows}
      renderItem={({ item }) => <Row item={item} parentID={parentID} channelId={channelId} />}
      keyExtractor={keyOf}
      getItemType={typeOf}
      keyboardDismissMode="on-drag"
      keyboardShouldPersistTaps="handled"
      onEndReached={onEndReached}
      onEndReachedThreshold={0.5}
      ListFooterComponent={<Separator heightX={0.5} />}
      contentContainerStyle={{ paddingHorizontal: 0.5 * GUTTER }}
    />
  );
}
