import { useEffect, useEffectEvent, useRef } from 'react';
import type { OnOutcome, ResourceRecord } from '../../store/requests';
import type { RequestLoaderProps } from './RequestProcessor';
import { messageOf, useSending } from './useSending';

export type ReportProps<T> = RequestLoaderProps & {
  /** Hears once: `(message, undefined, resource)` after a failure, else `(null, data, resource)`. */
  onComplete: (error: string | null, data?: T, resource?: ResourceRecord<T>) => void;
  /** Whether a rocket covers the parent while the request takes long. */
  loader?: boolean;
  /** `onComplete` hears also when this has gone before the answer. */
  outlives?: boolean;
};

type Props<T> = ReportProps<T> & { send: (heard: OnOutcome<T>) => void };

/** Sends once, when it is first drawn. To send again, remove it and draw a new one. */
export function SentRequest<T>({ send, onComplete, loader = true, outlives, ...look }: Props<T>) {
  const sending = useSending<T>(
    (record) => {
      if (record.isProcessingFailed) onComplete(messageOf(record), undefined, record);
      else onComplete(null, record.data, record);
    },
    { rocket: loader ? look : undefined, outlives },
  );
  const isSent = useRef(false);
  const start = useEffectEvent(() => {
    // Strict mode runs effects twice: nobody wants two codes or two bookings.
    if (!isSent.current) sending.send(send);
    isSent.current = true;
  });
  useEffect(() => start(), []);
  return sending.rocket;
}
