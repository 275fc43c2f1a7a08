import { EVENT_ATTRIBUTES, trackDebug } from '../../../analytics';
import { keptPhotos } from '../../../device/keptPhotos';
import {
  homeworkArrived,
  homeworkWaits,
  messageRecieved,
  networkDisconnected,
  updateChannelCount,
} from '../../../store/slices/chat/actions';
import type { WaitingHomework } from '../../../store/slices/chat/chats';
import { failureOf } from '../../../utils/chat/failure';
import { MSG_TYPES } from '../../../utils/chat/messages';
import { pubnubEvents } from '../../../utils/chat/vocabulary';
import { findActiveStudent } from '../../../utils/students';
import { asSent, findSent, markOf } from './findSent';
import type { Line } from './outbox';
import { type Note, uploadQuestion } from './uploadQuestion';

const NOT_FOUND = 404;

/**
 * Brings questions about homework to the service, tells the teacher of them, and counts them: one after the other, or two
 * would count as one.
 */
export function makeHomeworkSender({ client, store, pushFields }: Line) {
  /** Tried since the line was last found, and whether the chat refused it then: a press takes that mark away. */
  const tried = new Map<string, boolean>();
  let isBusy = false;
  let isClosed = false;

  async function publish(channel: string, homework: WaitingHomework) {
    const { hwId, heldAs = hwId, content, files = [], after, isTried } = homework;
    if (isTried && (await findSent(client, channel, hwId, after))) return;
    const type = content ? MSG_TYPES.IMAGEURL_TEXT : MSG_TYPES.IMAGEURL;
    const said = { type, sender: 'parent', message: { type, helpType: 'HW', hwId: heldAs, content }, files };
    const { timetoken } = await client.publish({
      channel,
      message: { ...pushFields(channel, 'HW'), ...said },
      sendByPost: true,
      ...markOf(hwId),
    });
    store.dispatch(messageRecieved(channel, asSent(client, channel, timetoken, said)));
  }

  async function heldCount(channel: string) {
    try {
      const { data } = await client.objects.getChannelMetadata({ channel, include: { customFields: true } });
      return Number(data.custom?.hwCount ?? 0);
    } catch (error) {
      if ((error as { status?: { statusCode?: number } }).status?.statusCode === NOT_FOUND) return 0;
      throw error;
    }
  }

  /** Goes by what the service holds. The count that it shall have is noted first: a lost answer counts nothing twice. */
  async function count(channel: string, { count: wanted }: WaitingHomework, note: Note) {
    const held = await heldCount(channel);
    const hwCount = wanted ?? held + 1;
    note({ count: hwCount });
    if (held < hwCount)
      await client.objects.setChannelMetadata({
        channel,
        data: { custom: { hwCount } },
        include: { customFields: true },
      });
    store.dispatch(updateChannelCount(channel, 'HW', Math.max(held, hwCount)));
  }

  /** Brings a question as far as it gets. Where the chat's service itself has failed, each step looks, and tries once more. */
  async function tell(channel: string, waiting: WaitingHomework) {
    let homework = waiting;
    let isRefused = false;
    const note: Note = (change) => {
      homework = { ...homework, ...change };
      store.dispatch(homeworkWaits(channel, homework));
    };
    const step = async (run: () => Promise<void>, done: Partial<WaitingHomework>, failure: string, name: string) => {
      try {
        await run().catch((error) => {
          if (!failureOf(error).isServiceFault) throw error;
          return run();
        });
        note(done);
      } catch (error) {
        const { isNetwork, isServiceFault, errorData } = failureOf(error);
        trackDebug(failure, { [EVENT_ATTRIBUTES.ERROR_MESSAGE]: errorData, [EVENT_ATTRIBUTES.NAME]: name });
        if (isNetwork) store.dispatch(networkDisconnected());
        else if (!isServiceFault) isRefused = true;
      }
    };
    if (!homework.files) {
      const isOpen = await uploadQuestion({ store, isClosed: () => isClosed, channel, note }, homework);
      if (isOpen) tried.delete(homework.hwId);
    }
    if (!homework.files) return;
    const send = () => {
      const sending = publish(channel, homework);
      note({ isTried: true, isRefused: false });
      return sending;
    };
    if (!homework.isPublished)
      await step(send, { isPublished: true }, 'Send homework message failed', pubnubEvents.PUBNUB_CHAT_HW_SEND_ERROR);
    if (!homework.isCounted)
      await step(
        () => count(channel, homework, note),
        { isCounted: true },
        'Update HW Count failed',
        pubnubEvents.PUBNUB_UPDATE_HWCOUNT_ERROR,
      );
    // Last of all: from then on it can be removed.
    if (isRefused && !homework.isPublished) {
      tried.set(homework.hwId, true);
      note({ isRefused });
    }
    if (!homework.isPublished || !homework.isCounted) return;
    store.dispatch(homeworkArrived(channel, homework.hwId));
    for (const { uri } of homework.photos ?? []) keptPhotos.forget(uri).catch(() => {});
  }

  return {
    /** The line is there again. */
    again: () => tried.clear(),
    close: () => {
      isClosed = true;
    },
    async work(channels: readonly string[]) {
      if (isBusy) return;
      isBusy = true;
      const next = () => {
        const { auth, chats, connection } = store.getState();
        if (isClosed || !connection.pubnubConnected) return undefined;
        // The service asks which child is active.
        const canUpload = connection.connected && findActiveStudent(auth.students, auth.activeProfileId) !== null;
        return channels
          .flatMap((channel) => (chats[channel]?.homework ?? []).map((homework) => ({ channel, homework })))
          .find(({ homework: { hwId, files, isRefused = false } }) => {
            const isDue = !tried.has(hwId) || (tried.get(hwId) && !isRefused);
            return isDue && (files || (canUpload && !isRefused));
          });
      };
      for (let one = next(); one; one = next()) {
        tried.set(one.homework.hwId, false);
        await tell(one.channel, one.homework);
      }
      isBusy = false;
    },
  };
}
