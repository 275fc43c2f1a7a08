import { useEffect, useRef, useState } from 'react';
import { uuid1 } from '../../device/random';
import { useSameHandler } from '../../hooks/useSameHandler';
import type { OnOutcome, ResourceRecord } from '../../store/requests';
import { type RequestLoaderProps, RequestProcessor } from './RequestProcessor';

export type SendingOptions = {
  /** Covers the parent with a rocket when the answer takes long. */
  rocket?: RequestLoaderProps;
  /** The answer is heard also when the component has gone before it. */
  outlives?: boolean;
};

export const messageOf = ({ error }: ResourceRecord) => error?.message || 'Something went wrong';

type Course<T, Note> = { note: Note; outcome?: ResourceRecord<T> };

/**
 * Sends one thing at a time and reports once, after the rocket's ending if there is one. The answer itself may remove the
 * component, as a login does: then it reports on leaving.
 */
export function useSending<T, Note = void>(
  onComplete: (record: ResourceRecord<T>, note: Note) => void,
  { rocket, outlives }: SendingOptions,
) {
  const [underWay, setUnderWay] = useState<{ id: string; note: Note; isAnswered?: boolean }>();
  const course = useRef<Course<T, Note>>(undefined);
  const isHere = useRef(false);
  const hasRocket = useRef(false);

  const forget = () => {
    course.current = undefined;
    setUnderWay(undefined);
  };

  const report = useSameHandler(() => {
    const { outcome, note } = course.current ?? {};
    if (!outcome) return;
    forget();
    onComplete(outcome, note as Note);
  });

  const send = (letter: (heard: OnOutcome<T>) => void, note: Note) => {
    if (course.current) return;
    const sent: Course<T, Note> = { note };
    course.current = sent;
    setUnderWay({ id: uuid1(), note });
    letter((outcome) => {
      if (course.current !== sent || !(isHere.current || outlives)) return;
      sent.outcome = outcome;
      if (isHere.current) setUnderWay((now) => now && { ...now, isAnswered: true });
      else report();
    });
  };

  useEffect(() => {
    isHere.current = true;
    return () => {
      isHere.current = false;
      report();
    };
  }, [report]);

  const isAnswered = !!underWay?.isAnswered;
  useEffect(() => {
    if (isAnswered && !hasRocket.current) report();
  }, [isAnswered, report]);

  return {
    isBusy: !!underWay,
    /** What was sent with the request under way. */
    note: underWay?.note,
    send,
    /** Waits for the answer no more: something else can be sent. */
    forget,
    rocket: underWay && rocket && (
      <RequestProcessor key={underWay.id} {...rocket} completed={isAnswered} onComplete={report} drawnRef={hasRocket} />
    ),
  };
}
