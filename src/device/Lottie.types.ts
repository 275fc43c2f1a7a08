import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';

export type LottieHandle = {
  /** From the first frame to the last, or between two frames of the document. */
  play(from?: number, to?: number): void;
  pause(): void;
  /** Goes on from where it was paused. */
  resume(): void;
  /** Back to the first frame, at rest. */
  reset(): void;
};

export type LottieProps = {
  /** The parsed document. */
  source: object;
  style?: StyleProp<ViewStyle>;
  resizeMode?: 'contain' | 'cover';
  autoPlay?: boolean;
  loop?: boolean;
  speed?: number;
  /** From 0, the first frame, to 1, the last. With it nothing plays by itself. */
  progress?: SharedValue<number>;
  /** When the last frame has been reached, not when the run was stopped. */
  onFinish?: () => void;
  ref?: Ref<LottieHandle>;
};
