/*
 * Wraps the school and board view first for the active student, then in a scrollable bottom sheet.
 */
import { withBottomSheet } from '../../components/bottom-sheet/withBottomSheet';
import { withActiveStudent } from '../../components/screens/withActiveStudent';
import { SchoolBoard } from './SchoolBoard';

export const SchoolBoardBottomSheet = withBottomSheet(withActiveStudent(SchoolBoard), {
  headerTitle: 'Add school and board',
  contentScrollable: true,
});
