import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTheme } from '../../../theme/useTheme';

/** Its side and its colour tell who wrote a message; a screen reader says it. */
export const heardAs = (sentBySelf: boolean, ...parts: (string | false)[]) =>
  `${sentBySelf ? 'You' : 'Teacher'}: ${parts.filter(Boolean).join(', ')}`;

type Props = PropsWithChildren<{ sentBySelf: boolean; maxWidth?: number; width?: number }>;

/** The ground of a message, with a shade one point below it: own ones stand on the right. */
export function Bubble({ sentBySelf, maxWidth, width, children }: Props) {
  const { LAYOUT, CLRS } = useTheme();
  const borderRadius = 0.5 * LAYOUT.GUTTER;
  const side = sentBySelf ? styles.right : styles.left;
  return (
    <View style={[styles.shade, side, { borderRadius, maxWidth, width, backgroundColor: CLRS.REAL_BLACK_10 }]}>
      <View style={{ borderRadius, backgroundColor: sentBySelf ? CLRS.GREEN_1 : CLRS.GREY_1 }}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  shade: { paddingBottom: 1 },
  left: { alignSelf: 'flex-start' },
  right: { alignSelf: 'flex-end' },
});
