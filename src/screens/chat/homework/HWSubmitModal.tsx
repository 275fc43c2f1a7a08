import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { EVENT_ATTRIBUTES, trackDebug } from '../../../analytics';
import { Button } from '../../../components/Button';
import type { BottomSheetProps } from '../../../components/bottom-sheet/BottomSheet';
import { SheetScroll } from '../../../components/bottom-sheet/SheetScroll';
import { useStepBack } from '../../../components/bottom-sheet/stepBack';
import { withBottomSheet } from '../../../components/bottom-sheet/withBottomSheet';
import { useRequest } from '../../../components/requests/useRequest';
import { Separator } from '../../../components/Separator';
import { keyboard } from '../../../device/keyboard';
import { photos } from '../../../device/photos';
import { uuid1 } from '../../../device/random';
import { useDisableDeeplinks } from '../../../hooks/useDisableDeeplinks';
import { useIsTight } from '../../../hooks/useKeyboardHeight';
import type { HW_SUBMIT_BOTTOMSHEET } from '../../../routes';
import { useAppDispatch, useAppStore } from '../../../store/hooks';
import type { ResourceRecord } from '../../../store/requests';
import type { AnswerOf } from '../../../store/requests/writes';
import { post } from '../../../store/resources/hwRequests';
import { updateHWHelpRequested } from '../../../store/slices/appActions';
import { homeworkWaits } from '../../../store/slices/chat/actions';
import { show } from '../../../store/slices/snack';
import { useTheme } from '../../../theme/useTheme';
import { sidesOf } from '../../../utils/chat/channels';
import { createHWFormData } from '../../../utils/chat/homeworkForm';
import { buttonLabels, chatEvents } from '../../../utils/chat/vocabulary';
import { PhotoSelectorComponent } from '../photos/PhotoSelectorComponent';
import { Banner } from './Banner';
import { TextInputWithImage } from './TextInputWithImage';

const CLICKS = { capture: buttonLabels.HW_CAMERA_PICKER_CAPTURE, gallery: buttonLabels.HW_CAMERA_PICKER_GALLERY };

/** The photo of the homework, with a comment, on its way to the service; the chat hears of it from the outbox. */
function HWSubmit({ route, closeBottomSheet }: BottomSheetProps<typeof HW_SUBMIT_BOTTOMSHEET>) {
  const { channelName, studentId, fileData } = route.params;
  const { teacherId, parentId } = sidesOf(channelName);
  const { GUTTER } = useTheme().LAYOUT;
  const isTight = useIsTight(29);
  const store = useAppStore();
  const dispatch = useAppDispatch();
  const [content, setContent] = useState('');
  const [images, setImages] = useState(fileData);
  const [isChoosing, setChoosing] = useState(false);
  const [homeworkId, setHomeworkId] = useState(uuid1);
  useStepBack(isChoosing, () => setChoosing(false));
  const isSubmitted = useRef(false);
  useDisableDeeplinks();

  const leave = useEffectEvent(() => {
    if (!isSubmitted.current) trackDebug('HW submit sheet abandon', { parentId });
  });
  useEffect(() => () => leave(), []);

  const sendError = (message: string) => dispatch(show({ type: 'error', message }));

  const handleDone = (answer: AnswerOf<typeof post>, hwId: string) => {
    isSubmitted.current = true;
    const files = (answer.problem_image_urls ?? []).map((uri) => ({ uri }));
    const after = store.getState().chats[channelName]?.messages.findLast(({ uuid }) => uuid)?.timetoken;
    dispatch(homeworkWaits(channelName, { hwId, content, files, after }));
    closeBottomSheet();
  };
  const handleFailed = (_: string, { error }: ResourceRecord) => {
    const said = error?.message;
    trackDebug('Homework submit failed', {
      [EVENT_ATTRIBUTES.ERROR_MESSAGE]: said ? JSON.stringify(said) : 'Homework Submit API Error',
      [EVENT_ATTRIBUTES.NAME]: chatEvents.CHAT_SUBMIT_HW_API_ERROR,
      parentId,
    });
    // The service may hold what it has refused.
    setHomeworkId(uuid1());
    return said || 'Error Uploading Homework, please try again.';
  };
  // Also heard when the sheet has been closed meanwhile: the teacher has to know what the service holds.
  const options = { onFailed: handleFailed, outlives: true };
  const { isBusy, send } = useRequest<typeof post, string>(handleDone, options);

  const share = () => {
    if (!store.getState().app.hwHelpRequested[parentId]) dispatch(updateHWHelpRequested(parentId));
    const body = () => createHWFormData(homeworkId, teacherId, channelName, content, studentId, images);
    const onOutcome = ({ isProcessed }: ResourceRecord) => isProcessed && images.forEach(photos.forget);
    send({ action: post, body, onOutcome }, homeworkId);
  };

  if (isChoosing)
    return (
      <PhotoSelectorComponent
        filePrefix={channelName}
        Banner={Banner}
        compressImageQuality={0.5}
        analyticsLabel={CLICKS}
        analyticsParams={{ parentId }}
        sendFile={(picked) => {
          setChoosing(false);
          setImages([...images, ...picked]);
        }}
        sendError={sendError}
      />
    );
  return (
    <SheetScroll contentContainerStyle={{ paddingHorizontal: GUTTER }}>
      <Separator heightX={isTight ? 1 : 2} />
      <TextInputWithImage
        short={isTight}
        images={images}
        maxImageLimit={1}
        disabled={isBusy}
        value={content}
        onChangeText={setContent}
        placeholder="Any additional comments?"
        aria-label="Any additional comments?"
        autoFocus
        onAddImage={() => {
          keyboard.dismiss();
          setChoosing(true);
        }}
        onRemoveImage={(index) => {
          images.slice(index, index + 1).forEach(photos.forget);
          setImages(images.filter((_, i) => i !== index));
        }}
      />
      <Separator heightX={1.5} />
      <Button
        label="Share question with teacher"
        analyticsLabel={buttonLabels.SUBMIT_HW_BUTTON}
        analyticsParams={{ parentId }}
        width={22 * GUTTER}
        style={{ maxWidth: '100%' }}
        busy={isBusy}
        disabled={images.length === 0}
        onPress={share}
      />
      <Separator heightX={1} />
    </SheetScroll>
  );
}

export const HWSubmitModal = withBottomSheet(HWSubmit, { contentScrollable: true });
