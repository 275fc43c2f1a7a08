/*
 * Wraps the program chooser first for the active student, then in a scrollable bottom sheet titled
 * 'Change program'.
 */
import { withBottomSheet } from '../../components/bottom-sheet/withBottomSheet';
import { withActiveStudent } from '../../components/screens/withActiveStudent';
import { TrelProgramModal as Programs } from './TrelProgramModal';

export const TrelProgramModal = withBottomSheet(withActiveStudent(Programs), {
  headerTitle: 'Change program',
  contentScrollable: true,
});
