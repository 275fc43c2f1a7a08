import type { DimensionValue, ImageProps, ImageStyle } from 'react-native';
import { PlatformImage } from '../device/PlatformImage';

type Props = Omit<ImageProps, 'width' | 'height'> & {
  width?: DimensionValue;
  height?: DimensionValue;
  opacity?: number;
  /** In degrees. */
  rotation?: number;
  /** Without its colours. */
  greyscale?: boolean;
};

export function Image({ width, height, opacity = 1, rotation = 0, style, ...rest }: Props) {
  const own: ImageStyle = { width, height, opacity, ...(rotation && { transform: [{ rotate: `${rotation}deg` }] }) };
  return <PlatformImage {...rest} style={[own, style]} />;
}
