import { StackActions, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import type { Id } from '../../constants/records';
import { useOpenRoute } from '../../hooks/openRoute';
import { CANCEL_PTM_SCREEN, PTM_STATUS_MODAL, RESCHEDULE_PTM_SCREEN } from '../../routes';
import type { Navigation } from '../../routes/props';
import { useAppDispatch } from '../../store/hooks';
import { useRRRPatch } from '../../store/requests';
import { type Change, patch } from '../../store/resources/rescheduleCancelPTM';
import { invalidateItem, type Meeting } from '../../store/resources/upcomingPTM';
import { showFailure } from '../../store/slices/snack';

const REQUESTS: readonly string[] = [CANCEL_PTM_SCREEN.ROUTE, RESCHEDULE_PTM_SCREEN.ROUTE];

/** Takes the screens of a request off: nobody comes back to one that has been answered. */
function closeRequests(navigation: Navigation) {
  const state = navigation.getState();
  const first = state?.routes.findIndex(({ name }) => REQUESTS.includes(name)) ?? -1;
  if (state && first > 0) navigation.dispatch({ ...StackActions.pop(state.routes.length - first), target: state.key });
}

/** Asks for a change of the meeting: once, however often somebody presses. Heard also by who has left meanwhile. */
export function useMeetingRequest(meeting: Meeting | undefined, enrolmentId: Id | undefined) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation<Navigation>();
  const open = useOpenRoute();
  const { dispatchPatch } = useRRRPatch('rescheduleCancelPTM');
  const [isSending, setSending] = useState(false);

  const send = (change: Change) => {
    if (isSending || !meeting || !enrolmentId) return;
    setSending(true);
    const { teacher_classroom_id, student_classroom_id } = meeting;
    dispatchPatch(patch, '', { teacher_classroom_id, student_classroom_id, ...change }, undefined, (outcome) => {
      setSending(false);
      // Also after a failure: the answer may have got lost, or the teacher has changed the meeting first.
      dispatch(invalidateItem(enrolmentId));
      if (!outcome.isProcessed) {
        const message = outcome.error?.message || 'Something went wrong, please try again.';
        dispatch(showFailure(message, outcome.__CODE__));
        return;
      }
      closeRequests(navigation);
      open(PTM_STATUS_MODAL, {
        type: change.action === 'PTM_CANCELLED' ? 'PTM_CANCELLED' : 'PTM_RESCHEDULED',
        ptmId: meeting.id,
      });
    });
  };
  return { isSending, send };
}
