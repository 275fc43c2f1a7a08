import { type ComponentType, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { trackDebug } from '../../../analytics';
import { Image } from '../../../components/Image';
import { bareAddress } from '../../../device/bareAddress';
import { isOwnOrSecure } from '../../../utils/urls';

type Props = Omit<React.ComponentProps<typeof Image>, 'source' | 'onLoad' | 'onError'> & {
  url: string;
  LoaderComponent: ComponentType;
};

/** A remote picture under a loader that goes when it is there. Addresses come from other people's messages. */
export function ImageWithLoader({ url, LoaderComponent, ...rest }: Props) {
  const [loaded, setLoaded] = useState('');
  return (
    <View>
      {isOwnOrSecure(url) && (
        <Image
          {...rest}
          source={{ uri: url, cache: 'force-cache' }}
          // Else Android holds a camera's picture in full, and an app with a large one ends.
          resizeMethod="resize"
          onLoad={() => setLoaded(url)}
          // Whoever has the whole address has the photo.
          onError={({ nativeEvent }) =>
            trackDebug('ImageWithLoader onError', { url: bareAddress(url), error: nativeEvent.error })
          }
        />
      )}
      {loaded !== url && (
        <View style={styles.over}>
          <LoaderComponent />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ over: { ...StyleSheet.absoluteFill, pointerEvents: 'none' } });
