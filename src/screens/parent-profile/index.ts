/*
 * Supplies the editor with the active student and sets both in a container with a bottom edge.
 */
import { withActiveStudent } from '../../components/screens/withActiveStudent';
import { withContentContainer } from '../../components/withContentContainer';
import { EditParentInfo as Editor } from './EditParentInfo';

export const EditParentInfo = withContentContainer(withActiveStudent(Editor), true, { edges: ['bottom'] });
