/*
 * Carries what waits in the chats to the messaging service for as long as it is open. Store
 * changes run `work`, which hands swallowed texts, queued photos and homework to their senders.
 * These dispatch their results, and so set off `work` again, often while a send is still running.
 * Each kind therefore has its own guard against a second start: takeSwallowed hands a text out
 * once, the photo sender knows which uris are under way, and the homework sender does one run at a
 * time.
 */
import type PubNub from 'pubnub';
import { appState } from '../../../device/appState';
import type { AppStore } from '../../../store/createStore';
import { messageHistoryFetched, photoFailed, retryMsg } from '../../../store/slices/chat/actions';
import { whenBack } from '../../../store/slices/chat/whenBack';
import { getChannelList, sidesOf } from '../../../utils/chat/channels';
import { withWaitingAgain } from '../../../utils/chat/messageList';
import { MSG_TYPES, typeOf } from '../../../utils/chat/messages';
import { type ChatPushPayload, getPushPayload } from '../../../utils/chat/pushPayload';
import { getTeacher } from '../../../utils/chat/teachers';
import { getEnrolledStudents } from '../../../utils/students';
import { listed } from '../../../utils/words';
import { restore, takeSwallowed } from './drafts';
import { makeHomeworkSender } from './homework';
import { makePhotoSender } from './photos';
import { sendText } from './texts';

export type Line = {
  client: PubNub;
  store: Pick<AppStore, 'getState' | 'dispatch' | 'subscribe'>;
  /** What a message takes along, so that the teacher's phone tells of it. */
  pushFields: (channel: string, kind?: 'HW') => ChatPushPayload;
};

/** Brings texts, photos and homework to the teacher, whatever the parent does meanwhile. */
export function openOutbox({ client, store }: Omit<Line, 'pushFields'>) {
  // Read from the store at each call, so that channels and push messages follow a changed list of
  // students.
  const students = () => getEnrolledStudents(store.getState().auth.students);
  const channels = () => [...new Set(getChannelList(students()))];
  const pushFields: Line['pushFields'] = (channel, kind) => {
    const { teacherId, parentId } = sidesOf(channel);
    return getPushPayload(listed(getTeacher(students(), teacherId)?.studentNames ?? []), parentId, kind);
  };
  const line = { client, store, pushFields };
  const photos = makePhotoSender(line);
  const homework = makeHomeworkSender(line);

  /** What an earlier run of the app had begun to send. */
  function queueLeftOver() {
    const { chats, retryMsg: queued } = store.getState();
    for (const channel of channels()) {
      const { messages = [], ...draft } = chats[channel] ?? {};
      restore(channel, draft);
      const rows = withWaitingAgain(messages);
      if (rows !== messages) store.dispatch(messageHistoryFetched(channel, rows));
      for (const row of rows) {
        const { timetoken, message, isRefused, uploaded } = row;
        const { uri, name = '', mimeType = '', id } = message.file ?? {};
        const isWaiting = typeOf(row) === MSG_TYPES.PLACEHOLDER_IMAGE && uri && id === undefined;
        if (!isWaiting || queued.some((entry) => entry.uri === uri)) continue;
        // Releases that noted a path kept the row of a photo that had arrived, too: the parent decides.
        if (uri.includes('/')) {
          if (!isRefused) store.dispatch(photoFailed(channel, timetoken, true));
          continue;
        }
        // Must come before the dispatch: the store is already subscribed to, so with a line the
        // photo is sent from within it. Noted as tried, it is first looked for in the history, and
        // a file that was uploaded is announced instead of uploaded again.
        photos.mayHaveArrived(uri, uploaded);
        store.dispatch(retryMsg({ channel, uri, name, mimeType, timetoken }));
      }
    }
  }

  let last: unknown[] = [];
  function work() {
    const { auth, connection, retryMsg: queued, chats } = store.getState();
    const now = [connection.connected, connection.pubnubConnected, auth.activeProfileId, queued, chats];
    // Compares by identity, so changes elsewhere in the store cost nothing. `last` is set before
    // anything is sent, because the senders dispatch and thereby call `work` from within: without
    // that, the nested call would take the same state for a new one.
    if (now.every((part, i) => part === last[i])) return;
    last = now;
    if (!connection.pubnubConnected) return;
    for (const channel of channels()) {
      const text = takeSwallowed(channel);
      if (text) sendText({ client, store, channel, pushFields: pushFields(channel) }, text);
    }
    // The same entry comes by at many passes; `send` returns at once for a uri that is under way.
    for (const entry of queued) photos.send(entry);
    homework.work(channels());
  }

  const ends = [
    homework.close,
    // Before `work`, which sends it.
    whenBack(store, homework.again),
    store.subscribe(work),
    // What the chat didn't take is tried at each visit.
    appState.subscribe((state) => {
      if (state !== 'active') return;
      homework.again();
      homework.work(channels());
    }),
  ];
  // Runs after the subscriptions are in place. The call of `work` that follows is still needed,
  // since with nothing left over no dispatch would set it off.
  queueLeftOver();
  work();
  // Ends the subscriptions and lets the homework sender begin no further question. A photo whose
  // sending has begun isn't stopped by this.
  return () => {
    for (const end of ends) end();
  };
}
