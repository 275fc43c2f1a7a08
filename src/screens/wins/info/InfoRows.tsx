/*
 * Draws a column of rows with a picture on the left and a heading over a line of text on the
 * right. Spacing and picture sizes are multiples of the theme's GUTTER, so they grow and shrink
 * together.
 */
import { StyleSheet, View } from 'react-native';
import { RemoteImage } from '../../../components/RemoteImage';
import { Text } from '../../../components/Text';
import type { PictureRecord } from '../../../img/picture';
import { useTheme } from '../../../theme/useTheme';
import { getScaledImageByWidth } from '../../../utils/sizes';

/**
 * The picture column is 4 gutters wide, so one with widthX 3 is centred with half a gutter free on
 * either side. The heading is also the React key: no two rows of a list may share one.
 */
export type InfoRow = readonly [picture: PictureRecord, widthX: 3 | 4, heading: string, text: string];

/** Pictures with a heading and a line each; all texts start at the same place. */
export function InfoRows({ rows }: { rows: readonly InfoRow[] }) {
  const { GUTTER } = useTheme().LAYOUT;
  return (
    <View style={{ gap: 1.25 * GUTTER, paddingHorizontal: GUTTER }}>
      {rows.map(([picture, widthX, heading, text]) => (
        <View key={heading} style={[styles.row, { gap: GUTTER }]}>
          <View style={[styles.picture, { width: 4 * GUTTER }]}>
            <RemoteImage {...picture} {...getScaledImageByWidth(picture, widthX * GUTTER)} alt="" />
          </View>
          <View style={styles.text}>
            <Text renderAs="body1Medium">{heading}</Text>
            <Text renderAs="body2" color="BLACK_75">
              {text}
            </Text>
          </View>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  picture: { alignItems: 'center' },
  text: { flex: 1 },
});
