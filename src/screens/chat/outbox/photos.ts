import type PubNub from 'pubnub';
import { EVENT_ATTRIBUTES, EVENTS, trackEvent } from '../../../analytics';
import { keptPhotos } from '../../../device/keptPhotos';
import { photos } from '../../../device/photos';
import {
  messageRecieved,
  networkDisconnected,
  photoFailed,
  photoSent,
  removeRetryMsg,
} from '../../../store/slices/chat/actions';
import type { RetryEntry } from '../../../store/slices/chat/retryMsg';
import { failureOf } from '../../../utils/chat/failure';
import { MSG_TYPES, type Uploaded } from '../../../utils/chat/messages';
import { chatEvents } from '../../../utils/chat/vocabulary';
import { asSent, findSent, markOf } from './findSent';
import type { Line } from './outbox';

/** Carries photos to the teacher. */
export function makePhotoSender({ client, store, pushFields }: Line) {
  /** What was tried before, by the photo: it may have arrived, and its file lie there already. */
  const tried = new Map<string, Uploaded | undefined>();
  const underWay = new Set<string>();
  /** Photos that were sent with a push message: who finds one there need not ring. */
  const ringing = new Set<string>();

  const newestBefore = ({ channel, timetoken }: RetryEntry) => {
    const messages = store.getState().chats[channel]?.messages ?? [];
    const row = messages.findIndex((message) => message.timetoken === timetoken);
    return messages.slice(0, row).findLast(({ uuid }) => uuid)?.timetoken;
  };

  const isMarked = ({ channel, timetoken }: RetryEntry) =>
    store.getState().chats[channel]?.messages.some((row) => row.isRefused && row.timetoken === timetoken);

  const asPhoto = (channel: string, { id, name }: Uploaded, timetoken: string) =>
    asSent(client, channel, timetoken, { type: MSG_TYPES.IMAGE, file: { id, name } });

  async function upload({ channel, uri, name, mimeType }: RetryEntry) {
    const where = await keptPhotos.find(uri);
    if (!where) throw Object.assign(new Error('The photo is gone'), { status: { statusCode: 404 } });
    const part = await photos.part({ uri: where, name, type: mimeType });
    const isAgain = tried.has(uri);
    if (isAgain) ringing.add(uri);
    const message = { type: MSG_TYPES.IMAGE, ...(isAgain && pushFields(channel)) };
    tried.set(uri, undefined);
    const file = part as unknown as PubNub.PubNubFileParameters;
    const sent = await client.sendFile({ channel, file, message, ...markOf(uri) });
    if (!isAgain) ring(channel);
    return asPhoto(channel, sent, sent.timetoken);
  }

  /** A file takes no push message along: this one does, and says nothing. */
  const ring = (channel: string) =>
    client
      .publish({
        channel,
        message: { ...pushFields(channel), content: '', type: MSG_TYPES.DUMMY_NOTIFICATION, sender: 'parent' },
        storeInHistory: false,
        sendByPost: true,
      })
      .catch(() => {});

  async function announce(channel: string, uri: string, { id, name }: Uploaded) {
    const message = { ...pushFields(channel), type: MSG_TYPES.IMAGE };
    ringing.add(uri);
    const { timetoken } = await client.publishFile({ channel, fileId: id, fileName: name, message, ...markOf(uri) });
    return asPhoto(channel, { id, name }, timetoken);
  }

  async function arrive(entry: RetryEntry) {
    const { channel, uri } = entry;
    const isThere = tried.has(uri) && (await findSent(client, channel, uri, newestBefore(entry)));
    if (isThere) {
      // Its answer got lost, and with it the moment to ring.
      if (!ringing.has(uri)) ring(channel);
      return isThere;
    }
    const file = tried.get(uri);
    return file ? announce(channel, uri, file) : upload(entry);
  }

  /** Once the file is up, a failure of the service's own leaves open whether the chat has heard of it. */
  async function bring(entry: RetryEntry) {
    try {
      return await arrive(entry);
    } catch (error) {
      const { id, name } = (error as { status?: Partial<Uploaded> }).status ?? {};
      if (id && name) tried.set(entry.uri, { id, name });
      if (!tried.get(entry.uri) || !failureOf(error).isServiceFault) throw error;
      return arrive(entry);
    }
  }

  return {
    /** A photo that an earlier run of the app had begun to send, and the file that it had become. */
    mayHaveArrived: (uri: string, file?: Uploaded) => tried.set(uri, file),
    async send(entry: RetryEntry) {
      const { channel, timetoken, uri } = entry;
      if (underWay.has(uri)) return;
      underWay.add(uri);
      // Pressed again, it is on its way as before.
      if (isMarked(entry)) store.dispatch(photoFailed(channel, timetoken, false));
      try {
        const sent = await bring(entry);
        store.dispatch(photoSent(channel, timetoken, String(sent.message.file?.id)));
        store.dispatch(messageRecieved(channel, sent));
        store.dispatch(removeRetryMsg(timetoken));
        keptPhotos.forget(uri).catch(() => {});
      } catch (error) {
        const { isNetwork, errorData } = failureOf(error);
        trackEvent(EVENTS.DEBUG, {
          [EVENT_ATTRIBUTES.ERROR_MESSAGE]: errorData,
          [EVENT_ATTRIBUTES.NAME]: chatEvents.CHAT_FILE_SEND_ERORR,
        });
        store.dispatch(photoFailed(channel, timetoken, !isNetwork, tried.get(uri)));
        // Without its entry the row offers to be sent again.
        store.dispatch(isNetwork ? networkDisconnected() : removeRetryMsg(timetoken));
      }
      underWay.delete(uri);
    },
  };
}
