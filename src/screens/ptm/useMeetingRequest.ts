/*
 * Sends a change of a meeting to the server and, once it is answered, swaps the request screens
 * for the status modal. What `send` passes as its second argument comes back to `handleDone` as
 * `asked`, so the modal tells of the request that was made.
 */
import { StackActions, useNavigation } from '@react-navigation/native';
import { useRequest } from '../../components/requests/useRequest';
import type { Id } from '../../constants/records';
import { useOpenRoute } from '../../hooks/openRoute';
import { CANCEL_PTM_SCREEN, PTM_STATUS_MODAL, RESCHEDULE_PTM_SCREEN } from '../../routes';
import type { Navigation, ParamsOf } from '../../routes/props';
import { type Change, patch } from '../../store/resources/rescheduleCancelPTM';
import type { Meeting } from '../../store/resources/upcomingPTM';
import { clickParams } from './meeting';

const REQUESTS: readonly string[] = [CANCEL_PTM_SCREEN.ROUTE, RESCHEDULE_PTM_SCREEN.ROUTE];

/** Takes the screens of a request off: nobody comes back to one that has been answered. */
function closeRequests(navigation: Navigation) {
  const state = navigation.getState();
  // The lowest request screen counts, as everything from there up is popped. With three routes and
  // the request at index 2, one goes. At -1 there is none, and at 0 nothing would be left beneath
  // it, so neither pops.
  const first = state?.routes.findIndex(({ name }) => REQUESTS.includes(name)) ?? -1;
  if (state && first > 0) navigation.dispatch({ ...StackActions.pop(state.routes.length - first), target: state.key });
}

/** Asks for a change of the meeting: once, however often somebody presses. Heard also by who has left meanwhile. */
export function useMeetingRequest(meeting: Meeting | undefined, enrolmentId: Id | undefined) {
  const navigation = useNavigation<Navigation>();
  const open = useOpenRoute();
  const handleDone = (_: unknown, asked: ParamsOf<typeof PTM_STATUS_MODAL>) => {
    // Before the modal opens: a modal already on the same stack would lie above the request
    // screens and could be popped with them.
    closeRequests(navigation);
    open(PTM_STATUS_MODAL, asked);
  };
  const request = useRequest<typeof patch, Parameters<typeof handleDone>[1]>(handleDone, {
    // With `||` an empty message gives way to the general text too.
    onFailed: (_, { error }) => error?.message || 'Something went wrong, please try again.',
    outlives: true,
  });
  const send = (change: Change) => {
    // The enrolment is only waited for here; it doesn't go into the body.
    if (!meeting || !enrolmentId) return;
    const { teacher_classroom_id, student_classroom_id } = meeting;
    const body = { teacher_classroom_id, student_classroom_id, ...change };
    // Whatever isn't a cancellation is shown as a rescheduling.
    const type = change.action === 'PTM_CANCELLED' ? 'PTM_CANCELLED' : 'PTM_RESCHEDULED';
    request.send({ action: patch, id: '', body }, { type, ...clickParams(meeting) });
  };
  return { ...request, send };
}
