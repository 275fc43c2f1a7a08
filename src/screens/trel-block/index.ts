/*
 * Exports the block's screen with `withActiveStudent` around it and `withContentContainer`
 * outermost.
 */
import { withActiveStudent } from '../../components/screens/withActiveStudent';
import { withContentContainer } from '../../components/withContentContainer';
import { TrelBlockContainer as Block } from './TrelBlockContainer';

export const TrelBlockContainer = withContentContainer(withActiveStudent(Block));
