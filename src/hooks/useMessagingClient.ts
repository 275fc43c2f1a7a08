import type PubNub from 'pubnub';
import { createContext, use } from 'react';

export const MessagingClient = createContext<PubNub | null>(null);

/** The signed-in parent's line to the chat service, or nobody's; null for the moment until its code is there. */
export const useMessagingClient = () => use(MessagingClient);
