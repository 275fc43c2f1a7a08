/*
 * Wraps the feed's container in withDeeplinkAndStudent and exports the wrapped one.
 */
import { withDeeplinkAndStudent } from '../../components/screens/withDeeplinkAndStudent';
import { TrelFeedContainer as Feed } from './TrelFeedContainer';

export const TrelFeedContainer = withDeeplinkAndStudent(Feed);
