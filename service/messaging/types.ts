/** What an event is about: a message has none. */
export const KINDS = { OBJECT: 2, ACTION: 3, FILE: 4 } as const;

export type Event = {
  token: string;
  channel: string;
  uuid: string;
  kind?: number;
  content: unknown;
  customType?: string;
};
export type Action = { type: string; value: string; uuid: string; messageTimetoken: string; actionTimetoken: string };
export type Message = Event & { meta?: unknown; actions: Action[] };
/** What somebody has said, and when, in milliseconds. */
export type Said = Omit<Message, 'token' | 'actions'> & { at: number; readBy?: string };
export type Channel = { id: string; name: string | null; custom: unknown; updated: string; eTag: string };
