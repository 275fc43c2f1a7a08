/*
 * Takes what the parent writes and changes the buttons with it. The text and its sending belong to
 * useComposer, and the choice of buttons is derived from that text at each render. With text there
 * is only the send button; without it the camera appears, and the homework button replaces the
 * send button if plusStudents has anybody in it. Camera and homework each open a bottom sheet by
 * its route.
 */
import { ActivityIndicator, StyleSheet, TextInput, type TextStyle, View } from 'react-native';
import { FlexView } from '../../../components/FlexView';
import { IconButton } from '../../../components/IconButton';
import { Pressable } from '../../../components/Pressable';
import { RemoteImage } from '../../../components/RemoteImage';
import { Separator } from '../../../components/Separator';
import { useInsets } from '../../../device/insets';
import { useOpenRoute } from '../../../hooks/openRoute';
import { useTeacherSpecificPlusStudents } from '../../../hooks/useTeacherSpecificPlusStudents';
import { CAMERA_IMG, SEND_IMG } from '../../../img';
import { CHAT_PHOTO_SELECTION_BOTTOMSHEET, HW_PHOTO_SELECTION_BOTTOMSHEET } from '../../../routes';
import { useAppSelector } from '../../../store/hooks';
import { useTheme } from '../../../theme/useTheme';
import { sidesOf } from '../../../utils/chat/channels';
import { titleCase } from '../../../utils/words';
import { useComposer } from '../outbox/useComposer';
import { HWButton } from './HWButton';

type Props = {
  channelName: string;
  teacherFName: string;
  parentId: string;
  studentName: string;
  isKeyboardUp: boolean;
};

const MOST_OF_PLACEHOLDER = 20;
/**
 * Serves both as the line height and in the padding that centres a single line, so the two stay in
 * step.
 */
const LINE = 22;

/** Where the parent writes; an empty field offers the camera and help with homework instead. */
export function InputView({ channelName, teacherFName, parentId, studentName, isKeyboardUp }: Props) {
  const { LAYOUT, CLRS, TXT } = useTheme();
  const { GUTTER, CONTAINER_WIDTH } = LAYOUT;
  const { bottom } = useInsets();
  const open = useOpenRoute();
  const { text, setText, busy, send } = useComposer({ channelName, parentId, studentName });
  const students = useAppSelector(({ auth }) => auth.students);
  // The teacher's id is read back out of the channel name, as the props don't carry it.
  const plusStudents = useTeacherSpecificPlusStudents(students, sidesOf(channelName).teacherId);
  // A parent without an entry counts as not helped, and the tag shows.
  const wasHelped = useAppSelector(({ app }) => Boolean(app.hwHelpRequested[parentId]));

  // Blanks alone count as nothing. The send button asks this too, since it stays beside an empty
  // field when there is no homework button.
  const hasText = text.trim() !== '';
  const openPhotos = () => open(CHAT_PHOTO_SELECTION_BOTTOMSHEET, { channelName, studentName, parentId });
  // A single student is passed on by the enrollment id. With two or more the id stays undefined,
  // as none of them can be presumed.
  const openHomework = () => {
    const [only, ...others] = plusStudents;
    const studentId = others.length ? undefined : only?.intel_enrollment_id;
    open(HW_PHOTO_SELECTION_BOTTOMSHEET, { channelName, studentId });
  };
  // The cut counts "Message " as well: "Message Christopherson" has 22 characters and becomes
  // "Message Christophers...". Short names get the dots too: "Message Asha...".
  const placeholder = `${`Message ${titleCase(teacherFName)}`.slice(0, MOST_OF_PLACEHOLDER)}...`;
  // The 1 taken off the padding makes up for the border. With a gutter of 16 an empty box is 2 * 7
  // of padding, 2 of border and a field of 32, so 48: as high as the homework button.
  const box = {
    width: CONTAINER_WIDTH - 5 * GUTTER,
    paddingHorizontal: GUTTER,
    paddingVertical: 0.5 * GUTTER - 1,
    borderColor: CLRS.GREY_2,
  };
  // Four gutters narrower than the box: two are its padding, the others leave room for the camera.
  // With a gutter of 16 the padding is 5, and 5 + 22 + 5 makes just the least height of 32; the
  // field grows up to 160.
  const field = {
    width: CONTAINER_WIDTH - 9 * GUTTER,
    // One line stands in the middle.
    paddingVertical: GUTTER - LINE / 2,
    minHeight: 2 * GUTTER,
    maxHeight: 10 * GUTTER,
    color: CLRS.BLACK,
    fontFamily: TXT.body1.fontFamily,
  };
  // The inset at the bottom counts only while the keyboard is down. With an inset of 34 and a
  // gutter of 16 that is 37.2; with the keyboard up, or no inset, it is 6.4.
  const ground = bottom && !isKeyboardUp ? bottom + 0.2 * GUTTER : 0.4 * GUTTER;

  return (
    <FlexView background="GREY_1">
      <Separator height={0.5} color="REAL_BLACK_30" />
      <Separator heightX={0.4} />
      <View style={styles.row}>
        <FlexView background="WHITE" style={[styles.box, box]}>
          <TextInput
            multiline
            value={text}
            onChangeText={setText}
            placeholder={placeholder}
            aria-label={placeholder}
            placeholderTextColor={CLRS.BLACK_75}
            allowFontScaling={false}
            style={[styles.field, field]}
          />
          {!hasText && (
            <Pressable
              label="Chat Camera Icon"
              aria-label="Send a photo"
              alignSelf="center"
              hitSlop={0.75 * GUTTER}
              onPress={openPhotos}
            >
              {busy ? (
                <ActivityIndicator size="small" />
              ) : (
                <RemoteImage {...CAMERA_IMG} width={24} height={24} alt="" />
              )}
            </Pressable>
          )}
        </FlexView>
        {plusStudents.length > 0 && !hasText ? (
          <HWButton hwHelpRequestedAlready={wasHelped} handleHWHelpButtonPress={openHomework} parentId={parentId} />
        ) : (
          <IconButton
            size="regular"
            label="Chat Send Icon"
            aria-label="Send"
            icon={SEND_IMG}
            busy={busy}
            alignSelf="flex-end"
            onPress={() => hasText && send()}
          />
        )}
      </View>
      <Separator height={ground} />
    </FlexView>
  );
}

/**
 * The row is aligned to its lower end, so the button beside the box stays at the bottom while the
 * field grows.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-evenly' },
  box: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'space-between',
    borderWidth: 1,
    borderRadius: 24,
  },
  // Phones let a field grow by themselves, a browser has to be told.
  field: {
    paddingHorizontal: 0,
    fontSize: 18,
    lineHeight: LINE,
    outlineStyle: 'solid',
    outlineWidth: 0,
    fieldSizing: 'content',
  } as TextStyle,
});
