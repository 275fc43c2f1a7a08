/*
 * Exports both profile screens in the wrappers the app uses: the form gets its student wrapper
 * inside a content container that is given only the bottom edge.
 */
import { withActiveStudent } from '../../components/screens/withActiveStudent';
import { withDeeplinkAndStudent } from '../../components/screens/withDeeplinkAndStudent';
import { withContentContainer } from '../../components/withContentContainer';
import { EditStudentInfo as Editor } from './EditStudentInfo';
import { StudentProfileScreen as Profile } from './StudentProfileScreen';

export const StudentProfileScreen = withDeeplinkAndStudent(Profile);
export const EditStudentInfo = withContentContainer(withActiveStudent(Editor), true, { edges: ['bottom'] });
