/*
 * Places two pictures behind a form at distances counted in gutters below the top inset. With a
 * gutter of 16 and an inset of 44, the right one starts at 92 and the left one at 348.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AbsoluteFlexView } from '../../../components/AbsoluteFlexView';
import { RemoteImage } from '../../../components/RemoteImage';
import type { PictureRecord } from '../../../img/picture';
import { useTheme } from '../../../theme/useTheme';
import { getScaledImageByWidth } from '../../../utils/sizes';

/** Two faint pictures behind a form. */
export function Objects({ right, left }: { right: PictureRecord; left: PictureRecord }) {
  const { GUTTER } = useTheme().LAYOUT;
  const { top } = useSafeAreaInsets();
  // The scaled size is spread after the record, so it wins over the picture's own.
  const picture = (record: PictureRecord) => (
    <RemoteImage {...record} {...getScaledImageByWidth(record, 9 * GUTTER)} opacity={0.2} />
  );
  return (
    <View style={styles.behind}>
      <AbsoluteFlexView top={top + 3 * GUTTER} right={-2.5 * GUTTER}>
        {picture(right)}
      </AbsoluteFlexView>
      <AbsoluteFlexView top={top + 19 * GUTTER} left={-3 * GUTTER}>
        {picture(left)}
      </AbsoluteFlexView>
    </View>
  );
}

/**
 * The negative offsets push the pictures over the edges, where they are cut off; touches pass
 * through to what lies beneath.
 */
const styles = StyleSheet.create({
  behind: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none' },
});
