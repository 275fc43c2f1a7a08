/*
 * Gives both code cards the active student through `withActiveStudent`, then wraps each in
 * `withModal` with one shared set of options, and exports them under their unwrapped names.
 */
import { withModal } from '../../components/modal/withModal';
import { withActiveStudent } from '../../components/screens/withActiveStudent';
import { EmailVerificationModal as EmailCard } from './EmailVerificationModal';
import { PhoneVerificationModal as PhoneCard } from './PhoneVerificationModal';

const CARD = { closeButton: true, keyboardAware: true };

export const EmailVerificationModal = withModal(withActiveStudent(EmailCard), CARD);
export const PhoneVerificationModal = withModal(withActiveStudent(PhoneCard), CARD);
