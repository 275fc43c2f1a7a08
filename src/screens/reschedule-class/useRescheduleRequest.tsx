import { useState } from 'react';
import type { RequestPayload } from '../../components/requests/payload';
import { RequestProcessorGet } from '../../components/requests/RequestProcessorGet';
import { RequestProcessorPost } from '../../components/requests/RequestProcessorPost';
import type { StudentRecord } from '../../constants/records';
import { useOpenRoute } from '../../hooks/openRoute';
import { RESCHEDULE_REQUEST_SENT_MODAL } from '../../routes';
import type { RescheduleOccurrence } from '../../routes/params';
import { useAppDispatch } from '../../store/hooks';
import { get, invalidateItem, post, type RescheduleSlotsData } from '../../store/resources/rescheduleSlots';
import { show } from '../../store/slices/snack';
import { areRequested, getRequest } from './request';

const FAILURE = 'Something went wrong';

/**
 * Asks for the classes to be moved. When it isn't known what became of a request, the next one first looks whether they
 * are already: nobody's units are used up twice.
 */
export function useRescheduleRequest(student: StudentRecord, selectedSlots: RescheduleOccurrence[]) {
  const { id, intel_enrollment_id: intelEnrollmentId } = student;
  const dispatch = useAppDispatch();
  const open = useOpenRoute();
  const [requestPayload, setRequestPayload] = useState<RequestPayload<typeof post> | null>(null);
  const [isLost, setLost] = useState(false);
  const [isChecked, setChecked] = useState(false);

  const submit = (reason: string) => {
    if (!intelEnrollmentId) {
      dispatch(show({ type: 'error', message: FAILURE }));
      return;
    }
    const body = getRequest(id, selectedSlots, reason);
    setChecked(!isLost);
    setRequestPayload({
      key: 'rescheduleSlots',
      action: post,
      body,
      meta: { intelEnrollmentId },
      // The calendar beneath follows.
      onOutcome: () => dispatch(invalidateItem(intelEnrollmentId)),
    });
  };
  const end = (message: string | null) => {
    setRequestPayload(null);
    if (message) dispatch(show({ type: 'error', message }));
    else open(RESCHEDULE_REQUEST_SENT_MODAL);
  };
  const handleCheck = (message: string | null, slots?: RescheduleSlotsData) => {
    if (message || areRequested(selectedSlots, slots)) end(message);
    else setChecked(true);
  };

  const processor =
    requestPayload &&
    intelEnrollmentId &&
    (isChecked ? (
      <RequestProcessorPost
        payload={requestPayload}
        loader={false}
        onComplete={(message, _, record) => {
          const code = record?.__CODE__ ?? -1;
          setLost(code < 400 || code >= 500);
          end(message);
        }}
      />
    ) : (
      <RequestProcessorGet
        payload={{ action: get, id: intelEnrollmentId, query: { student_service_id: id } }}
        loader={false}
        onComplete={handleCheck}
      />
    ));
  return { isSending: requestPayload !== null, submit, processor };
}
