/*
 * A pressable row with a title, optional content below it and an arrow at the end. The lists of
 * packs, threads and steps share it. With isOpen true the arrow turns a quarter to point down.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Next } from '../../../components/marks';
import { Pressable } from '../../../components/Pressable';
import { SVGImage } from '../../../components/SVGImage';
import { Text } from '../../../components/Text';
import type { ColorName } from '../../../theme/clrs';
import { useTheme } from '../../../theme/useTheme';

type Props = {
  /** The click's name in analytics. */
  label: string;
  title?: string;
  background?: ColorName;
  /** The marker's height, in gutters. */
  markerX?: number;
  /** Only for a row that opens something below it. */
  isOpen?: boolean;
  onPress: () => void;
  children?: ReactNode;
};

/**
 * Without isOpen, aria-expanded stays undefined, so a row that merely leads elsewhere isn't
 * announced as collapsed. The marker scales with the gutter: at 16 the default 0.75 makes it 12
 * high.
 */
export function ListRow({ label, title, background, markerX = 0.75, isOpen, onPress, children }: Props) {
  const { LAYOUT, CLRS } = useTheme();
  const { GUTTER } = LAYOUT;
  return (
    <Pressable label={label} feedback aria-expanded={isOpen} onPress={onPress}>
      <View style={[styles.row, { padding: GUTTER, gap: GUTTER, backgroundColor: background && CLRS[background] }]}>
        <View style={styles.texts}>
          <Text renderAs="h6">{title}</Text>
          {children}
        </View>
        <View style={isOpen && styles.turned}>
          <SVGImage SVGComponent={Next} height={markerX * GUTTER} />
        </View>
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  texts: { flex: 1 },
  turned: { transform: [{ rotate: '90deg' }] },
});
