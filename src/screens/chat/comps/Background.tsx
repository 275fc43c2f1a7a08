/*
 * Lays a picture, scaled to the width of the container, behind whatever it is given. The picture
 * is positioned absolutely, so it takes no room from the children, and it comes before them, so
 * they are drawn over it.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { FlexView } from '../../../components/FlexView';
import { RemoteImage } from '../../../components/RemoteImage';
import { CHAT_BACKGROUND_IMG } from '../../../img';
import { useTheme } from '../../../theme/useTheme';
import { getScaledImageByWidth } from '../../../utils/sizes';

export function Background({ children }: PropsWithChildren) {
  const { CONTAINER_WIDTH } = useTheme().LAYOUT;
  return (
    <FlexView inherit background="YELLOW_1" style={styles.clipped}>
      <View style={styles.picture}>
        <RemoteImage {...CHAT_BACKGROUND_IMG} {...getScaledImageByWidth(CHAT_BACKGROUND_IMG, CONTAINER_WIDTH)} alt="" />
      </View>
      {children}
    </FlexView>
  );
}

/**
 * Without the clip a picture taller than the chat would stick out below.
 */
const styles = StyleSheet.create({
  clipped: { overflow: 'hidden' },
  picture: { position: 'absolute', top: 0, left: 0 },
});
