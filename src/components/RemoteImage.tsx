import { type ComponentProps, useState } from 'react';
import { type ImageSourcePropType, View } from 'react-native';
import { trackDebug } from '../analytics';
import { useTheme } from '../theme/useTheme';
import { AbsoluteFlexView } from './AbsoluteFlexView';
import { DelayedRenderer } from './DelayedRenderer';
import { Image } from './Image';

type Props = Omit<ComponentProps<typeof Image>, 'source' | 'onLoad' | 'onError'> & {
  /** One address, or one for each density of screens. */
  url: string | { x1: string; x2: string; x3: string };
  /** Stands in, faintly, while the picture takes its time. */
  thumbnail?: ImageSourcePropType;
};

export function RemoteImage({ url, thumbnail, width, height, ...rest }: Props) {
  const { PIXEL_RATIO } = useTheme().LAYOUT;
  const [loaded, setLoaded] = useState(false);
  const uri = typeof url === 'string' ? url : url[`x${PIXEL_RATIO}`];
  return (
    <View>
      <Image
        {...rest}
        source={{ uri, cache: 'force-cache' }}
        width={width}
        height={height}
        onLoad={thumbnail ? () => setLoaded(true) : undefined}
        onError={({ nativeEvent }) => trackDebug('RemoteImage onError', { url: uri, error: nativeEvent.error })}
      />
      {thumbnail && !loaded && (
        <DelayedRenderer delay={500}>
          <AbsoluteFlexView top={0}>
            <Image {...rest} source={thumbnail} width={width} height={height} opacity={0.4} />
          </AbsoluteFlexView>
        </DelayedRenderer>
      )}
    </View>
  );
}
