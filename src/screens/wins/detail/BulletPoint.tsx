/*
 * Draws lines of text with the same icon before each, and offers a check mark that callers can
 * pass as that icon. The offset of the icon is worked out from the line height of the chosen text
 * style, so it stays centred on the first line when the text wraps.
 */
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { RemoteImage } from '../../../components/RemoteImage';
import { Text } from '../../../components/Text';
import { SYSTEM_ICON_CHECK_IMG } from '../../../img';
import { useTheme } from '../../../theme/useTheme';

export const BulletImage = ({ width }: { width: number }) => (
  <RemoteImage {...SYSTEM_ICON_CHECK_IMG} width={width} height={width} alt="" />
);

type Props = {
  points: readonly string[];
  icon: ReactNode;
  /**
   * Must be the true height of the icon, since it is not measured.
   */
  iconHeight: number;
  textRenderAs: NonNullable<ComponentProps<typeof Text>['renderAs']>;
  /**
   * Left out, the text takes the width it needs and shrinks to what the row has left.
   */
  textWidth?: number;
  /**
   * Both gaps are counted in gutters, not in points.
   */
  iconTextGutterX?: number;
  pointGapX?: number;
};

/** Lines behind the same mark, which stands at the height of the first. */
export function BulletPoint(props: Props) {
  const { points, icon, iconHeight, textRenderAs, textWidth, iconTextGutterX = 0.25, pointGapX = 0.5 } = props;
  const { LAYOUT, TXT } = useTheme();
  const { GUTTER } = LAYOUT;
  // Half the difference centres the icon: a line height of 20 and an icon of 16 move it down by 2.
  // An icon taller than the line gives a negative margin and moves up.
  const down = (TXT[textRenderAs].lineHeight - iconHeight) / 2;
  return (
    <View style={{ gap: pointGapX * GUTTER }}>
      {points.map((point, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the same line may stand there twice.
        <View key={place} style={[styles.row, { gap: iconTextGutterX * GUTTER }]}>
          <View style={{ marginTop: down }}>{icon}</View>
          <View style={[styles.text, { width: textWidth }]}>
            <Text renderAs={textRenderAs}>{point}</Text>
          </View>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row' }, text: { flexShrink: 1 } });
