import { EVENTS, trackEvent } from '../analytics';
import type { Id } from '../constants/records';
import { uuid1 } from '../device/random';
import { useAppDispatch } from '../store/hooks';
import { patch } from '../store/resources/feeds';
import { useAppsFlyerParams } from './useAppsFlyerParams';

/** Tells the service that a family thinks of a free class. Nobody waits for the outcome. */
export function useRequestDemoPatch() {
  const dispatch = useAppDispatch();
  const installation = useAppsFlyerParams();
  return ({ studentId, source }: { studentId: Id; source: string }) => {
    dispatch(patch(uuid1(), studentId, { action: 'request_a_demo', source, ...installation }));
    trackEvent(EVENTS.DEMO_REQUESTED);
  };
}
