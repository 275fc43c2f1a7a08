/*
 * Draws a centred picture with a bold heading below it, for the sections that share this look. No
 * `fill` is passed, so the picture has to bring its own colours.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '../../../../components/older/Text';
import { SVGImage } from '../../../../components/SVGImage';
import type { SVGPicture } from '../../../../hooks/useSVGDimensions';
import { useTheme } from '../../../../theme/useTheme';

export function SectionHeading({ picture, text }: { picture: SVGPicture; text: string }) {
  const { GUTTER } = useTheme().LAYOUT;
  return (
    <View style={[styles.middle, { gap: GUTTER / 2, paddingHorizontal: 2 * GUTTER, paddingBottom: GUTTER }]}>
      <SVGImage SVGComponent={picture} width={3 * GUTTER} />
      <Text size="medium" weight="bold" align="center" role="heading">
        {text}
      </Text>
    </View>
  );
}

/**
 * The picture is centred by this style, while the text also needs its own `align` for when it
 * wraps.
 */
const styles = StyleSheet.create({ middle: { alignItems: 'center' } });
