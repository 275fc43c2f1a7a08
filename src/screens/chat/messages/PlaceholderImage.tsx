/*
 * Ties a chat row with a photo from the phone to the store, and leaves the drawing to
 * WaitingPhoto. Both actions only dispatch: one queues the photo, the other stores the chat's
 * messages without this row.
 */
import { useAppDispatch, useAppSelector, useAppStore } from '../../../store/hooks';
import { messageHistoryFetched, retryMsg } from '../../../store/slices/chat/actions';
import type { MessageProps } from './Message';
import { WaitingPhoto } from './WaitingPhoto';

/** A photo on its way to the teacher. */
export function PlaceholderImage({ item, channelId }: MessageProps) {
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const { uri = '', name = '', mimeType = '', id } = item.message.file ?? {};
  // A file with an id never counts as refused. Without one, the photo is refused as soon as no
  // queue entry has its uri, so queueing it again brings the spinner back.
  const isRefused = useAppSelector(
    ({ retryMsg: queued }) => id === undefined && !queued.some((one) => one.uri === uri),
  );
  const sendAgain = () => dispatch(retryMsg({ channel: channelId, uri, name, mimeType, timetoken: item.timetoken }));
  const remove = () => {
    const rows = store.getState().chats[channelId]?.messages ?? [];
    dispatch(
      messageHistoryFetched(
        channelId,
        rows.filter(({ timetoken }) => timetoken !== item.timetoken),
      ),
    );
  };
  return <WaitingPhoto uri={uri} isRefused={isRefused} sendAgain={sendAgain} remove={remove} />;
}
