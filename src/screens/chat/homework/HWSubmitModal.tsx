/*
 * Collects a comment and photos for a homework question and hands them to the outbox through
 * `useShareQuestion`. It starts with the photos from the route, and its body gives way to the
 * photo selector while another one is chosen. After a press on the button the hook's flags lead:
 * `isAsked` locks the form, `isOnItsWay` closes the sheet, and a refusal unlocks the form for
 * another try.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { trackDebug } from '../../../analytics';
import { Button } from '../../../components/Button';
import type { BottomSheetProps } from '../../../components/bottom-sheet/BottomSheet';
import { SheetScroll } from '../../../components/bottom-sheet/SheetScroll';
import { useStepBack } from '../../../components/bottom-sheet/stepBack';
import { withBottomSheet } from '../../../components/bottom-sheet/withBottomSheet';
import { Separator } from '../../../components/Separator';
import { keyboard } from '../../../device/keyboard';
import { photos } from '../../../device/photos';
import { useDisableDeeplinks } from '../../../hooks/useDisableDeeplinks';
import { useIsTight } from '../../../hooks/useKeyboardHeight';
import type { HW_SUBMIT_BOTTOMSHEET } from '../../../routes';
import { useAppDispatch, useAppStore } from '../../../store/hooks';
import { updateHWHelpRequested } from '../../../store/slices/appActions';
import { show } from '../../../store/slices/snack';
import { useTheme } from '../../../theme/useTheme';
import { sidesOf } from '../../../utils/chat/channels';
import { buttonLabels } from '../../../utils/chat/vocabulary';
import { PhotoSelectorComponent } from '../photos/PhotoSelectorComponent';
import { Banner } from './Banner';
import { TextInputWithImage } from './TextInputWithImage';
import { type QuestionPhoto, useShareQuestion } from './useShareQuestion';

const CLICKS = { capture: buttonLabels.HW_CAMERA_PICKER_CAPTURE, gallery: buttonLabels.HW_CAMERA_PICKER_GALLERY };

/** The photo of the homework, with a comment. The sheet stays until the service has them, or as long as it refuses. */
function HWSubmit({ route, closeBottomSheet }: BottomSheetProps<typeof HW_SUBMIT_BOTTOMSHEET>) {
  const { channelName, studentId, fileData } = route.params;
  const { parentId } = sidesOf(channelName);
  const { GUTTER } = useTheme().LAYOUT;
  const isTight = useIsTight(29);
  const store = useAppStore();
  const dispatch = useAppDispatch();
  const [content, setContent] = useState('');
  // All the photos of the route are shown and shared, even if there are several: the limit of 1
  // given to the input below only hides its tile for adding.
  const [images, setImages] = useState<readonly QuestionPhoto[]>(fileData);
  const [isChoosing, setChoosing] = useState(false);
  const [isKeeping, setKeeping] = useState(false);
  const { share, isAsked, isOnItsWay } = useShareQuestion(channelName, studentId);
  // `isKeeping` covers the time in which the photos are copied. `share` sets its own flag before
  // it resolves, so `isAsked` takes over without a gap in which the button could be pressed again.
  const isBusy = isKeeping || isAsked;
  useStepBack(isChoosing, () => setChoosing(false));
  useDisableDeeplinks();

  // An effect event sees the latest `isAsked`, though the effect that calls it on unmount ran only
  // once. A plain closure would still hold the value of the first render. A question that was
  // refused and then left counts as abandoned.
  const leave = useEffectEvent(() => {
    if (!isAsked) trackDebug('HW submit sheet abandon', { parentId });
  });
  useEffect(() => () => leave(), []);
  const close = useEffectEvent(closeBottomSheet);
  // Without a line this comes true as soon as the question is in the store, so the sheet doesn't
  // wait for an upload that can't start.
  useEffect(() => {
    if (isOnItsWay) close();
  }, [isOnItsWay]);

  const sendError = (message: string) => dispatch(show({ type: 'error', message }));

  const press = async () => {
    if (!store.getState().app.hwHelpRequested[parentId]) dispatch(updateHWHelpRequested(parentId));
    setKeeping(true);
    // The copies replace the picked photos in the state; they carry `kept`, so another try doesn't
    // copy them again. The second handler turns a failure into a message, so the next line runs
    // either way and the form isn't left locked.
    await share(content, images).then(setImages, () => sendError('Error Uploading Homework, please try again.'));
    setKeeping(false);
  };

  // Stands after all the hooks, as their order must not change between renders. The comment and
  // the photos live in this component, so they outlast the input, which is unmounted meanwhile.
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
          // The slice holds one photo, or none if the index is out of range. The file is let go
          // here because nothing in this form refers to it once it is off the list.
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
        onPress={press}
      />
      <Separator heightX={1} />
    </SheetScroll>
  );
}

export const HWSubmitModal = withBottomSheet(HWSubmit, { contentScrollable: true });
