/*
 * Sends the chosen classes to the service with a reason. Submitting compares the choice with the
 * latest data once more, drops classes by the current time, and then either shows an error or
 * hands the request over together with a check for whether the service already knows it.
 */
import { useRequest } from '../../components/requests/useRequest';
import type { StudentRecord } from '../../constants/records';
import { clock } from '../../device/clock';
import { useOpenRoute } from '../../hooks/openRoute';
import { useResource } from '../../hooks/useResource';
import { RESCHEDULE_REQUEST_SENT_MODAL } from '../../routes';
import type { RescheduleOccurrence } from '../../routes/params';
import { useAppDispatch } from '../../store/hooks';
import { unlessThere } from '../../store/requests/unlessThere';
import { get, post } from '../../store/resources/rescheduleSlots';
import { show } from '../../store/slices/snack';
import { getRescheduleReducedData, keepAhead } from './occurrences';
import { areRequested, getRequest } from './request';
import { keepOffered } from './selection';

/** Asks for the classes to be moved. Nobody's units are used up twice. */
export function useRescheduleRequest(student: StudentRecord, selectedSlots: RescheduleOccurrence[]) {
  const { id, intel_enrollment_id: intelEnrollmentId } = student;
  const dispatch = useAppDispatch();
  const open = useOpenRoute();
  const query = { student_service_id: id };
  const { data } = useResource('rescheduleSlots', intelEnrollmentId, { query, reads: 'due' });
  const { isBusy, send } = useRequest<typeof post>(() => open(RESCHEDULE_REQUEST_SENT_MODAL));

  const submit = (reason: string) => {
    const { calendar_range, slots, student_courses, reschedules } = data ?? {};
    const all = getRescheduleReducedData(calendar_range, slots, student_courses, reschedules);
    // If one of three chosen classes is no longer offered, the other two are still sent.
    const offered = keepOffered(selectedSlots, all);
    // Where none is left, an earlier try may have moved them: the service knows.
    const classes = keepAhead(offered.length > 0 ? offered : selectedSlots, clock.now());
    // The empty list must stop here: areRequested uses every, which is true for no classes at all,
    // so such a request would count as already made.
    if (!intelEnrollmentId || classes.length === 0) {
      const message = intelEnrollmentId ? 'A class that has begun can’t be moved any more.' : 'Something went wrong';
      dispatch(show({ type: 'error', message }));
      return;
    }
    // The check and the body use the same classes, so what is looked up is exactly what would be
    // posted.
    send({
      action: unlessThere(post, get(intelEnrollmentId, query), (known) => areRequested(classes, known) || undefined),
      body: getRequest(id, classes, reason),
      meta: { intelEnrollmentId },
    });
  };
  return { isBusy, submit };
}
