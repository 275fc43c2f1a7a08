import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { FlexView } from '../../components/FlexView';
import { List } from '../../components/lists/List';
import { Pressable } from '../../components/Pressable';
import { Separator } from '../../components/Separator';
import { StudentAvatar } from '../../components/StudentAvatar';
import { Text } from '../../components/Text';
import { GRADES } from '../../constants/grades';
import type { Id, StudentRecord } from '../../constants/records';
import { useTheme } from '../../theme/useTheme';

type Props = {
  students: StudentRecord[];
  onSelect: (id: Id) => void;
  ListHeaderComponent?: () => ReactNode;
  ListFooterComponent?: () => ReactNode;
};

/** The account's children, to pick one. */
export const StudentsList = ({ students, onSelect, ...list }: Props) => (
  <List
    {...list}
    data={students}
    renderItem={({ item }) => <Student student={item} onSelect={onSelect} />}
    ItemSeparatorComponent={Gap}
  />
);

const Gap = () => <Separator heightX={1} />;

function Student({ student, onSelect }: { student: StudentRecord; onSelect: (id: Id) => void }) {
  const { LAYOUT, CLRS } = useTheme();
  const { GUTTER } = LAYOUT;
  const card = { borderColor: CLRS.GREY_3, borderWidth: GUTTER / 16, borderRadius: GUTTER / 2, gap: GUTTER };
  return (
    <Pressable label="Student Card" feedback onPress={() => onSelect(student.id)}>
      <FlexView flexDirection="row" alignItems="center" gutterX={1} gapX={1} style={card}>
        <StudentAvatar student={student} size={3 * GUTTER} borderColor={CLRS.GREY_2} />
        <View style={styles.line}>
          {/* A long name leaves its end out, not the grade. */}
          <Text renderAs="body1Medium" numberOfLines={1} style={styles.name}>
            {student.name || 'Unknown'}
          </Text>
          <Text renderAs="body1Medium" style={styles.grade}>{` / Grade ${GRADES[student.grade ?? ''] ?? ''}`}</Text>
        </View>
      </FlexView>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', flexShrink: 1 },
  name: { flexShrink: 1 },
  grade: { flexShrink: 0 },
});
