import { useEffect, useRef, useState } from 'react';
import { useSameHandler } from '../../hooks/useSameHandler';
import type { OnOutcome, ResourceRecord } from '../../store/requests';
import { failed } from '../../store/requests/records';
import { failure } from '../../store/requests/send';
import { type RequestLoaderProps, RequestProcessor } from './RequestProcessor';

export type OnComplete<T> = (error: string | null, data?: T, resource?: ResourceRecord<T>) => void;

export type ReportProps<T> = RequestLoaderProps & {
  /** Hears once: `(message, undefined, resource)` after a failure, else `(null, data, resource)`. */
  onComplete: OnComplete<T>;
  /** Whether a rocket covers the parent while the request takes long. */
  loader?: boolean;
  /** `onComplete` hears also when this has gone before the answer. */
  outlives?: boolean;
};

type Props<T> = ReportProps<T> & {
  /** Fails when there is nothing to be sent. */
  send: (onOutcome: OnOutcome<T>) => Promise<void>;
  /** Hears of the answer in any case. */
  onOutcome?: OnOutcome<T>;
};

/**
 * Sends once and reports once. The answer itself may remove this component, as a login does: then it reports on leaving.
 */
export function SentRequest<T>({ send, onComplete, onOutcome, loader = true, outlives, ...rocket }: Props<T>) {
  const [outcome, setOutcome] = useState<ResourceRecord<T>>();
  const [reported, setReported] = useState(false);
  const course = useRef<{ sent?: boolean; here?: boolean; outcome?: ResourceRecord<T>; reported?: boolean }>({});

  const report = useSameHandler(() => {
    const { outcome, reported } = course.current;
    if (!outcome || reported) return;
    course.current.reported = true;
    setReported(true);
    if (outcome.isProcessingFailed) onComplete(outcome.error?.message || 'Something went wrong', undefined, outcome);
    else onComplete(null, outcome.data, outcome);
  });

  const start = useSameHandler(() => {
    // Strict mode runs effects twice: nobody wants two codes or two bookings.
    if (course.current.sent) return;
    course.current.sent = true;
    const hear = (record: ResourceRecord<T>) => {
      onOutcome?.(record);
      if (!course.current.here && !outlives) return;
      course.current.outcome = record;
      if (course.current.here) setOutcome(record);
      else report();
    };
    send(hear).catch(() => hear(failed(undefined, failure(0))));
  });

  useEffect(() => {
    course.current.here = true;
    start();
    return () => {
      course.current.here = false;
      report();
    };
  }, [start, report]);

  useEffect(() => {
    if (outcome && !loader) report();
  }, [outcome, loader, report]);

  if (!loader || reported) return null;
  return <RequestProcessor {...rocket} completed={!!outcome} onComplete={report} />;
}
