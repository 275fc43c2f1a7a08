/*
 * Wraps the profile switcher card so that it has the active student.
 */
import { withActiveStudent } from '../../components/screens/withActiveStudent';
import { ProfileSwitcherModal as Card } from './ProfileSwitcherModal';

export const ProfileSwitcherModal = withActiveStudent(Card);
