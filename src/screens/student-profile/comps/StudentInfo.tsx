/*
 * Shows a child's picture next to grade, birthday and school, with ways into the edit form. Each
 * detail is one line with an icon; where the birthday or the school is missing, a button takes the
 * place of the text. Those buttons and the general Edit button all open the same form for this
 * child.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { RemoteImage } from '../../../components/RemoteImage';
import { Text } from '../../../components/Text';
import { TextButton } from '../../../components/TextButton';
import { gradeLabel } from '../../../constants/grades';
import type { StudentRecord } from '../../../constants/records';
import { useOpenRoute } from '../../../hooks/openRoute';
import { SYSTEM_ICON_BOOK_IMG, SYSTEM_ICON_CALENDAR_IMG, SYSTEM_ICON_PIN_IMG } from '../../../img';
import type { PictureRecord } from '../../../img/picture';
import { STUDENT_PROFILE_EDIT_SCREEN } from '../../../routes';
import { useTheme } from '../../../theme/useTheme';
import { formatBirthDate } from '../../../utils/dates';
import { getScaledImageByHeight } from '../../../utils/sizes';
import { AvatarWithEdit } from './AvatarWithEdit';

export function StudentInfo({ student }: { student: StudentRecord }) {
  const { GUTTER } = useTheme().LAYOUT;
  const open = useOpenRoute();
  const edit = () => open(STUDENT_PROFILE_EDIT_SCREEN, { studentId: student.id });
  const { grade, school, board } = student;
  // An empty result is passed on as it is, without the "DOB:" prefix, because a prefixed text
  // would never be empty and would hide the button for adding a date.
  const birthday = formatBirthDate(student.date_of_birth);
  // School and board are named together only if both are there. "Hill" without a board shows just
  // "Hill"; a board without a school shows no text, so the button asks for both.
  return (
    <View style={[styles.row, { gap: GUTTER }]}>
      <AvatarWithEdit student={student} size={5 * GUTTER} />
      <View style={[styles.middle, { gap: GUTTER / 2 }]}>
        <Line picture={SYSTEM_ICON_BOOK_IMG} text={gradeLabel(grade)} />
        <Line picture={SYSTEM_ICON_CALENDAR_IMG} text={birthday && `DOB: ${birthday}`}>
          <TextButton size="small" label="Add Date of Birth" onPress={edit} />
        </Line>
        <Line picture={SYSTEM_ICON_PIN_IMG} text={school && board ? `${school} affliated to ${board}` : school}>
          <TextButton size="small" label="Add School & Board" onPress={edit} />
        </Line>
      </View>
      <TextButton size="small" label="Edit" aria-label="Edit child" onPress={edit} />
    </View>
  );
}

/** Without a text, its children ask for one. */
function Line({ picture, text, children }: { picture: PictureRecord; text?: string | null; children?: ReactNode }) {
  // The grade line passes no children, so an empty label leaves only its icon.
  const { GUTTER } = useTheme().LAYOUT;
  return (
    <View style={[styles.line, { gap: GUTTER / 2 }]}>
      <RemoteImage {...picture} {...getScaledImageByHeight(picture, 1.25 * GUTTER)} alt="" />
      <View style={styles.text}>{text ? <Text renderAs="body2">{text}</Text> : children}</View>
    </View>
  );
}

/**
 * The middle column takes the width left by the avatar and the Edit button, and flexShrink makes a
 * long school name wrap instead of running out of its line.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  middle: { flex: 1 },
  line: { flexDirection: 'row', alignItems: 'flex-start' },
  text: { flexShrink: 1 },
});
