import { type ComponentProps, useEffect, useRef, useState } from 'react';
import { type ImageSourcePropType, View } from 'react-native';
import { trackDebug } from '../analytics';
import { useTheme } from '../theme/useTheme';
import { AbsoluteFlexView } from './AbsoluteFlexView';
import { Image } from './Image';

type Props = Omit<ComponentProps<typeof Image>, 'source' | 'onLoad' | 'onError'> & {
  /** One address, or one for each density of screens. */
  url: string | { x1: string; x2: string; x3: string };
  /** Stands in, faintly, while the picture takes its time. Not for a grey one: Android doesn't tell when that is there. */
  thumbnail?: ImageSourcePropType;
};

export function RemoteImage({ url, thumbnail, width, height, ...rest }: Props) {
  const { PIXEL_RATIO } = useTheme().LAYOUT;
  const isThere = useRef(false);
  const [isAwaited, setAwaited] = useState(false);
  const hasThumbnail = !!thumbnail && !rest.greyscale;
  const uri = typeof url === 'string' ? url : url[`x${PIXEL_RATIO}`];
  useEffect(() => {
    if (!hasThumbnail) return;
    const timer = setTimeout(() => setAwaited(!isThere.current), 500);
    return () => clearTimeout(timer);
  }, [hasThumbnail]);
  // Draws nothing again when the picture was quick, as nearly all are: a long feed holds hundreds.
  const handleLoad = () => {
    isThere.current = true;
    setAwaited(false);
  };
  return (
    <View>
      <Image
        {...rest}
        source={{ uri, cache: 'force-cache' }}
        width={width}
        height={height}
        onLoad={handleLoad}
        onError={({ nativeEvent }) => trackDebug('RemoteImage onError', { url: uri, error: nativeEvent.error })}
      />
      {hasThumbnail && isAwaited && (
        <AbsoluteFlexView top={0}>
          <Image {...rest} source={thumbnail} width={width} height={height} opacity={0.4} />
        </AbsoluteFlexView>
      )}
    </View>
  );
}
