/*
 * Wraps the screen for the navigator, with the content container outside and the active student
 * supplied within.
 */
import { withActiveStudent } from '../../components/screens/withActiveStudent';
import { withContentContainer } from '../../components/withContentContainer';
import { PhoneVerificationScreen as Screen } from './PhoneVerificationScreen';

export const PhoneVerificationScreen = withContentContainer(withActiveStudent(Screen));
