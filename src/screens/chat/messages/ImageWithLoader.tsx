import { type ComponentType, useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { trackDebug } from '../../../analytics';
import { Image } from '../../../components/Image';
import { useAppSelector } from '../../../store/hooks';
import { isOwnOrSecure } from '../../../utils/urls';

type Props = Omit<React.ComponentProps<typeof Image>, 'source' | 'onLoad' | 'onError'> & {
  url: string;
  LoaderComponent: ComponentType;
};

/** A remote picture under a loader that goes when it is there. Addresses come from other people's messages. */
export function ImageWithLoader({ url, LoaderComponent, ...rest }: Props) {
  const [loaded, setLoaded] = useState('');
  const [attempt, setAttempt] = useState(0);
  const failed = useRef('');
  const isConnected = useAppSelector(({ connection }) => connection.pubnubConnected);
  // No picture asks by itself for what the network has swallowed.
  const askAgain = useEffectEvent(() => {
    if (failed.current !== url) return;
    failed.current = '';
    setAttempt(attempt + 1);
  });
  useEffect(() => {
    if (isConnected) askAgain();
  }, [isConnected]);
  return (
    <View>
      {isOwnOrSecure(url) && (
        <Image
          {...rest}
          key={attempt}
          source={{ uri: url, cache: 'force-cache' }}
          // Else Android holds a camera's picture in full, and an app with a large one ends.
          resizeMethod="resize"
          onLoad={() => setLoaded(url)}
          onError={({ nativeEvent }) => {
            failed.current = url;
            trackDebug('ImageWithLoader onError', { url, error: nativeEvent.error });
          }}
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
