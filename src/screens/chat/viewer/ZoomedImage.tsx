import { useState } from 'react';
import { View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import { Image } from '../../../components/Image';
import { useZoom } from './useZoom';

type Props = {
  uri: string;
  width: number;
  height: number;
  label: string;
  /** Whether it has come closer: then a finger moves it. */
  onZoom: (isZoomed: boolean) => void;
};

export function ZoomedImage({ uri, width, height, label, onZoom }: Props) {
  const [isZoomed, setZoomed] = useState(false);
  const tell = (now: boolean) => {
    setZoomed(now);
    onZoom(now);
  };
  const { gesture, style } = useZoom({ width, height, isZoomed, onZoom: tell });
  return (
    <GestureDetector gesture={gesture}>
      <View style={{ width, height, overflow: 'hidden' }}>
        <Animated.View style={style}>
          <Image
            source={{ uri, cache: 'force-cache' }}
            // On Android: sharp enough for handwriting, and no larger than it can draw.
            resizeMethod="resize"
            width={width}
            height={height}
            resizeMode="contain"
            alt={label}
          />
        </Animated.View>
      </View>
    </GestureDetector>
  );
}
