/*
 * Loads the reschedule history for the student in the route and hands it to DetailsView. The name
 * comes from the store, and without an active student of that id nothing is drawn below the bar.
 */
import { AppBar } from '../../components/AppBar';
import { SimpleScreen } from '../../components/screens/SimpleScreen';
import { useResourceList } from '../../hooks/useResource';
import { useZone } from '../../hooks/useZone';
import type { RESCHEDULE_HISTORY_SCREEN } from '../../routes';
import type { ScreenProps } from '../../routes/props';
import { useAppSelector } from '../../store/hooks';
import { findActiveStudent } from '../../utils/students';
import { DetailsView } from './DetailsView';

/** The classes that a child's parents have asked to move. */
export function RescheduleHistory({ route }: ScreenProps<typeof RESCHEDULE_HISTORY_SCREEN>) {
  const { studentId, intelEnrollmentId } = route.params;
  const name = useAppSelector(({ auth }) => findActiveStudent(auth.students, studentId)?.name);
  const params = { intelEnrollmentId, student_service_id: studentId };
  const { resource, data, load } = useResourceList('rescheduleHistory', params);
  // Used as the key of DetailsView: a change of time zone mounts it anew, so that all days and
  // times are formatted again. The picked tab is reset by this.
  const zone = useZone();
  return (
    <>
      <AppBar title="History" />
      <SimpleScreen
        resource={resource}
        onRefresh={load}
        renderScreen={() => (name ? <DetailsView key={zone} name={name} history={data ?? []} /> : null)}
      />
    </>
  );
}
