/*
 * Lets a family with several teachers pick the one to chat with. The teachers arrive in the
 * route's params, and each gets a card with picture, name, role and unread count. Pressing a card
 * closes the sheet and hands over the opening of the chat as a callback. The counts come from the
 * store and not from the params, so they can change while the sheet is open.
 */
import { StyleSheet, View } from 'react-native';
import { useOpenRoute } from '../../hooks/openRoute';
import { CHAT_WITH_TEACHER_SCREEN, type SELECT_TEACHER_BOTTOMSHEET } from '../../routes';
import { useAppSelector } from '../../store/hooks';
import { useTheme } from '../../theme/useTheme';
import { channelOf } from '../../utils/chat/channels';
import { type ChatTeacher, roleOf } from '../../utils/chat/teachers';
import { listed, titleCase } from '../../utils/words';
import type { BottomSheetProps } from '../bottom-sheet/BottomSheet';
import { SheetScroll } from '../bottom-sheet/SheetScroll';
import { withBottomSheet } from '../bottom-sheet/withBottomSheet';
import { RectangleButton } from '../press-depth/RectangleButton';
import { TeacherAvatar } from '../TeacherAvatar';
import { Text } from '../Text';
import { UnreadPill } from './UnreadPill';

/** With whom to chat. */
function Teachers({ route, closeBottomSheet }: BottomSheetProps<typeof SELECT_TEACHER_BOTTOMSHEET>) {
  const { GUTTER } = useTheme().LAYOUT;
  const open = useOpenRoute();
  // The chat is opened from the callback of closing and not beside it, so the sheet decides when
  // the next screen may come.
  const chatWith = (teacherId: ChatTeacher['id']) =>
    closeBottomSheet(() => open(CHAT_WITH_TEACHER_SCREEN, { teacherId }));
  return (
    <SheetScroll
      bounces={false}
      contentContainerStyle={{
        gap: GUTTER,
        paddingHorizontal: GUTTER,
        paddingTop: GUTTER / 2,
        paddingBottom: 1.5 * GUTTER,
      }}
    >
      {route.params.teachers.map((teacher) => (
        <TeacherCard key={teacher.id} teacher={teacher} onPress={() => chatWith(teacher.id)} />
      ))}
    </SheetScroll>
  );
}

/**
 * `slice` gives an empty string for an empty name, where an index would give undefined. Two
 * missing names thus make an empty alias.
 */
const initialOf = (name = '') => name.slice(0, 1).toUpperCase();

function TeacherCard({ teacher, onPress }: { teacher: ChatTeacher; onPress: () => void }) {
  const { LAYOUT, CLRS } = useTheme();
  const { GUTTER } = LAYOUT;
  // The empty defaults keep "undefined" out of the name. With only one name present `trim` drops
  // the spare space, and with none the card says "Teacher".
  const { id, first_name = '', last_name = '', profile_pic_url, studentNames, streams } = teacher;
  // Counts are kept by channel, and a channel belongs to a teacher and a parent together. One
  // without an entry counts as 0.
  const unread = useAppSelector(({ auth, unreadMsgCount }) => unreadMsgCount[channelOf(id, auth.parent?.id)] ?? 0);
  return (
    <RectangleButton
      label="Teacher Card"
      depth={0}
      bgColors={[CLRS.GREY_3, CLRS.WHITE]}
      borderRadius={GUTTER / 2}
      onPress={onPress}
    >
      <View style={[styles.row, { padding: GUTTER, gap: GUTTER }]}>
        <TeacherAvatar imgUrl={profile_pic_url} alias={initialOf(first_name) + initialOf(last_name)} />
        <View style={styles.names}>
          <Text renderAs="h6" numberOfLines={1}>
            {`${titleCase(first_name)} ${last_name}`.trim() || 'Teacher'}
          </Text>
          <Text renderAs="body1" color="BLACK_75">
            {roleOf(listed(studentNames), listed(streams))}
          </Text>
        </View>
        <UnreadPill count={unread} />
      </View>
    </RectangleButton>
  );
}

/**
 * The names take what avatar and pill leave over, so a long name is cut instead of pushing the
 * pill out.
 */
const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center' }, names: { flex: 1 } });

export const TeacherSelectionBsheet = withBottomSheet(Teachers, {
  headerTitle: 'Select a teacher to chat with',
  contentScrollable: true,
});
