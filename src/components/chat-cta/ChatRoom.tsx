import { useEnrolledStudents } from '../../hooks/useEnrolledStudents';
import { useAppSelector } from '../../store/hooks';
import { isChatEnabledForUser } from '../../utils/chat/teachers';
import { Separator } from '../Separator';

/** Ends a page above the round chat button, or the button would cover its last words for good. */
export function ChatRoom() {
  const enrolled = useEnrolledStudents(useAppSelector(({ auth }) => auth.students));
  return isChatEnabledForUser(enrolled) && <Separator heightX={4} />;
}
