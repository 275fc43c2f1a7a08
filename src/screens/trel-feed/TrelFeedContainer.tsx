/*
 * Loads what the feed needs and shows it in a scrolling screen that can be refreshed. Electives,
 * curriculum and programs are all looked up by the student's enrollment id, and their states go to
 * the screen together. One ref is shared by the screen and useScrollToTop, so that pressing the
 * active tab scrolls the feed to its top.
 */
import { useScrollToTop } from '@react-navigation/native';
import { type ComponentRef, useRef } from 'react';
import type { ScrollView } from 'react-native';
import { ChatCTA } from '../../components/chat-cta/ChatCTA';
import { ChatRoom } from '../../components/chat-cta/ChatRoom';
import { Separator } from '../../components/Separator';
import { ScrollViewScreen } from '../../components/screens/ScrollViewScreen';
import type { ActiveStudentProps } from '../../components/screens/withActiveStudent';
import { useResource, useResourceList } from '../../hooks/useResource';
import { TrelFeed } from './TrelFeed';

export function TrelFeedContainer({ student }: ActiveStudentProps) {
  const intelEnrollmentId = student.intel_enrollment_id ?? '';
  const electives = useResource('electives', intelEnrollmentId);
  const curriculum = useResource('trelCurriculum', intelEnrollmentId);
  const programs = useResourceList('trelStudentPrograms', { intelEnrollmentId });
  const scroll = useRef<ComponentRef<typeof ScrollView>>(null);
  useScrollToTop(scroll);

  // Starts all three without waiting for one before the next.
  const load = () => {
    for (const record of [electives, curriculum, programs]) record.load();
  };

  // A program has to have is_active at exactly true, so one without the flag is left out. Programs
  // not there yet count as none.
  return (
    <ScrollViewScreen
      ref={scroll}
      resource={[curriculum.resource, electives.resource, programs.resource]}
      refreshable
      onRefresh={load}
      renderSiblings={() => <ChatCTA />}
      renderScreen={() => (
        <>
          <TrelFeed
            student={student}
            curriculum={curriculum.data}
            electivesCurriculum={electives.data}
            programs={(programs.data ?? []).filter((program) => program.is_active === true)}
          />
          <Separator heightX={1} />
          <ChatRoom />
        </>
      )}
    />
  );
}
