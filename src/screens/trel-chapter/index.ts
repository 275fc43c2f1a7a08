/*
 * Wraps the chapter screen: the active student is supplied inside, the content container lies
 * outermost.
 */
import { withActiveStudent } from '../../components/screens/withActiveStudent';
import { withContentContainer } from '../../components/withContentContainer';
import { TrelChapterContainer as Chapter } from './TrelChapterContainer';

export const TrelChapterContainer = withContentContainer(withActiveStudent(Chapter));
