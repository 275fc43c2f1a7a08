/*
 * Draws one observation as a bordered card: a coloured strip with the tag, a row with icon and
 * heading, then the text. The strip and the row depend on their own fields, so a remark that has
 * neither icon nor heading comes out as strip and text alone.
 */
import { StyleSheet, View } from 'react-native';
import { FlexView } from '../../../components/FlexView';
import { RemoteImage } from '../../../components/RemoteImage';
import { Text } from '../../../components/Text';
import { useTheme } from '../../../theme/useTheme';
import type { Observation } from '../ptmReport';

/**
 * `color` is used for the tag's strip alone, so without a tag it has no effect. The heading row
 * needs both icon and heading; with one of them missing the row is dropped.
 */
export function ObservationCard({ icon, color, heading, tag, info }: Omit<Observation, 'id'>) {
  const { LAYOUT, CLRS } = useTheme();
  const { GUTTER } = LAYOUT;
  return (
    <View style={[styles.card, { borderColor: CLRS.GREY_2, borderRadius: GUTTER / 2 }]}>
      {tag && (
        <FlexView background={color} gapX={0.25} gutterX={1}>
          <Text renderAs="eyebrow2" align="center">
            {tag}
          </Text>
        </FlexView>
      )}
      <View style={{ padding: GUTTER, gap: GUTTER / 2 }}>
        {icon && heading && (
          <View style={[styles.row, { gap: GUTTER / 2 }]}>
            <RemoteImage {...icon} width={1.75 * GUTTER} height={1.75 * GUTTER} alt="" />
            <Text renderAs="h6" style={styles.text}>
              {heading}
            </Text>
          </View>
        )}
        <Text renderAs="body2">{info}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { borderWidth: 1, overflow: 'hidden' },
  row: { flexDirection: 'row', alignItems: 'center' },
  text: { flex: 1 },
});
