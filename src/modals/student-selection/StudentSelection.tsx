/*
 * Offers the children from the route's params and passes the chosen one to the route in
 * redirectTo. No getRefusal is given to StudentsList, so each child can be picked. The choice
 * travels in the next route's params alone; the store isn't touched.
 */
import type { BottomSheetProps } from '../../components/bottom-sheet/BottomSheet';
import { SheetScroll } from '../../components/bottom-sheet/SheetScroll';
import { withBottomSheet } from '../../components/bottom-sheet/withBottomSheet';
import { Separator } from '../../components/Separator';
import type { Id } from '../../constants/records';
import { useOpenRoute } from '../../hooks/openRoute';
import type { STUDENT_SELECTION_BSHEET } from '../../routes';
import { useTheme } from '../../theme/useTheme';
import { StudentsList } from './StudentsList';

/** Asks for whom something is meant. The active child stays who it is. */
function StudentSelection({ route, closeBottomSheet }: BottomSheetProps<typeof STUDENT_SELECTION_BSHEET>) {
  const { students, redirectTo } = route.params;
  const { GUTTER } = useTheme().LAYOUT;
  const open = useOpenRoute();
  const select = (id: Id) => {
    const student = students.find((child) => child.id === id);
    // Both must be there, or the tap is ignored and the sheet stays. The next route opens through
    // closeBottomSheet's callback, not beside the sheet.
    if (student && redirectTo) closeBottomSheet(() => open(redirectTo, { student }));
  };
  return (
    <SheetScroll contentContainerStyle={{ paddingHorizontal: GUTTER }}>
      <StudentsList
        students={students}
        onSelect={select}
        ListHeaderComponent={() => <Separator heightX={0.5} />}
        ListFooterComponent={() => <Separator heightX={1.5} />}
      />
    </SheetScroll>
  );
}

export const StudentSelectionBsheet = withBottomSheet(StudentSelection, {
  headerTitle: 'Select a child',
  contentScrollable: true,
});
