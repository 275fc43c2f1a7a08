/*
 * Wraps the logout card as a modal, which provides its closeModal.
 */
import { withModal } from '../../components/modal/withModal';
import { LogoutModal as Card } from './LogoutModal';

export const LogoutModal = withModal(Card);
