/*
 * Wraps the email card with the active student inside and the keyboard-aware modal outside.
 */
import { withModal } from '../../components/modal/withModal';
import { withActiveStudent } from '../../components/screens/withActiveStudent';
import { EditEmail } from './EditEmail';

export const EditEmailModal = withModal(withActiveStudent(EditEmail), { keyboardAware: true });
