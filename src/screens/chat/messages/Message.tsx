/*
 * Chooses the component for a row of the chat by the type that `typeOf` finds, and hands it the
 * props unchanged. A new kind of row needs an entry in the table, or it is drawn as text.
 */
import type { ComponentType } from 'react';
import { type ChatMessage, MSG_TYPES, typeOf } from '../../../utils/chat/messages';
import { ImageUrlMessage } from './ImageUrlMessage';
import { PlaceholderImage } from './PlaceholderImage';
import { SectionHeader } from './SectionHeader';
import { TextMessage } from './TextMessage';
import { WaitingQuestion } from './WaitingQuestion';

/**
 * Every view in the table takes these same props.
 */
export type MessageProps = { item: ChatMessage; parentID: string; channelId: string };

const VIEWS: { [type: number]: ComponentType<MessageProps> | undefined } = {
  // Draws nothing. Without this entry the row would fall through to `TextMessage` and show up.
  [MSG_TYPES.DUMMY_NOTIFICATION]: () => null,
  [MSG_TYPES.SECTION_HEADER]: SectionHeader,
  [MSG_TYPES.PLACEHOLDER_IMAGE]: PlaceholderImage,
  [MSG_TYPES.PLACEHOLDER_HOMEWORK]: WaitingQuestion,
  [MSG_TYPES.IMAGE]: ImageUrlMessage,
  [MSG_TYPES.IMAGEURL_TEXT]: ImageUrlMessage,
  [MSG_TYPES.IMAGEURL]: ImageUrlMessage,
  [MSG_TYPES.REPLIED_WITH_IMAGE]: ImageUrlMessage,
  [MSG_TYPES.REPLIED_WITH_IMAGE_TEXT]: ImageUrlMessage,
};

/** A row of the chat. What no view knows is a text. */
export function Message(props: MessageProps) {
  const View = VIEWS[typeOf(props.item)] ?? TextMessage;
  return <View {...props} />;
}
