import { ChatOutbox } from '../../screens/chat/outbox/ChatOutbox';
import { PubNubListener } from './PubNubListener';

/** What the chats do while none of them is open. */
export const ChatLine = () => (
  <>
    <PubNubListener />
    <ChatOutbox />
  </>
);
