/*
 * Lays a row of pictures over the chat, to be paged sideways, with a header above and, if
 * something was written, a footer below. The header's button and the back key both close it
 * through the same callback. A picture that is zoomed in reports it here, and paging stops until
 * it is back to its size.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { backKey } from '../../../device/backKey';
import { useTheme } from '../../../theme/useTheme';
import { ImageViewerFooter } from './ImageViewerFooter';
import { ImageViewerHeader } from './ImageViewerHeader';
import type { ShownImages } from './openImages';
import { ZoomedImage } from './ZoomedImage';

type Props = ShownImages & { onRequestClose: () => void };

/** Pictures over the whole screen, one at a time. */
export function ImageViewer({ images, isHWImage, content, background, onRequestClose }: Props) {
  const { LAYOUT, CLRS } = useTheme();
  // Each page has exactly this width, and the list computes its offsets from it: the third picture
  // starts at 2 × width. A page of another width would be out of step with them.
  const size = { width: LAYOUT.CONTAINER_WIDTH, height: LAYOUT.DEVICE_HEIGHT };
  // One flag serves all the pictures. That is enough, because the list cannot move on to another
  // one while it is true.
  const [isZoomed, setZoomed] = useState(false);
  const navigation = useNavigation();
  useEffect(() => {
    // An iPhone's swipe from the edge would take the chat away, too.
    navigation.setOptions({ gestureEnabled: false });
    // The option is set on the screen around the viewer, which can outlive it, so the override has
    // to be dropped on unmount.
    return () => navigation.setOptions({ gestureEnabled: undefined });
  }, [navigation]);
  // Calls the newest onRequestClose, so the back key is subscribed once per mount and not again
  // whenever the callback changes.
  const close = useEffectEvent(onRequestClose);
  useEffect(
    () =>
      backKey.subscribe(() => {
        close();
        return true;
      }),
    [],
  );
  return (
    <View aria-modal role="dialog" style={[styles.over, { backgroundColor: CLRS[background ?? 'REAL_BLACK'] }]}>
      <FlatList
        horizontal
        pagingEnabled
        scrollEnabled={!isZoomed}
        showsHorizontalScrollIndicator={false}
        data={images}
        keyExtractor={(uri, index) => `${index} ${uri}`}
        getItemLayout={(_, index) => ({ length: size.width, offset: index * size.width, index })}
        renderItem={({ item, index }) => (
          <ZoomedImage uri={item} {...size} label={`Photo ${index + 1} of ${images.length}`} onZoom={setZoomed} />
        )}
      />
      <View style={styles.head}>
        <ImageViewerHeader onRequestClose={onRequestClose} isHWImage={isHWImage} />
      </View>
      {content ? (
        <View style={styles.foot}>
          <ImageViewerFooter content={content} />
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  over: { ...StyleSheet.absoluteFill, zIndex: 1 },
  head: { position: 'absolute', top: 0, left: 0, right: 0 },
  foot: { position: 'absolute', bottom: 0, left: 0, right: 0 },
});
