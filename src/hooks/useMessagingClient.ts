import type PubNub from 'pubnub';
import { createContext, use } from 'react';

export const MessagingClient = createContext<PubNub | null>(null);

/** The signed-in parent's line to the chat service; null for the moment until it is there, and when signed out. */
export const useMessagingClient = () => use(MessagingClient);
