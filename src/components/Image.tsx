import type { DimensionValue, ImageProps, ImageStyle } from 'react-native';
import { PlatformImage } from '../device/PlatformImage';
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

export function Image({ width, height, opacity, rotation, style, ...rest }: Props) {
  const own: Changing<ImageStyle> = { width, height };
  if (opacity !== undefined) own.opacity = opacity;
  if (rotation) own.transform = [{ rotate: `${rotation}deg` }];
  return <PlatformImage {...rest} style={[own, style]} />;
}
