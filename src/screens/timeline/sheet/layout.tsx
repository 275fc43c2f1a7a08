/*
 * Lays out the two kinds of row in a timeline sheet, a chapter's name beside a bullet and free
 * content beside an icon. Both put a node of the same width on the left and let the text take the
 * rest, so that nodes line up from row to row.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '../../../components/older/Text';
import { COLORS } from '../../../theme/colors';
import { useTheme } from '../../../theme/useTheme';

/**
 * Width and least height of a node. The bullet of 10 is centred in it, with 6 free on either side.
 */
const NODE = 22;

/** A point on the dashed line that names a chapter. */
export function ChapterRow({ title, color }: { title: string; color: string }) {
  const { GUTTER } = useTheme().LAYOUT;
  return (
    <View style={[styles.row, { gap: 0.75 * GUTTER }]}>
      <View style={styles.node}>
        <View style={[styles.bullet, { backgroundColor: color }]} />
      </View>
      <View style={styles.text}>
        <Text weight="medium" color={color}>
          {title}
        </Text>
      </View>
    </View>
  );
}

/**
 * The icon's node gets the white `paper`, which a chapter's bullet goes without.
 */
export function SheetRow({ icon, children }: { icon: ReactNode; children: ReactNode }) {
  const { GUTTER } = useTheme().LAYOUT;
  return (
    <View style={[styles.row, { gap: 0.75 * GUTTER }]}>
      <View style={[styles.node, styles.paper]}>{icon}</View>
      <View style={styles.text}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  node: { width: NODE, minHeight: NODE, alignItems: 'center', justifyContent: 'center', alignSelf: 'flex-start' },
  // The line ends where it meets a node.
  paper: { backgroundColor: COLORS.WHITE },
  bullet: { width: 10, height: 10, borderRadius: 5 },
  text: { flex: 1 },
});
