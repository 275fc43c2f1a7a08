import { EVENT_ATTRIBUTES, trackDebug } from '../../../analytics';
import { keptPhotos } from '../../../device/keptPhotos';
import { uuid1 } from '../../../device/random';
import { failed, type ResourceRecord } from '../../../store/requests/records';
import { failure, isRefusal } from '../../../store/requests/send';
import type { AnswerOf } from '../../../store/requests/writes';
import { post } from '../../../store/resources/hwRequests';
import {
  homeworkArrived,
  homeworkWaits,
  messageRecieved,
  networkDisconnected,
  updateChannelCount,
} from '../../../store/slices/chat/actions';
import type { WaitingHomework } from '../../../store/slices/chat/chats';
import { showFailure } from '../../../store/slices/snack';
import { sidesOf } from '../../../utils/chat/channels';
import { failureOf } from '../../../utils/chat/failure';
import { createHWFormData } from '../../../utils/chat/homeworkForm';
import { MSG_TYPES } from '../../../utils/chat/messages';
import { chatEvents, pubnubEvents } from '../../../utils/chat/vocabulary';
import { findActiveStudent } from '../../../utils/students';
import { asSent, findSent, markOf } from './findSent';
import type { Line } from './outbox';

const NOT_FOUND = 404;
/** The service asks for time, and says nothing about the question. */
const ASKS_FOR_TIME = [408, 429];

type Outcome = ResourceRecord<AnswerOf<typeof post>> | undefined;
type Note = (change: Partial<WaitingHomework>) => void;

/**
 * Brings questions about homework to the service, tells the teacher of them, and counts them: one after the other, or two
 * would count as one.
 */
export function makeHomeworkSender({ client, store, pushFields }: Line) {
  /** Tried since the line was last found. */
  const tried = new Set<string>();
  let isBusy = false;
  let isClosed = false;

  /** None where the phone has lost a photo. */
  async function formOf(
    channel: string,
    { hwId, heldAs = hwId, content, studentId = '', photos = [] }: WaitingHomework,
  ) {
    const { teacherId } = sidesOf(channel);
    const places = await Promise.all(photos.map(({ uri }) => keptPhotos.find(uri)));
    const found = photos.flatMap((photo, i) => (places[i] ? [{ ...photo, uri: places[i] }] : []));
    if (found.length < photos.length) return undefined;
    return createHWFormData(heldAs, teacherId, channel, content, studentId, found);
  }

  /** What gets no answer waits for the line, what is refused for a press. */
  async function upload(channel: string, homework: WaitingHomework, note: Note): Promise<void> {
    const form = await formOf(channel, homework).catch(() => undefined);
    // Somebody else may have signed in.
    if (isClosed) return;
    if (form) note({ mayBeHeld: true });
    const record: Outcome = form ? await store.dispatch(post(uuid1(), form)) : failed(undefined, failure(0));
    if (!record) return;
    const { isProcessed, data, error, __CODE__: code = -1 } = record;
    if (isProcessed) return note({ files: (data?.problem_image_urls ?? []).map((uri) => ({ uri })) });

    const said = error?.message;
    trackDebug('Homework submit failed', {
      [EVENT_ATTRIBUTES.ERROR_MESSAGE]: said ? JSON.stringify(said) : 'Homework Submit API Error',
      [EVENT_ATTRIBUTES.NAME]: chatEvents.CHAT_SUBMIT_HW_API_ERROR,
      parentId: sidesOf(channel).parentId,
    });
    tried.delete(homework.hwId);
    if (code === -1) return;
    const isSure = isRefusal(code) && !ASKS_FOR_TIME.includes(code);
    if (isSure && homework.mayBeHeld) {
      // Perhaps only the id was refused, as the service has it from a try whose answer was lost.
      const renewed = { heldAs: uuid1(), mayBeHeld: false };
      note(renewed);
      return upload(channel, { ...homework, ...renewed }, note);
    }
    note({ isRefused: true, mayBeHeld: !isSure });
    store.dispatch(showFailure(said || 'Error Uploading Homework, please try again.', code));
  }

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

  async function tell(channel: string, waiting: WaitingHomework) {
    let homework = waiting;
    const note: Note = (change) => {
      homework = { ...homework, ...change };
      store.dispatch(homeworkWaits(channel, homework));
    };
    const step = async (run: () => Promise<void>, done: Partial<WaitingHomework>, failure: string, name: string) => {
      try {
        await run();
        note(done);
      } catch (error) {
        const { isNetwork, errorData } = failureOf(error);
        trackDebug(failure, { [EVENT_ATTRIBUTES.ERROR_MESSAGE]: errorData, [EVENT_ATTRIBUTES.NAME]: name });
        if (isNetwork) store.dispatch(networkDisconnected());
      }
    };
    if (!homework.files) await upload(channel, homework, note);
    if (!homework.files) return;
    if (!homework.isPublished) {
      const sending = publish(channel, homework);
      note({ isTried: true });
      await step(
        () => sending,
        { isPublished: true },
        'Send homework message failed',
        pubnubEvents.PUBNUB_CHAT_HW_SEND_ERROR,
      );
    }
    if (!homework.isCounted)
      await step(
        () => count(channel, homework, note),
        { isCounted: true },
        'Update HW Count failed',
        pubnubEvents.PUBNUB_UPDATE_HWCOUNT_ERROR,
      );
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
          .find(({ homework: { hwId, files, isRefused } }) => !tried.has(hwId) && (files || (canUpload && !isRefused)));
      };
      for (let one = next(); one; one = next()) {
        tried.add(one.homework.hwId);
        await tell(one.channel, one.homework);
      }
      isBusy = false;
    },
  };
}
