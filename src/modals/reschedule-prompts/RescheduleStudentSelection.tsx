/*
 * Lets a parent pick the child whose class is to be moved, then opens the route named in the
 * params with that child's record. Children who may not reschedule stay in the list with the
 * reason, and StudentsList gives them no press handler.
 */
import type { BottomSheetProps } from '../../components/bottom-sheet/BottomSheet';
import { SheetScroll } from '../../components/bottom-sheet/SheetScroll';
import { withBottomSheet } from '../../components/bottom-sheet/withBottomSheet';
import { Separator } from '../../components/Separator';
import type { StudentRecord } from '../../constants/records';
import { useOpenRoute } from '../../hooks/openRoute';
import type { RESCHEDULE_STUDENT_SELECTION_BSHEET } from '../../routes';
import { useTheme } from '../../theme/useTheme';
import { StudentsList } from '../student-selection/StudentsList';

/**
 * A missing flag refuses just as false does.
 */
const getRefusal = ({ is_student_reschedule_enabled }: StudentRecord) =>
  is_student_reschedule_enabled ? undefined : 'Ask teacher to reschedule the class!';

/** Whose class is to be moved. */
function StudentSelection({ route, closeBottomSheet }: BottomSheetProps<typeof RESCHEDULE_STUDENT_SELECTION_BSHEET>) {
  const { students, redirectTo } = route.params;
  const { GUTTER } = useTheme().LAYOUT;
  const open = useOpenRoute();
  return (
    <SheetScroll contentContainerStyle={{ paddingHorizontal: GUTTER }}>
      <StudentsList
        students={students}
        getRefusal={getRefusal}
        onSelect={(id) => {
          // The list reports an id, while the next route wants the whole record.
          const student = students.find((child) => child.id === id);
          // Without a redirectTo a tap does nothing and the sheet stays open.
          if (student && redirectTo) closeBottomSheet(() => open(redirectTo, { student }));
        }}
        ListHeaderComponent={Gap}
        ListFooterComponent={Gap}
      />
    </SheetScroll>
  );
}

const Gap = () => <Separator heightX={1} />;

export const RescheduleStudentSelectionBsheet = withBottomSheet(StudentSelection, {
  headerTitle: 'Select a child',
  contentScrollable: true,
});
