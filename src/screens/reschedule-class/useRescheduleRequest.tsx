import { useRequest } from '../../components/requests/useRequest';
import type { StudentRecord } from '../../constants/records';
import { clock } from '../../device/clock';
import { useOpenRoute } from '../../hooks/openRoute';
import { RESCHEDULE_REQUEST_SENT_MODAL } from '../../routes';
import type { RescheduleOccurrence } from '../../routes/params';
import { useAppDispatch } from '../../store/hooks';
import { unlessThere } from '../../store/requests/unlessThere';
import { get, post } from '../../store/resources/rescheduleSlots';
import { show } from '../../store/slices/snack';
import { keepAhead } from './occurrences';
import { areRequested, getRequest } from './request';

/** Asks for the classes to be moved. Nobody's units are used up twice. */
export function useRescheduleRequest(student: StudentRecord, selectedSlots: RescheduleOccurrence[]) {
  const { id, intel_enrollment_id: intelEnrollmentId } = student;
  const dispatch = useAppDispatch();
  const open = useOpenRoute();
  const { isBusy, send } = useRequest<typeof post>(() => open(RESCHEDULE_REQUEST_SENT_MODAL));

  const submit = (reason: string) => {
    const classes = keepAhead(selectedSlots, clock.now());
    if (!intelEnrollmentId || classes.length === 0) {
      const message = intelEnrollmentId ? 'A class that has begun can’t be moved any more.' : 'Something went wrong';
      dispatch(show({ type: 'error', message }));
      return;
    }
    const slots = get(intelEnrollmentId, { student_service_id: id });
    send({
      action: unlessThere(post, slots, (known) => areRequested(classes, known) || undefined),
      body: getRequest(id, classes, reason),
      meta: { intelEnrollmentId },
    });
  };
  return { isBusy, submit };
}
