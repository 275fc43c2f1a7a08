import { useState } from 'react';
import type { DimensionValue, ImageProps, ImageStyle, ImageURISource } from 'react-native';
import { PlatformImage } from '../device/PlatformImage';
import { askAfterBreak } from '../utils/afterBreak';
import type { Changing } from './boxStyle';

type Props = Omit<ImageProps, 'width' | 'height'> & {
  width?: DimensionValue;
  height?: DimensionValue;
  opacity?: number;
  /** In degrees. */
  rotation?: number;
  /** Without its colours. */
  greyscale?: boolean;
};

export function Image({ width, height, opacity, rotation, style, onError, ...rest }: Props) {
  const { uri } = (rest.source ?? {}) as ImageURISource;
  const [again, setAgain] = useState({ uri, times: 0 });
  const times = again.uri === uri ? again.times : 0;
  const own: Changing<ImageStyle> = { width, height };
  if (opacity !== undefined) own.opacity = opacity;
  if (rotation) own.transform = [{ rotate: `${rotation}deg` }];
  const handleError: typeof onError = (event) => {
    askAfterBreak(() => setAgain({ uri, times: times + 1 }), times === 0);
    onError?.(event);
  };
  return <PlatformImage key={times} {...rest} style={[own, style]} onError={handleError} />;
}
