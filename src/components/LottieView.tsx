import { type Ref, useEffect, useImperativeHandle, useState } from 'react';
import { cancelAnimation, Easing, useSharedValue, withRepeat, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { Lottie } from '../device/Lottie';
import type { LottieProps } from '../device/Lottie.types';
import { useIsSeen } from '../hooks/useIsSeen';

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
  const [handle] = useState((): LottieViewHandle => {
    const play = () => {
      const { onFinish: done } = round;
      const once = withTiming(1, { duration: round.duration, easing: Easing.linear }, (finished) => {
        'worklet';
        if (finished && done) scheduleOnRN(done);
      });
      progress.set(0);
      progress.set(round.loop ? withRepeat(once, -1) : once);
    };
    return { play, pause: () => cancelAnimation(progress), resume: play };
  });
  useImperativeHandle(ref, () => handle, [handle]);
  const [startsItself] = useState(autoPlay);
  const isSeen = useIsSeen();
  const rests = round.loop && !isSeen;
  useEffect(() => {
    if (!startsItself || rests) return;
    handle.play();
    return handle.pause;
  }, [startsItself, rests, handle]);
  return <Lottie {...rest} progress={progress} />;
}
