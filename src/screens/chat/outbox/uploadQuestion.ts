import { EVENT_ATTRIBUTES, trackDebug } from '../../../analytics';
import { keptPhotos } from '../../../device/keptPhotos';
import { uuid1 } from '../../../device/random';
import { failed, type ResourceRecord } from '../../../store/requests/records';
import { failure, isRefusal } from '../../../store/requests/send';
import type { AnswerOf } from '../../../store/requests/writes';
import { post } from '../../../store/resources/hwRequests';
import type { WaitingHomework } from '../../../store/slices/chat/chats';
import { showFailure } from '../../../store/slices/snack';
import { sidesOf } from '../../../utils/chat/channels';
import { createHWFormData } from '../../../utils/chat/homeworkForm';
import { chatEvents } from '../../../utils/chat/vocabulary';
import type { Line } from './outbox';

/** The service asks for time, and says nothing about the question. */
const ASKS_FOR_TIME = [408, 429];

type Outcome = ResourceRecord<AnswerOf<typeof post>> | undefined;
/** Stores how far a question has come. */
export type Note = (change: Partial<WaitingHomework>) => void;

type Way = Pick<Line, 'store'> & { isClosed: () => boolean; channel: string; note: Note };

/** None where the phone has lost a photo. */
async function formOf(channel: string, { hwId, heldAs = hwId, content, studentId = '', photos = [] }: WaitingHomework) {
  const { teacherId } = sidesOf(channel);
  const places = await Promise.all(photos.map(({ uri }) => keptPhotos.find(uri)));
  const found = photos.flatMap((photo, i) => (places[i] ? [{ ...photo, uri: places[i] }] : []));
  if (found.length < photos.length) return undefined;
  return createHWFormData(heldAs, teacherId, channel, content, studentId, found);
}

/**
 * Brings a question about homework to the service. What gets no answer waits for the line, what is refused for a press:
 * true, where it may go out again.
 */
export async function uploadQuestion(way: Way, homework: WaitingHomework): Promise<boolean> {
  const { store, isClosed, channel, note } = way;
  const form = await formOf(channel, homework).catch(() => undefined);
  // Somebody else may have signed in.
  if (isClosed()) return false;
  if (form) note({ mayBeHeld: true });
  const record: Outcome = form ? await store.dispatch(post(uuid1(), form)) : failed(undefined, failure(0));
  if (!record) return false;
  const { isProcessed, data, error, __CODE__: code = -1 } = record;
  if (isProcessed) {
    note({ files: (data?.problem_image_urls ?? []).map((uri) => ({ uri })) });
    return false;
  }

  const said = error?.message;
  trackDebug('Homework submit failed', {
    [EVENT_ATTRIBUTES.ERROR_MESSAGE]: said ? JSON.stringify(said) : 'Homework Submit API Error',
    [EVENT_ATTRIBUTES.NAME]: chatEvents.CHAT_SUBMIT_HW_API_ERROR,
    parentId: sidesOf(channel).parentId,
  });
  if (code === -1) return true;
  const isSure = isRefusal(code) && !ASKS_FOR_TIME.includes(code);
  if (isSure && homework.mayBeHeld) {
    // Perhaps only the id was refused, as the service has it from a try whose answer was lost.
    const renewed = { heldAs: uuid1(), mayBeHeld: false };
    note(renewed);
    return uploadQuestion(way, { ...homework, ...renewed });
  }
  note({ isRefused: true, mayBeHeld: !isSure });
  store.dispatch(showFailure(said || 'Error Uploading Homework, please try again.', code));
  return true;
}
