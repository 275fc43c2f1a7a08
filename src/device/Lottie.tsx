/*
 * Draws an animation in the native view, in one of two ways. With a `progress` value, `Driven`
 * shows the frame that it points to; without one, `Playing` runs by time and offers its commands
 * through `ref`.
 */
import LottieView, { type AnimationObject } from 'lottie-react-native';
import { useImperativeHandle, useRef } from 'react';
import Animated, { useAnimatedProps } from 'react-native-reanimated';
import type { LottieProps } from './Lottie.types';

/**
 * Wrapped so that Reanimated can set `progress` on the view without a React render.
 */
const AnimatedLottie = Animated.createAnimatedComponent(LottieView);

/**
 * Animations may name pictures beside their file, which the phone hasn't got. Without a folder to look into, Android ends the
 * app; with one that isn't there, it draws the rest.
 */
const SAFE = { enableSafeModeAndroid: true, imageAssetsFolder: 'lottie' };

type DrivenProps = Omit<LottieProps, 'progress'> & { progress: NonNullable<LottieProps['progress']> };

function Driven({ source, style, resizeMode, progress }: DrivenProps) {
  const animatedProps = useAnimatedProps(() => ({ progress: progress.value }));
  return (
    <AnimatedLottie
      {...SAFE}
      source={source as AnimationObject}
      style={style}
      resizeMode={resizeMode}
      autoPlay={false}
      loop={false}
      animatedProps={animatedProps}
    />
  );
}

function Playing({ source, style, resizeMode, autoPlay, loop = true, speed = 1, onFinish, ref }: LottieProps) {
  const view = useRef<LottieView>(null);
  // The view is looked up at each call, so a command given while none is mounted does nothing.
  useImperativeHandle(ref, () => ({
    play: (from, to) => view.current?.play(from, to),
    pause: () => view.current?.pause(),
    resume: () => view.current?.resume(),
    reset: () => view.current?.reset(),
  }));
  return (
    <LottieView
      {...SAFE}
      ref={view}
      source={source as AnimationObject}
      style={style}
      resizeMode={resizeMode}
      autoPlay={autoPlay}
      loop={loop}
      speed={speed}
      onAnimationFinish={(cancelled) => {
        // A run that was stopped ends here too, with `cancelled` true.
        if (!cancelled) onFinish?.();
      }}
    />
  );
}

/**
 * Gaining or losing `progress` swaps the component, so the view is mounted anew.
 */
export const Lottie = ({ progress, ...props }: LottieProps) =>
  progress ? <Driven {...props} progress={progress} /> : <Playing {...props} />;
