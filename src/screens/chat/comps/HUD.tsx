/*
 * Shows in the app bar who the parent is talking to, or that the connection is still being made.
 * AppBar takes a component and not an element, so the teacher's details travel to OtherEnd through
 * a context instead of props.
 */
import { createContext, use } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { AppBar } from '../../../components/AppBar';
import { TeacherAvatar } from '../../../components/TeacherAvatar';
import { Text } from '../../../components/Text';
import { Spoken } from '../../../device/Spoken';
import { useMessagingClient } from '../../../hooks/useMessagingClient';
import { useAppSelector } from '../../../store/hooks';
import { useTheme } from '../../../theme/useTheme';
import { roleOf } from '../../../utils/chat/teachers';
import { titleCase } from '../../../utils/words';

/**
 * Without a last name the heading shows the first name alone, and with neither it says "Teacher".
 */
export type TeacherProps = {
  teacherFName: string;
  teacherLName?: string;
  teacherImgUrl?: string;
  /** The names of the children whom the teacher teaches: "Asha and Ben". */
  studentName: string;
  /** What in: "math and coding". */
  stream: string;
};

const Teacher = createContext<TeacherProps>({ teacherFName: '', studentName: '', stream: '' });

const CONNECTING = 'Connecting...';

/** Who is at the other end. */
export const HUD = (teacher: TeacherProps) => (
  <Teacher value={teacher}>
    <AppBar rightComponent={OtherEnd} />
  </Teacher>
);

/**
 * A missing or empty name adds nothing: "asha" and undefined give "A".
 */
const initialsOf = (...names: (string | undefined)[]) => names.map((name) => name?.[0]?.toUpperCase() ?? '').join('');

/**
 * Stands at the top level because a function made within HUD would be a new component type at each
 * render, and React would mount the row anew.
 */
function OtherEnd() {
  const { teacherFName, teacherLName, teacherImgUrl, studentName, stream } = use(Teacher);
  const { CONTAINER_WIDTH, GUTTER } = useTheme().LAYOUT;
  // In a browser that is offline from the start, the client itself has yet to come.
  const hasClient = useMessagingClient() !== null;
  // The selector has to stand before the &&: the other way round its hook would be skipped while
  // there is no client, and hooks must run in the same order at each render.
  const isConnected = useAppSelector(({ connection }) => connection.pubnubConnected) && hasClient;
  // All that the arrow leaves.
  const width = CONTAINER_WIDTH - 4.5 * GUTTER;
  // A container of 360 and a gutter of 16 give a row of 360 - 72 = 288.
  const row = [styles.row, { width }];
  return (
    <Spoken says={isConnected ? undefined : CONNECTING} aria-live={isConnected ? 'off' : 'polite'}>
      {isConnected ? (
        <View style={[row, { gap: 0.5 * GUTTER }]}>
          <TeacherAvatar imgUrl={teacherImgUrl} alias={initialsOf(teacherFName, teacherLName)} size={2.5 * GUTTER} />
          <View style={styles.names}>
            <Text renderAs="h6" numberOfLines={1} role="heading">
              {[titleCase(teacherFName), teacherLName].filter(Boolean).join(' ') || 'Teacher'}
            </Text>
            <Text renderAs="body2" numberOfLines={1}>
              {roleOf(studentName, stream)}
            </Text>
          </View>
        </View>
      ) : (
        <View style={[row, styles.centred]}>
          <ActivityIndicator size="small" />
          <Text renderAs="eyebrow2">{` ${CONNECTING}`}</Text>
        </View>
      )}
    </Spoken>
  );
}

/**
 * The names take what the avatar leaves, so a long one is cut to its line instead of widening the
 * row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  centred: { justifyContent: 'center' },
  names: { flex: 1 },
});
