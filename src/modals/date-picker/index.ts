/*
 * Exports the date wheel's sheet, passed through withBottomSheet, under its own name.
 */
import { withBottomSheet } from '../../components/bottom-sheet/withBottomSheet';
import { DateInputIOS as Sheet } from './DateInputIOS';

export const DateInputIOS = withBottomSheet(Sheet);
