import { keptPhotos } from '../../../device/keptPhotos';
import { useAppDispatch, useAppStore } from '../../../store/hooks';
import { messageRecieved, retryMsg } from '../../../store/slices/chat/actions';
import { show } from '../../../store/slices/snack';
import type { PickedFile } from '../../../utils/chat/homeworkForm';
import { type ChatMessage, MSG_TYPES } from '../../../utils/chat/messages';
import { isSameToken, tokenNow } from '../../../utils/chat/timeTokens';

const ONE_SECOND = 10_000_000;

/** Waiting rows go by their tokens: two photos of one second get two. */
function freeToken(messages: readonly ChatMessage[]) {
  let token = tokenNow();
  while (messages.some(({ timetoken }) => isSameToken(timetoken, token))) token += ONE_SECOND;
  return token;
}

/** Puts a photo into the chat at once; the outbox brings it to the teacher. */
export function useSendPhoto(channel: string) {
  const store = useAppStore();
  const dispatch = useAppDispatch();
  return async (photo: PickedFile) => {
    const uri = await keptPhotos.keep(photo.uri).catch(() => undefined);
    if (!uri) return dispatch(show({ type: 'error', message: 'Error Uploading Image. Please try again.' }));
    const file = { ...photo, uri };
    const timetoken = freeToken(store.getState().chats[channel]?.messages ?? []);
    const message = { file, type: MSG_TYPES.PLACEHOLDER_IMAGE };
    dispatch(messageRecieved(channel, { channel, message, timetoken }));
    dispatch(retryMsg({ ...file, channel, timetoken }));
  };
}
