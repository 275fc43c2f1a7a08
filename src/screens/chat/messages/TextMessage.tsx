/*
 * Draws a text message in a bubble with its details below, on the side and in the colours that
 * Bubble and BubbleText choose by whether the parent sent it.
 */
import { View } from 'react-native';
import { useTheme } from '../../../theme/useTheme';
import { Bubble } from './Bubble';
import { BubbleText } from './BubbleText';
import type { MessageProps } from './Message';
import { MessageDetails } from './MessageDetails';

/**
 * A share of the container's width: where that is 400, a bubble grows to 312 at most.
 */
const WIDEST = 0.78;

export function TextMessage({ item, parentID, channelId }: MessageProps) {
  const { CONTAINER_WIDTH, GUTTER } = useTheme().LAYOUT;
  const text = item.message.content?.trim();
  const sentBySelf = item.uuid === parentID;
  // The text was trimmed before, so content of nothing but blanks draws no empty bubble either.
  if (!text) return null;
  return (
    <Bubble sentBySelf={sentBySelf} maxWidth={WIDEST * CONTAINER_WIDTH}>
      <View style={{ padding: 0.5 * GUTTER }}>
        <BubbleText text={text} sentBySelf={sentBySelf} />
      </View>
      <MessageDetails currentMsgTT={Number(item.timetoken)} sentBySelf={sentBySelf} channelId={channelId} text={text} />
    </Bubble>
  );
}
