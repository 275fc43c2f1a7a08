import { type RefObject, useEffect } from 'react';
import { DelayedRenderer } from '../DelayedRenderer';
import { RocketLoader, type RocketLoaderProps } from '../rocket-loader/RocketLoader';

/** How the rocket looks, and after how many milliseconds it appears. */
export type RequestLoaderProps = Omit<RocketLoaderProps, 'loading' | 'onAnimationComplete'> & { delay?: number };
type Props = RequestLoaderProps & {
  completed: boolean;
  onComplete: () => void;
  /** Is true while this is there: who forgets to draw it must not wait for its ending. */
  drawnRef?: RefObject<boolean>;
};

/** Covers its parent while a request takes long. Completes after the rocket's ending, or at once if there was no rocket. */
export function RequestProcessor({ completed, delay, onComplete, drawnRef, ...rocket }: Props) {
  useEffect(() => {
    if (!drawnRef) return;
    drawnRef.current = true;
    return () => {
      drawnRef.current = false;
    };
  }, [drawnRef]);
  return (
    <DelayedRenderer delay={delay} completed={completed} onEarlyComplete={onComplete}>
      <RocketLoader {...rocket} loading={!completed} onAnimationComplete={onComplete} />
    </DelayedRenderer>
  );
}
