/*
 * Shows the seconds left and calls back at zero. Each tick works the rest out from the steady
 * clock instead of subtracting one, so late or skipped ticks do not lengthen the wait.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { clock } from '../../device/clock';
import { Text } from '../Text';
import { getSecondsLeft } from './codes';

type Props = {
  /** Seconds, fewer than 60. */
  time: number;
  onTimerComplete: () => void;
};

/** Counts down from when it is first drawn. */
export function OTPTimer({ time, onTimerComplete }: Props) {
  const [since] = useState(clock.steady);
  const [left, setLeft] = useState(time);
  // An effect event calls the latest handler without being a dependency, so a new function from
  // the parent does not restart the interval.
  const complete = useEffectEvent(onTimerComplete);
  const isOver = left === 0;
  useEffect(() => {
    if (isOver) return complete();
    const timer = setInterval(() => setLeft(getSecondsLeft(time, clock.steady() - since)), 1000);
    return () => clearInterval(timer);
  }, [isOver, time, since]);
  return (
    <Text renderAs="body2" color="BLACK_75" align="center">
      Resend in 00:{String(left).padStart(2, '0')}
    </Text>
  );
}
