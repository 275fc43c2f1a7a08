import { useEffect } from 'react';
import { useEnrolledStudents } from '../../hooks/useEnrolledStudents';
import { useMessagingClient } from '../../hooks/useMessagingClient';
import { useAppSelector, useAppStore } from '../../store/hooks';
import { getChannelList } from '../../utils/chat/channels';
import { getTeachers } from '../../utils/chat/teachers';
import { ChatCTAAccount } from './ChatCTAAccount';
import { ChatFAB } from './ChatFAB';
import { fetchCounts } from './fetchCounts';

type Props = {
  /** "secondary" is a row, not the round button. */
  renderAs?: 'primary' | 'secondary';
  /** The round button stands above the bar that covers the screen's end. */
  demoBarHeight?: number;
};

/** The way to the teacher's chat, for families who have one. */
export function ChatCTA({ renderAs, demoBarHeight }: Props) {
  const client = useMessagingClient();
  const store = useAppStore();
  const enrolled = useEnrolledStudents(useAppSelector(({ auth }) => auth.students));
  const teachers = getTeachers(enrolled);
  const names = [...new Set(getChannelList(enrolled))].join();
  // Only the own chats: counts of a family that has signed out may still be there.
  const unreadMsgsCount = useAppSelector(({ unreadMsgCount }) =>
    names.split(',').reduce((sum, channel) => sum + (unreadMsgCount[channel] ?? 0), 0),
  );

  useEffect(() => {
    if (client && names) fetchCounts(client, store, names.split(','));
  }, [client, store, names]);

  if (teachers.length === 0) return null;
  if (renderAs === 'secondary') return <ChatCTAAccount teachers={teachers} unreadMsgsCount={unreadMsgsCount} />;
  return <ChatFAB teachers={teachers} unreadMsgsCount={unreadMsgsCount} demoBarHeight={demoBarHeight} />;
}
