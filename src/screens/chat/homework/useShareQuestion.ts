import { useState } from 'react';
import type { Id } from '../../../constants/records';
import { keptPhotos } from '../../../device/keptPhotos';
import { uuid1 } from '../../../device/random';
import { useAppDispatch, useAppSelector, useAppStore } from '../../../store/hooks';
import { homeworkWaits } from '../../../store/slices/chat/actions';
import type { PickedFile } from '../../../utils/chat/homeworkForm';
import { tokenNow } from '../../../utils/chat/timeTokens';

/** `kept` is the name of the phone's own copy, once there is one. */
export type QuestionPhoto = PickedFile & { kept?: string };

/** The picked file may be gone as soon as there is a copy: that one is shown from then on. */
async function withCopy(photo: QuestionPhoto): Promise<QuestionPhoto> {
  if (photo.kept) return photo;
  const kept = await keptPhotos.keep(photo.uri);
  return { ...photo, kept, uri: (await keptPhotos.find(kept)) ?? photo.uri };
}

/** Hands a question about homework to the outbox, and tells how far it has come. */
export function useShareQuestion(channel: string, studentId: Id) {
  const store = useAppStore();
  const dispatch = useAppDispatch();
  const [hwId] = useState(uuid1);
  const [isShared, setShared] = useState(false);
  const question = useAppSelector(({ chats }) => chats[channel]?.homework?.find((one) => one.hwId === hwId));
  const hasLine = useAppSelector(({ connection }) => connection.connected && connection.pubnubConnected);
  const isAsked = isShared && !question?.isRefused;
  const isUploading = Boolean(question && !question.files);

  /** Gives the photos as they are kept; fails where the phone has no room for them. */
  const share = async (content: string, images: readonly QuestionPhoto[]) => {
    const copies = await Promise.all(images.map(withCopy));
    const photos = copies.map(({ kept = '', name, mimeType }) => ({ uri: kept, name, mimeType }));
    const { messages = [], homework = [] } = store.getState().chats[channel] ?? {};
    const last = homework.find((one) => one.hwId === hwId);
    const isKept = (name: string) => photos.some(({ uri }) => uri === name);
    const dropped = (last?.photos ?? []).filter(({ uri }) => !isKept(uri));
    const isSame = last?.content === content && dropped.length === 0;
    const after = messages.findLast(({ uuid }) => uuid)?.timetoken;
    const asked = { hwId, content, studentId, photos, after, timetoken: tokenNow() };
    // The service may hold what was asked before under the first id.
    const changed = last ? { ...asked, heldAs: uuid1() } : asked;
    dispatch(homeworkWaits(channel, isSame ? { ...last, isRefused: false } : changed));
    setShared(true);
    for (const { uri } of dropped) keptPhotos.forget(uri).catch(() => {});
    return copies;
  };

  return {
    share,
    /** It is the outbox's, and nothing here can change it. */
    isAsked,
    /** The service has it, or it waits for the line: the chat shows it. */
    isOnItsWay: isAsked && !(isUploading && hasLine),
  };
}
