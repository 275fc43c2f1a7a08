import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import * as Older from '../../../components/older';
import { Pressable } from '../../../components/Pressable';
import { StudentAvatar } from '../../../components/StudentAvatar';
import { GRADES } from '../../../constants/grades';
import type { StudentRecord } from '../../../constants/records';
import { useTheme } from '../../../theme/useTheme';
import { getShortName } from '../../../utils/students';
import { ROW_HEIGHT } from './getCardDimensions';

type Props = { student: StudentRecord; selected: boolean; onPress: () => void };

export function StudentRow({ student, selected, onPress }: Props) {
  const { GUTTER } = useTheme().LAYOUT;
  const grade = GRADES[student.grade ?? ''];
  const weight = selected ? 'bold' : 'light';
  return (
    <Pressable label="Student" role="radio" aria-checked={selected} feedback onPress={onPress}>
      <View style={[styles.row, { height: ROW_HEIGHT * GUTTER, gap: GUTTER / 2 }]}>
        <StudentAvatar student={student} size={2 * GUTTER} />
        <View style={styles.texts}>
          <Older.Text weight={weight} numberOfLines={1}>
            {getShortName(student.name) || 'Unknown'}
          </Older.Text>
          {grade && <Older.Text size="small" weight={weight} numberOfLines={1}>{`Grade ${grade}`}</Older.Text>}
        </View>
      </View>
    </Pressable>
  );
}

export function AddNewRow({ onPress }: { onPress: () => void }) {
  const { LAYOUT, COLORS } = useTheme();
  const { GUTTER } = LAYOUT;
  return (
    <Pressable label="Add new" feedback onPress={onPress}>
      <View style={[styles.row, { height: ROW_HEIGHT * GUTTER, gap: GUTTER / 2 }]}>
        <Svg width={2 * GUTTER} height={2 * GUTTER} viewBox="0 0 32 32" aria-hidden>
          <Path d="M16 9v14M9 16h14" stroke={COLORS.SUN} strokeWidth={3} strokeLinecap="round" />
        </Svg>
        <Older.Text weight="bold" color={COLORS.SUN}>
          Add New
        </Older.Text>
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  texts: { flexShrink: 1 },
});
