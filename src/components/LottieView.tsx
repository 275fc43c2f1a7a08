import { type Ref, useEffect, useImperativeHandle, useState } from 'react';
import { cancelAnimation, Easing, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { Lottie } from '../device/Lottie';
import type { LottieProps } from '../device/Lottie.types';
import { useIsSeen } from '../hooks/useIsSeen';
import { goRound } from '../hooks/useRounds';

export type LottieViewHandle = {
  play(): void;
  /** Keeps showing the frame reached. */
  pause(): void;
  /** From the first frame, like `play`. */
  resume(): void;
};

export type LottieViewProps = Pick<LottieProps, 'source' | 'style' | 'resizeMode'> & {
  autoPlay?: boolean;
  loop?: boolean;
  /** Of one round, in seconds. */
  duration: number;
  /** A single round has come to its end. What it does first is what it does for good. */
  onFinish?: () => void;
  ref?: Ref<LottieViewHandle>;
};

export function LottieView({ autoPlay = false, loop = true, duration, onFinish, ref, ...rest }: LottieViewProps) {
  const progress = useSharedValue(0);
  const [round] = useState({ duration: duration * 1000, loop, onFinish });
  const [handle] = useState(() => {
    let isOn = false;
    let isSeen = true;
    const move = () => {
      const { onFinish: done } = round;
      if (!isOn || (round.loop && !isSeen)) cancelAnimation(progress);
      else if (round.loop) goRound(progress, round.duration);
      else
        progress.set(
          withTiming(1, { duration: round.duration, easing: Easing.linear }, (finished) => {
            'worklet';
            if (finished && done) scheduleOnRN(done);
          }),
        );
    };
    const play = () => {
      isOn = true;
      progress.set(0);
      move();
    };
    const pause = () => {
      isOn = false;
      move();
    };
    /** One without end rests while it is out of sight, and then goes on from there. */
    const see = (now: boolean) => {
      if (now === isSeen) return;
      isSeen = now;
      if (round.loop) move();
    };
    return { play, pause, resume: play, see };
  });
  useImperativeHandle(ref, () => handle, [handle]);
  const [startsItself] = useState(autoPlay);
  const isSeen = useIsSeen();
  useEffect(() => handle.see(isSeen), [isSeen, handle]);
  useEffect(() => {
    if (!startsItself) return;
    handle.play();
    return handle.pause;
  }, [startsItself, handle]);
  return <Lottie {...rest} progress={progress} />;
}
