/*
 * Draws a list of children as cards and reports the id of the one that is tapped. For each record
 * the list asks getRefusal, if there is one, and hands the answer to the card, which then greys
 * itself, shows the reason and drops its press handler. The list keeps no selection; what follows
 * a tap is up to the caller's onSelect.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { FlexView } from '../../components/FlexView';
import { List } from '../../components/lists/List';
import { Pressable } from '../../components/Pressable';
import { Separator } from '../../components/Separator';
import { StudentAvatar } from '../../components/StudentAvatar';
import { Text } from '../../components/Text';
import { gradeLabel } from '../../constants/grades';
import type { Id, StudentRecord } from '../../constants/records';
import { useTheme } from '../../theme/useTheme';

type Props = {
  /**
   * Drawn in the order given; an empty array leaves just the header and footer.
   */
  students: StudentRecord[];
  /**
   * Not called for a child with a refusal.
   */
  onSelect: (id: Id) => void;
  /** Why a child can't be picked; nothing for one that can. */
  getRefusal?: (student: StudentRecord) => string | undefined;
  ListHeaderComponent?: () => ReactNode;
  ListFooterComponent?: () => ReactNode;
};

/** The account's children, to pick one. */
export const StudentsList = ({ students, onSelect, getRefusal, ...list }: Props) => (
  <List
    {...list}
    data={students}
    renderItem={({ item }) => (
      <Student student={item} onSelect={onSelect} refusal={getRefusal?.(item)} ringed={!!getRefusal} />
    )}
    ItemSeparatorComponent={Gap}
  />
);

/**
 * Defined outside the component, so it stays the same component from render to render and isn't
 * mounted anew.
 */
const Gap = () => <Separator heightX={1} />;

type StudentProps = Pick<Props, 'onSelect'> & {
  student: StudentRecord;
  /**
   * An empty text would count as no refusal, since the card tests it for truth.
   */
  refusal?: string;
  /** Where some can't be picked, all pictures have the darker ring. */
  ringed: boolean;
};

function Student({ student, onSelect, refusal, ringed }: StudentProps) {
  const { LAYOUT, CLRS } = useTheme();
  const { GUTTER } = LAYOUT;
  // The border is a sixteenth of the gutter: 1 for a gutter of 16. A refused card's border has the
  // same grey as its background.
  const border = { borderColor: refusal ? CLRS.GREY_1 : CLRS.GREY_3, borderWidth: GUTTER / 16 };
  const color = refusal ? 'GREY_4' : 'BLACK';
  // Without a label the slash is left out as well, so the name stands alone.
  const grade = gradeLabel(student.grade);
  return (
    <Pressable
      label="Student Card"
      feedback={!refusal}
      aria-disabled={Boolean(refusal)}
      onPress={refusal ? undefined : () => onSelect(student.id)}
    >
      <FlexView
        flexDirection="row"
        alignItems="center"
        gutterX={1}
        gapX={1}
        background={refusal ? 'GREY_1' : undefined}
        style={[border, { borderRadius: GUTTER / 2, gap: GUTTER }]}
      >
        <View style={{ opacity: refusal ? 0.6 : 1 }}>
          <StudentAvatar student={student} size={3 * GUTTER} borderColor={ringed ? CLRS.GREY_3 : CLRS.GREY_2} />
        </View>
        <View style={[styles.text, { gap: GUTTER / 4 }]}>
          <View style={styles.line}>
            {/* A long name leaves its end out, not the grade. */}
            <Text renderAs="body1Medium" color={color} numberOfLines={1} style={styles.name}>
              {student.name || 'Unknown'}
            </Text>
            {grade && (
              <Text renderAs="body1Medium" color={color} style={styles.grade}>
                {` / ${grade}`}
              </Text>
            )}
          </View>
          {refusal && (
            <Text renderAs="body3" color="RED">
              {refusal}
            </Text>
          )}
        </View>
      </FlexView>
    </Pressable>
  );
}

/**
 * The name may shrink and the grade may not, which keeps the grade in view on a narrow card.
 */
const styles = StyleSheet.create({
  text: { flexShrink: 1 },
  line: { flexDirection: 'row' },
  name: { flexShrink: 1 },
  grade: { flexShrink: 0 },
});
