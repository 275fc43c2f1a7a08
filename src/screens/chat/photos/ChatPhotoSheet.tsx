/*
 * Lets the parent take or choose a photo for the chat named in the route, and closes once the
 * photo has been handed on. Errors from choosing are shown as a snack and leave the sheet open, so
 * another try is possible.
 */
import type { BottomSheetProps } from '../../../components/bottom-sheet/BottomSheet';
import { BottomSheetHeader } from '../../../components/bottom-sheet/BottomSheetHeader';
import { withBottomSheet } from '../../../components/bottom-sheet/withBottomSheet';
import { Separator } from '../../../components/Separator';
import type { CHAT_PHOTO_SELECTION_BOTTOMSHEET } from '../../../routes';
import { useAppDispatch } from '../../../store/hooks';
import { show } from '../../../store/slices/snack';
import type { PickedFile } from '../../../utils/chat/homeworkForm';
import { PhotoSelectorComponent } from './PhotoSelectorComponent';
import { useSendPhoto } from './useSendPhoto';

function PhotoSelector({ route, closeBottomSheet }: BottomSheetProps<typeof CHAT_PHOTO_SELECTION_BOTTOMSHEET>) {
  const { channelName } = route.params;
  const dispatch = useAppDispatch();
  const send = useSendPhoto(channelName);
  const sendFile = async ([photo]: PickedFile[]) => {
    // The sheet waits until the photo has its place in the chat. A photo that could not be kept
    // does not throw here: useSendPhoto shows that error itself, and the sheet closes all the
    // same.
    if (photo) await send(photo);
    closeBottomSheet();
  };
  return (
    <>
      <BottomSheetHeader title="Choose from" align="center" />
      <Separator heightX={0.5} />
      <PhotoSelectorComponent
        filePrefix={channelName}
        sendFile={sendFile}
        sendError={(message) => dispatch(show({ type: 'error', message }))}
      />
    </>
  );
}

export const ChatPhotoSheet = withBottomSheet(PhotoSelector);
