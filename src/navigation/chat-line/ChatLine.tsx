import { PubNubListener } from './PubNubListener';

/** What the chats do while none of them is open. */
export const ChatLine = () => <PubNubListener />;
