import { useEffect, useEffectEvent, useRef } from 'react';
import type { Id } from '../../../constants/records';
import { useAppSelector } from '../../../store/hooks';
import { triedAnswers } from '../../../store/practice/bringAnswers';
import type { ResourceRecord } from '../../../store/requests';

/**
 * Hears how each try to bring the answers to this task ends, also of those that the store makes by itself. Tells whether one
 * is under way.
 */
export function useTriedAnswers(taskId: Id | undefined, onEnd: (record: ResourceRecord) => void) {
  const tried = useAppSelector((state) => (taskId === undefined ? undefined : triedAnswers(state, taskId)));
  const seen = useRef(tried);
  const hear = useEffectEvent(onEnd);
  useEffect(() => {
    if (tried === seen.current) return;
    seen.current = tried;
    if (tried && !tried.isProcessing) hear(tried);
  }, [tried]);
  return tried?.isProcessing ?? false;
}
