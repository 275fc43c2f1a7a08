/*
 * Offers the camera and the gallery as sources for a picture. With a uuid in the route params the
 * photo goes back to the opener through the data pipe; without one it is uploaded as the student's
 * profile picture. The sheet closes once the photo is handed over or the upload succeeds, and
 * stays open when picking fails or ends without a photo.
 */
import { StyleSheet, View } from 'react-native';
import type { BottomSheetProps } from '../../components/bottom-sheet/BottomSheet';
import { withBottomSheet } from '../../components/bottom-sheet/withBottomSheet';
import { Pressable } from '../../components/Pressable';
import { RemoteImage } from '../../components/RemoteImage';
import { useRequest } from '../../components/requests/useRequest';
import { Separator } from '../../components/Separator';
import { Text } from '../../components/Text';
import { photos } from '../../device/photos';
import type { Photo, PhotoOptions } from '../../device/photos.types';
import { useDataPipe } from '../../hooks/useDataPipe';
import { CAMERA_FRAME_IMG, PHOTO_FRAME_IMG } from '../../img';
import type { PictureRecord } from '../../img/picture';
import type { PHOTO_SELECTOR_MODAL } from '../../routes';
import { useAppDispatch } from '../../store/hooks';
import { patchMultipart } from '../../store/resources/students';
import { show } from '../../store/slices/snack';
import { useTheme } from '../../theme/useTheme';
import { photoFailure } from '../../utils/photoFailure';

/**
 * Used when the opener passes no picker options: a round crop of 600 by 600.
 */
const PROFILE_PHOTO = { crop: { width: 600, height: 600, round: true } };

/**
 * Builds the multipart body for the upload. Reading the photo's part is asynchronous, so the
 * caller gets a promise of the form.
 */
async function profilePicForm(photo: Photo) {
  const form = new FormData();
  form.append('action', 'update_attributes');
  form.append('profile_pic', await photos.part({ ...photo, name: 'profile_pic' }), 'profile_pic');
  return form;
}

function Choices({ route, closeBottomSheet }: BottomSheetProps<typeof PHOTO_SELECTOR_MODAL>) {
  const { studentId, uuid, pickerOptions = PROFILE_PHOTO } = route.params;
  const dispatch = useAppDispatch();
  // Hooks must run on every render, so the pipe is set up even when no uuid was given; update is
  // then never called.
  const { update } = useDataPipe({ uuid });
  const { send, rocket } = useRequest<typeof patchMultipart>(() => closeBottomSheet(), {
    rocket: { size: 'small', message: 'Uploading Image' },
  });
  const { GUTTER } = useTheme().LAYOUT;

  const pick = async (from: PhotoOptions['from']) => {
    // The source is spread in last, so it wins over any source among the options.
    const answer = await photos.pick({ ...pickerOptions, from });
    // The sheet is still there to choose again.
    if (answer.kind === 'failed') {
      const message = photoFailure(answer.message, from);
      // photoFailure may have nothing to say about a failure, and then no snack is shown.
      if (message) dispatch(show({ type: 'error', message }));
    }
    // Failures have been dealt with above; whatever else is not a photo ends here quietly.
    if (answer.kind !== 'photo') return;
    const { photo } = answer;
    // The opener takes over the photo here, so it is not forgotten as it is after an upload. The
    // early return keeps it from being uploaded as well.
    if (uuid) {
      update(photo);
      closeBottomSheet();
      return;
    }
    send({
      action: patchMultipart,
      id: studentId,
      // The body is a function, so the form is built when the request asks for it and not at the
      // time of the tap.
      body: () => profilePicForm(photo),
      // Whoever tries again picks again.
      onOutcome: () => photos.forget(photo),
    });
  };
  return (
    <View style={{ paddingTop: 2 * GUTTER, paddingBottom: 1.5 * GUTTER }}>
      <Text renderAs="h4" align="center" role="heading">
        Choose from
      </Text>
      <Separator heightX={1.5} />
      <View style={styles.row}>
        <Choice label="Take Photo" picture={CAMERA_FRAME_IMG} onPress={() => pick('camera')} />
        <Choice label="Choose Photo" picture={PHOTO_FRAME_IMG} onPress={() => pick('gallery')} />
      </View>
      {rocket}
    </View>
  );
}

type ChoiceProps = { label: string; picture: PictureRecord; onPress: () => void };

const Choice = ({ label, picture, onPress }: ChoiceProps) => (
  <Pressable label={label} feedback alignSelf="center" onPress={onPress}>
    <View style={styles.choice}>
      <RemoteImage {...picture} alt="" />
      <Separator heightX={0.5} />
      <Text renderAs="body1Medium" align="center">
        {label}
      </Text>
    </View>
  </Pressable>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-evenly' },
  choice: { alignItems: 'center' },
});

export const PhotoSelector = withBottomSheet(Choices);
