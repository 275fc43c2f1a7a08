/*
 * Nests the card in withActiveStudent, and that in withModal as the outer layer.
 */
import { withModal } from '../../components/modal/withModal';
import { withActiveStudent } from '../../components/screens/withActiveStudent';
import { DeleteAccount as Card } from './DeleteAccount';

export const DeleteAccount = withModal(withActiveStudent(Card));
