import { type DimensionValue, type ImageProps, type ImageStyle, Image as PlatformImage } from 'react-native';

type Props = Omit<ImageProps, 'width' | 'height'> & {
  width?: DimensionValue;
  height?: DimensionValue;
  opacity?: number;
  /** In degrees. */
  rotation?: number;
};

export function Image({ width, height, opacity = 1, rotation = 0, style, ...rest }: Props) {
  const own: ImageStyle = { width, height, opacity, ...(rotation && { transform: [{ rotate: `${rotation}deg` }] }) };
  return <PlatformImage {...rest} style={[own, style]} />;
}
