/*
 * Offers the camera and the gallery as two buttons and hands the photo on as a file to send. Both
 * buttons run the same steps, which end in one of four ways: cancelled, failed, too large or sent.
 * The screen around it decides what sending means and how an error text is shown.
 */
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { EVENT_ATTRIBUTES, trackDebug } from '../../../analytics';
import { Pressable } from '../../../components/Pressable';
import { RemoteImage } from '../../../components/RemoteImage';
import { Separator } from '../../../components/Separator';
import { Text } from '../../../components/Text';
import { clock } from '../../../device/clock';
import { photos } from '../../../device/photos';
import type { PhotoOptions } from '../../../device/photos.types';
import { CAMERA_FRAME_IMG, PHOTO_FRAME_IMG } from '../../../img';
import type { PictureRecord } from '../../../img/picture';
import type { PickedFile } from '../../../utils/chat/homeworkForm';
import { chatEvents } from '../../../utils/chat/vocabulary';
import { photoFailure } from '../../../utils/photoFailure';
import { LARGEST, toPickedFile } from './pickedFile';

type Props = {
  /** Begins the names of photos that have none. */
  filePrefix: string;
  /**
   * Gets a list, though one pick hands over exactly one photo.
   */
  sendFile: (files: PickedFile[]) => void;
  /** Gets a text to show. */
  sendError: (message: string) => void;
  Banner?: ComponentType;
  /** Before the camera or gallery opens. */
  buttonClickCallback?: () => void;
  /**
   * One label for each button, while the params below are shared by both.
   */
  analyticsLabel?: { capture?: string; gallery?: string };
  analyticsParams?: object;
  /**
   * Passed on to the picker for camera and gallery alike; 0.2 where it is left out.
   */
  compressImageQuality?: number;
};

/**
 * Keyed by the same words that the picker takes as its source, so a failure finds its debug text
 * and event name without a branch.
 */
const FAILURES = {
  camera: ['Photo click failed', chatEvents.CHAT_PHOTO_CLICK_ERROR],
  gallery: ['Gallery photo pick failed', chatEvents.CHAT_PHOTO_PICK_ERROR],
} as const;

/** Takes a photo or chooses one, small enough to be sent. */
export function PhotoSelectorComponent(props: Props) {
  const { filePrefix, sendFile, sendError, Banner, buttonClickCallback, compressImageQuality = 0.2 } = props;
  const { analyticsLabel, analyticsParams } = props;

  const pick = async (from: PhotoOptions['from']) => {
    // Runs on each press, so also before a pick that is then cancelled or fails.
    buttonClickCallback?.();
    const answer = await photos.pick({ from, quality: compressImageQuality });
    if (answer.kind === 'cancelled') return;
    if (answer.kind === 'failed') {
      const [told, name] = FAILURES[from];
      trackDebug(told, { [EVENT_ATTRIBUTES.ERROR_MESSAGE]: answer.message, [EVENT_ATTRIBUTES.NAME]: name });
      // Every failure is tracked above, but photoFailure may give no text for it, and then the
      // user is told nothing.
      const message = photoFailure(answer.message, from);
      if (message) sendError(message);
    } else if (answer.photo.size > LARGEST) {
      // A photo that goes no further is given up here, as nobody else gets to know of it. The
      // limit itself still passes: 5,242,880 is sent, 5,242,881 is not.
      photos.forget(answer.photo);
      sendError('File size exceeded. Please upload smaller image.');
    } else {
      // The source decides the name: a gallery photo keeps its own file name if it has one, a
      // camera photo is always named by prefix and moment.
      const how = { prefix: filePrefix, isFromGallery: from === 'gallery', now: clock.now() };
      sendFile([toPickedFile(answer.photo, how)]);
    }
  };

  return (
    <>
      {Banner && <Banner />}
      <Separator heightX={1} />
      <View style={styles.row}>
        <Choice
          text="Take Photo"
          picture={CAMERA_FRAME_IMG}
          label="onTakePhoto"
          analyticsLabel={analyticsLabel?.capture}
          analyticsParams={analyticsParams}
          onPress={() => pick('camera')}
        />
        <Choice
          text="Choose Photo"
          picture={PHOTO_FRAME_IMG}
          label="onChoosePhoto"
          analyticsLabel={analyticsLabel?.gallery}
          analyticsParams={analyticsParams}
          onPress={() => pick('gallery')}
        />
      </View>
      <Separator heightX={1.5} />
    </>
  );
}

type ChoiceProps = {
  text: string;
  picture: PictureRecord;
  label: string;
  analyticsLabel?: string;
  analyticsParams?: object;
  onPress: () => void;
};

/**
 * Apart from text and picture, the props go to Pressable as they are. The visible text is also
 * what a screen reader says, as the picture has an empty alt and the label is a name like
 * "onTakePhoto".
 */
const Choice = ({ text, picture, ...press }: ChoiceProps) => (
  <Pressable {...press} aria-label={text} alignSelf="center">
    <View style={styles.choice}>
      <RemoteImage {...picture} alt="" />
      <Separator heightX={0.25} />
      <Text renderAs="cta1" align="center">
        {text}
      </Text>
    </View>
  </Pressable>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-evenly' },
  choice: { alignItems: 'center' },
});
