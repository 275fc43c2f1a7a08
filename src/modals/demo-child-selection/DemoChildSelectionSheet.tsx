/*
 * Lists a parent's children in a bottom sheet, so that one can be picked for the free class. The
 * picked id goes into one data pipe, and the chosen time in a second pipe is cleared when the
 * child changes. Each row asks childState what to show: a button for a bookable child, a still
 * card with the reasons for another, or nothing. Below the limit of students a last button leads
 * to the screen where a child is added.
 */
import { StyleSheet, View } from 'react-native';
import type { BottomSheetProps } from '../../components/bottom-sheet/BottomSheet';
import { SheetScroll } from '../../components/bottom-sheet/SheetScroll';
import { withBottomSheet } from '../../components/bottom-sheet/withBottomSheet';
import { Text } from '../../components/older/Text';
import { RectangleButton } from '../../components/press-depth/RectangleButton';
import { StudentAvatar } from '../../components/StudentAvatar';
import { GRADES } from '../../constants/grades';
import { MAX_STUDENTS_LIMIT } from '../../constants/limits';
import type { Id, StudentRecord } from '../../constants/records';
import { useOpenRoute } from '../../hooks/openRoute';
import { useDataPipe } from '../../hooks/useDataPipe';
import { useNow } from '../../hooks/useNow';
import { useParent } from '../../hooks/useParent';
import { useResourceList } from '../../hooks/useResource';
import { CREATE_STUDENT_SCREEN, type DEMO_CHILD_SELECTION_BSHEET } from '../../routes';
import { useAppSelector } from '../../store/hooks';
import { stillKnown } from '../../store/slices/family';
import { useTheme } from '../../theme/useTheme';
import { NO_SLOT } from '../../utils/demoProducts';
import { sameId } from '../../utils/sameId';
import { childState } from './childState';

/** For whom the free class is. The time was another child's: it goes with it. */
function Children({ route, closeBottomSheet }: BottomSheetProps<typeof DEMO_CHILD_SELECTION_BSHEET>) {
  const { studentPipeId, selectedSlotPipeId } = route.params;
  const { LAYOUT, COLORS } = useTheme();
  const { GUTTER } = LAYOUT;
  const chosen = useDataPipe({ uuid: studentPipeId });
  const slot = useDataPipe({ uuid: selectedSlotPipeId });
  const { id: parentId } = useParent();
  const known = useAppSelector(({ auth }) => auth.students);
  const { data } = useResourceList('students', { parent_id: parentId, with_products: true }, { reads: 'never' });
  const open = useOpenRoute();

  // Picking the child who is already chosen keeps the time. For another child the slot goes back
  // to NO_SLOT before the new id is written, so the pipes never pair the new child with the old
  // time.
  const select = (id: Id) => {
    if (!sameId(id, chosen.value)) slot.update(NO_SLOT);
    chosen.update(id);
    closeBottomSheet();
  };
  // The work is handed to closeBottomSheet as a callback, so this sheet's closing decides when the
  // next screen opens.
  const add = () =>
    closeBottomSheet(() => {
      // The time goes here too, as it was picked for a child other than the one about to be added.
      // The screen gets studentPipeId, the same pipe that a press on a row writes to.
      slot.update(NO_SLOT);
      open(CREATE_STUDENT_SCREEN, { replaceActiveStudent: false, isAddingSecondChild: true, studentPipeId });
    });

  // Until there is data the sheet stays empty, without an "Add new" that might go past the limit.
  if (!data) return null;
  // The limit below counts this whole list, including children for whom Row draws nothing. A
  // family can therefore be full while fewer cards are visible.
  const students = stillKnown(known, data);
  return (
    <SheetScroll bounces={false} contentContainerStyle={{ padding: GUTTER, paddingTop: GUTTER / 2, gap: GUTTER }}>
      {students.map((student) => (
        <Row
          key={student.id}
          student={student}
          selected={sameId(student.id, chosen.value)}
          onSelect={() => select(student.id)}
        />
      ))}
      {students.length < MAX_STUDENTS_LIMIT && (
        <RectangleButton label="Add new" bgColors={[COLORS.BG_GHOST, COLORS.WHITE]} onPress={add}>
          <View style={[styles.centred, { height: 3.25 * GUTTER }]}>
            <Text weight="bold" color={COLORS.SUN}>
              Add new
            </Text>
          </View>
        </RectangleButton>
      )}
    </SheetScroll>
  );
}

type RowProps = { student: StudentRecord; selected: boolean; onSelect: () => void };

/**
 * Turns the three answers of childState into a pressable card, a plain one or none.
 */
function Row({ student, selected, onSelect }: RowProps) {
  const { LAYOUT, COLORS } = useTheme();
  const { GUTTER } = LAYOUT;
  // The answer depends on the time as well as on the child, since a booked class counts down its
  // days. The hook has to stay above the early returns, so that it runs on every render.
  const state = childState(student, useNow(30_000));
  if (!state) return null;
  // With null gone, what isn't 'bookable' is a list of reasons, which can go straight to Child as
  // its lines. No button is drawn, so such a child can't be picked.
  if (state !== 'bookable')
    return (
      <View style={{ backgroundColor: COLORS.BG_CLOUD, borderRadius: GUTTER }}>
        <Child student={student} lines={state} />
      </View>
    );
  // An unselected card passes no colours and leaves them to the button.
  return (
    <RectangleButton
      label="Student Card"
      aria-selected={selected}
      bgColors={selected ? [COLORS.SKY_DARK, COLORS.SKY_XXLIGHT] : undefined}
      onPress={onSelect}
    >
      <Child student={student} />
    </RectangleButton>
  );
}

/**
 * A booked class brings two lines, the countdown and the time, and moves the avatar to the top;
 * one line or none leaves it centred. The lines serve as keys, so they must differ within a child.
 * A missing name reads "Unknown", and a grade that GRADES doesn't have leaves the brackets empty.
 */
function Child({ student, lines = [] }: { student: StudentRecord; lines?: string[] }) {
  const { GUTTER } = useTheme().LAYOUT;
  return (
    <View style={[styles.row, lines.length > 1 && styles.top, { padding: GUTTER, gap: GUTTER }]}>
      <StudentAvatar student={student} size={3 * GUTTER} />
      <View style={styles.rest}>
        <Text size="medium" weight="medium" numberOfLines={2}>
          {`${student.name || 'Unknown'} (${GRADES[Number(student.grade)] ?? ''})`}
        </Text>
        {lines.map((line) => (
          <Text key={line} renderAs="light">
            {line}
          </Text>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  centred: { alignItems: 'center', justifyContent: 'center' },
  row: { flexDirection: 'row', alignItems: 'center' },
  top: { alignItems: 'flex-start' },
  rest: { flex: 1 },
});

export const DemoChildSelectionSheet = withBottomSheet(Children, {
  headerTitle: 'Select a child',
  contentScrollable: true,
});
