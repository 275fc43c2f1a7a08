import { type ComponentRef, useEffect, useEffectEvent, useRef, useState } from 'react';
import type { ScrollView, TextInput } from 'react-native';
import { EVENT_ATTRIBUTES, trackDebug } from '../../../analytics';
import { Button } from '../../../components/Button';
import type { BottomSheetProps } from '../../../components/bottom-sheet/BottomSheet';
import { SheetScroll } from '../../../components/bottom-sheet/SheetScroll';
import { withBottomSheet } from '../../../components/bottom-sheet/withBottomSheet';
import { Separator } from '../../../components/Separator';
import { keyboard } from '../../../device/keyboard';
import { uuid1 } from '../../../device/random';
import { useKeyboardAwareScrollViewHandler } from '../../../hooks/useKeyboardAwareScrollViewHandler';
import type { HW_SUBMIT_BOTTOMSHEET } from '../../../routes';
import { useAppDispatch, useAppStore } from '../../../store/hooks';
import { useRRRPost } from '../../../store/requests';
import { post } from '../../../store/resources/hwRequests';
import { updateHWHelpRequested } from '../../../store/slices/appActions';
import { homeworkWaits } from '../../../store/slices/chat/actions';
import { show, showFailure } from '../../../store/slices/snack';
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
  const store = useAppStore();
  const dispatch = useAppDispatch();
  const [content, setContent] = useState('');
  const [images, setImages] = useState(fileData);
  const [isChoosing, setChoosing] = useState(false);
  const [homeworkId, setHomeworkId] = useState(uuid1);
  const [isSending, setSending] = useState(false);
  const { dispatchPost } = useRRRPost('hwRequests');
  const isSubmitted = useRef(false);
  const isHere = useRef(true);
  const scrollViewRef = useRef<ComponentRef<typeof ScrollView>>(null);
  const inputRef = useRef<ComponentRef<typeof TextInput>>(null);
  const keyboardHeight = useKeyboardAwareScrollViewHandler({ scrollViewRef, inputRefs: [inputRef] });

  const leave = useEffectEvent(() => {
    if (!isSubmitted.current) trackDebug('HW submit sheet abandon', { parentId });
  });
  useEffect(() => {
    isHere.current = true;
    return () => {
      isHere.current = false;
      leave();
    };
  }, []);

  const sendError = (message: string) => dispatch(show({ type: 'error', message }));

  const refuse = (said?: string, code?: number) => {
    dispatch(showFailure(said || 'Error Uploading Homework, please try again.', code));
    trackDebug('Homework submit failed', {
      [EVENT_ATTRIBUTES.ERROR_MESSAGE]: said ? JSON.stringify(said) : 'Homework Submit API Error',
      [EVENT_ATTRIBUTES.NAME]: chatEvents.CHAT_SUBMIT_HW_API_ERROR,
      parentId,
    });
    // The service may hold what it has refused.
    setHomeworkId(uuid1());
    setSending(false);
  };

  const share = async () => {
    if (!store.getState().app.hwHelpRequested[parentId]) dispatch(updateHWHelpRequested(parentId));
    setSending(true);
    try {
      const body = await createHWFormData(homeworkId, teacherId, channelName, content, studentId, images);
      // Also heard when the sheet has been closed meanwhile: the teacher has to know what the service holds.
      dispatchPost(post, body, undefined, ({ isProcessingFailed, error, data, __CODE__ }) => {
        if (isProcessingFailed || !data?.homework_id) return refuse(error?.message, __CODE__);
        isSubmitted.current = true;
        const files = (data?.problem_image_urls ?? []).map((uri) => ({ uri }));
        const after = store.getState().chats[channelName]?.messages.findLast(({ uuid }) => uuid)?.timetoken;
        dispatch(homeworkWaits(channelName, { hwId: homeworkId, content, files, after }));
        if (isHere.current) closeBottomSheet();
      });
    } catch {
      refuse();
    }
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
    <SheetScroll
      ref={scrollViewRef}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={{ paddingHorizontal: GUTTER }}
    >
      <Separator heightX={2} />
      <TextInputWithImage
        ref={inputRef}
        images={images}
        maxImageLimit={1}
        disabled={isSending}
        value={content}
        onChangeText={setContent}
        placeholder="Any additional comments?"
        aria-label="Any additional comments?"
        autoFocus
        onAddImage={() => {
          keyboard.dismiss();
          setChoosing(true);
        }}
        onRemoveImage={(index) => setImages(images.filter((_, i) => i !== index))}
      />
      <Separator heightX={1.5} />
      <Button
        label="Share question with teacher"
        analyticsLabel={buttonLabels.SUBMIT_HW_BUTTON}
        analyticsParams={{ parentId }}
        width={22 * GUTTER}
        style={{ maxWidth: '100%' }}
        busy={isSending}
        disabled={images.length === 0}
        onPress={share}
      />
      <Separator height={keyboardHeight + GUTTER} />
    </SheetScroll>
  );
}

export const HWSubmitModal = withBottomSheet(HWSubmit, { contentScrollable: true });
