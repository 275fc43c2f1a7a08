import { useFocusEffect, useScrollToTop } from '@react-navigation/native';
import { type ComponentRef, useRef } from 'react';
import type { ScrollView } from 'react-native';
import { Separator } from '../../components/Separator';
import { ScrollViewScreen } from '../../components/screens/ScrollViewScreen';
import type { ActiveStudentProps } from '../../components/screens/withActiveStudent';
import { useSameHandler } from '../../hooks/useSameHandler';
import { useRRRGet, useRRRGetAll } from '../../store/requests';
import { get as getElectives } from '../../store/resources/electives';
import { get as getCurriculum } from '../../store/resources/trelCurriculum';
import { getAll as getPrograms } from '../../store/resources/trelStudentPrograms';
import { TrelFeed } from './TrelFeed';

export function TrelFeedContainer({ student }: ActiveStudentProps) {
  const intelEnrollmentId = student.intel_enrollment_id ?? '';
  const curriculum = useRRRGet('trelCurriculum', intelEnrollmentId);
  const electives = useRRRGet('electives', intelEnrollmentId);
  const programs = useRRRGetAll('trelStudentPrograms', { intelEnrollmentId });
  const scroll = useRef<ComponentRef<typeof ScrollView>>(null);
  useScrollToTop(scroll);

  const load = useSameHandler(() => {
    electives.dispatchGet(getElectives, intelEnrollmentId);
    curriculum.dispatchGet(getCurriculum, intelEnrollmentId);
    programs.dispatchGetAll(getPrograms, { intelEnrollmentId });
  });
  useFocusEffect(load);

  return (
    <ScrollViewScreen
      ref={scroll}
      resource={[curriculum.resource, electives.resource, programs.resource]}
      refreshable
      onRefresh={load}
      renderScreen={() => (
        <>
          <TrelFeed
            student={student}
            curriculum={curriculum.data}
            electivesCurriculum={electives.data}
            programs={(programs.data ?? []).filter((program) => program.is_active === true)}
          />
          <Separator heightX={1} />
        </>
      )}
    />
  );
}
