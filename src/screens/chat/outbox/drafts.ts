import { useSyncExternalStore } from 'react';
import type { AppStore } from '../../../store/createStore';
import { textWaits } from '../../../store/slices/chat/actions';
import type { Chat, WaitingText } from '../../../store/slices/chat/chats';
import { noteCut, withoutCut } from './lateKeys';

export type Sending = WaitingText & {
  /** The network swallowed it: it waits for the line, and may have arrived all the same. */
  isSwallowed?: boolean;
  /** The parent has changed or deleted it before it was known to have arrived: nothing sends it again. */
  isTakenBack?: boolean;
};

type Draft = {
  text: string;
  sending?: Sending;
  /** The field still begins with what is on its way. */
  isAhead?: boolean;
};

const EMPTY: Draft = { text: '' };

// Whoever goes back while the line is cut finds the text again, as it stood.
const drafts = new Map<string, Draft>();
const listeners = new Set<() => void>();

const draftOf = (channel: string) => drafts.get(channel) ?? EMPTY;

function change(channel: string, draft: Draft) {
  drafts.set(channel, draft);
  for (const listener of listeners) listener();
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

export const useDraft = (channel: string) => useSyncExternalStore(subscribe, () => draftOf(channel));

/** Whoever changes the words that wait takes them back: what then stands in the field waits for the next press. */
export function write(channel: string, field: string) {
  const text = withoutCut(channel, field);
  const { sending, isAhead } = draftOf(channel);
  const isTakenBack = Boolean(sending && isAhead && !text.startsWith(sending.text));
  if (!isTakenBack) change(channel, { text, sending, isAhead });
  else if (sending?.isSwallowed) change(channel, { text });
  else change(channel, { text, sending: sending && { ...sending, isTakenBack } });
}

export const wasTakenBack = (channel: string) => Boolean(draftOf(channel).sending?.isTakenBack);

export const begin = (channel: string, sending: Sending) =>
  change(channel, { text: draftOf(channel).text, sending, isAhead: true });

/** What an earlier run of the app had begun to send stands in the field again until it arrives, and the rest with it. */
export function restore(channel: string, { text: waiting, rest = '' }: Pick<Chat, 'text' | 'rest'>) {
  const { text, sending } = draftOf(channel);
  if (sending) return;
  if (waiting)
    change(channel, {
      text: text || waiting.text + rest,
      sending: { ...waiting, isSwallowed: true },
      isAhead: !text,
    });
  else if (rest && !text) change(channel, { text: rest });
}

/** Stores what waits, and what stands in the field behind it. A field where nothing has waited isn't stored. */
export function keepDraft({ getState, dispatch }: Pick<AppStore, 'getState' | 'dispatch'>, channel: string) {
  const { text, sending, isAhead } = draftOf(channel);
  const kept = getState().chats[channel];
  if (!sending && !kept?.text && !kept?.rest) return;
  const waiting = sending?.isTakenBack ? undefined : sending;
  const rest = (waiting && isAhead ? text.slice(waiting.text.length) : text) || undefined;
  if (waiting?.id === kept?.text?.id && rest === kept?.rest) return;
  dispatch(textWaits(channel, waiting && { id: waiting.id, text: waiting.text, after: waiting.after }, rest));
}

/** Hands out what waits for the line, once. */
export function takeSwallowed(channel: string): Sending | undefined {
  const draft = draftOf(channel);
  const { sending } = draft;
  if (!sending?.isSwallowed) return undefined;
  change(channel, { ...draft, sending: { ...sending, isSwallowed: false } });
  return sending;
}

export function swallowed(channel: string, sending: Sending) {
  const draft = draftOf(channel);
  change(
    channel,
    wasTakenBack(channel) ? { text: draft.text } : { ...draft, sending: { ...sending, isSwallowed: true } },
  );
}

/** What stands in the field can be sent by hand. */
export const refused = (channel: string) => change(channel, { text: draftOf(channel).text });

/** Takes what has arrived out of the field, and nothing else. */
export function arrived(channel: string) {
  const { text, sending, isAhead } = draftOf(channel);
  if (sending && isAhead) noteCut(channel, sending.text, text);
  const rest = sending && isAhead ? text.slice(sending.text.length) : text;
  change(channel, { text: rest.trim() ? rest : '' });
}
