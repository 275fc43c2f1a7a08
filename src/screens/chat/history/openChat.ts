import { appState } from '../../../device/appState';
import { whenBack } from '../../../store/slices/chat/whenBack';
import { makeHistory, type OpenChat } from './history';
import { makeReceipts } from './receipts';

/** Keeps an open chat complete, and its ticks and counts in step with it, until it is closed. */
export function openChat(chat: OpenChat) {
  const { client, store, channel } = chat;
  const history = makeHistory(chat);
  const receipts = makeReceipts(chat);
  let isClosed = false;

  const fetchMissed = () =>
    history
      .newer()
      .then(receipts.ask)
      // Ticks come live as well.
      .catch(() => {});

  // Nobody reads while the phone is in the pocket.
  const look = () => {
    if (isClosed || appState.current() === 'background') return;
    receipts.keepTokens();
    receipts.markRead();
  };

  const shown = () => {
    const { chats, chatTokens, unreadMsgCount } = store.getState();
    return [chats[channel]?.messages, chatTokens[channel], unreadMsgCount[channel]];
  };
  let last = shown();
  const follow = () => {
    const now = shown();
    if (now.every((value, i) => value === last[i])) return;
    last = now;
    look();
  };

  // Before the client listened, a message could slip between the history and the first live one.
  const listener = {
    status: ({ category }: { category: string }) => void (category === 'PNConnectedCategory' && fetchMissed()),
  };
  client.addListener(listener);
  const ends = [
    whenBack(store, fetchMissed),
    store.subscribe(follow),
    appState.subscribe(look),
    () => client.removeListener(listener),
  ];
  // The chat is drawn first: what follows tells all that listens to the store.
  const start = setTimeout(() => {
    look();
    fetchMissed();
  });
  ends.push(() => clearTimeout(start));
  return {
    fetchMore: history.older,
    close() {
      isClosed = true;
      for (const end of ends) end();
    },
  };
}
