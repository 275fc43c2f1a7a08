/*
 * Wraps the photo choices with the active student inside and the bottom sheet outside.
 */
import { withBottomSheet } from '../../components/bottom-sheet/withBottomSheet';
import { withActiveStudent } from '../../components/screens/withActiveStudent';
import { PhotoSelector as Choices } from './PhotoSelector';

export const PhotoSelector = withBottomSheet(withActiveStudent(Choices));
