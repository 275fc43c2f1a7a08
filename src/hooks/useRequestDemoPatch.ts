import { EVENTS, trackEvent } from '../analytics';
import type { Id } from '../constants/records';
import { useRRRPatch } from '../store/requests';
import { patch } from '../store/resources/feeds';
import { useAppsFlyerParams } from './useAppsFlyerParams';

/** Tells the service that a family thinks of a free class. Nobody waits for the outcome. */
export function useRequestDemoPatch() {
  const { dispatchPatch } = useRRRPatch('feeds');
  const installation = useAppsFlyerParams();
  return ({ studentId, source }: { studentId: Id; source: string }) => {
    dispatchPatch(patch, studentId, { action: 'request_a_demo', source, ...installation });
    trackEvent(EVENTS.DEMO_REQUESTED);
  };
}
