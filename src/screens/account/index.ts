/*
 * Exports the account page wrapped in withDeeplinkAndStudent; import it from here, since the inner
 * component relies on being given a student.
 */
import { withDeeplinkAndStudent } from '../../components/screens/withDeeplinkAndStudent';
import { ProfileContainer as Account } from './ProfileContainer';

export const ProfileContainer = withDeeplinkAndStudent(Account);
