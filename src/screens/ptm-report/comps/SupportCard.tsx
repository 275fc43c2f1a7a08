/*
 * Draws one piece of advice for parents as a bordered card: an optional icon beside heading and
 * text, and below them an orange strip if there is a statement.
 */
import { StyleSheet, View } from 'react-native';
import { FlexView } from '../../../components/FlexView';
import { RemoteImage } from '../../../components/RemoteImage';
import { Text } from '../../../components/Text';
import { useTheme } from '../../../theme/useTheme';
import type { Support } from '../ptmReport';

/**
 * `info` arrives with its numbers already filled in by `getSupport`, which also drops entries that
 * have no heading, text or statement.
 */
export function SupportCard({ support: { icon, heading, info, statement } }: { support: Support }) {
  const { LAYOUT, CLRS } = useTheme();
  const { GUTTER } = LAYOUT;
  return (
    <View style={[styles.card, { borderColor: CLRS.GREY_2, borderRadius: GUTTER / 2 }]}>
      <View style={[styles.row, { padding: GUTTER, gap: GUTTER }]}>
        {icon && <RemoteImage {...icon} width={2 * GUTTER} height={2 * GUTTER} alt="" />}
        <View style={styles.text}>
          <Text renderAs="h6">{heading}</Text>
          <Text renderAs="body2">{info}</Text>
        </View>
      </View>
      {statement && (
        <FlexView background="ORANGE_1" gutterX={1.25} gapX={1.25}>
          <Text renderAs="body2">{statement}</Text>
        </FlexView>
      )}
    </View>
  );
}

/**
 * `overflow` clips the orange strip to the card's rounded corners; `flex` on the text makes it
 * wrap in the width the icon leaves.
 */
const styles = StyleSheet.create({
  card: { borderWidth: 1, overflow: 'hidden' },
  row: { flexDirection: 'row', alignItems: 'center' },
  text: { flex: 1 },
});
