/*
 * Lists up to three facts about a teacher, each a coloured round badge with a text beside it:
 * classes taken, certification and expertise. The certification row also carries a link that opens
 * the bottom sheet explaining it.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '../../components/older/Text';
import { Touchable } from '../../components/older/Touchable';
import { SVGImage } from '../../components/SVGImage';
import { useOpenRoute } from '../../hooks/openRoute';
import type { SVGPicture } from '../../hooks/useSVGDimensions';
import { EXPERT_CERTIFICATION_BOTTOM_SHEET } from '../../routes';
import { useTheme } from '../../theme/useTheme';
import { Certified, Classes, Expertise } from './drawings';

/**
 * The two values are treated differently when absent: a missing count still gives a row, "0
 * classes taken", while a missing or empty expertise removes its row.
 */
export function ThreePoints({ numberOfClasses, expertise }: { numberOfClasses?: number; expertise?: string }) {
  const { LAYOUT, COLORS } = useTheme();
  const { GUTTER } = LAYOUT;
  const open = useOpenRoute();
  return (
    <View style={{ gap: GUTTER }}>
      <Point
        icon={Classes}
        fill={COLORS.CARIBBEAN_GREEN}
        badge={COLORS.FROSTED_MINT}
        text={`${numberOfClasses || 0} classes taken`}
      />
      <Point icon={Certified} fill="#C070FF" badge={COLORS.LAVENDER_MAUVE_LIGHT} text="Tovalen Certified Expert">
        <Touchable label="Know more" hitSlop={GUTTER / 2} onPress={() => open(EXPERT_CERTIFICATION_BOTTOM_SHEET)}>
          <Text size="small" weight="medium" color={COLORS.SKY_DARK}>
            Know more
          </Text>
        </Touchable>
      </Point>
      {expertise && <Point icon={Expertise} fill="#00C8FF" badge={COLORS.SKY_XXLIGHT} text={expertise} />}
    </View>
  );
}

/**
 * Here badge is the circle's background colour and fill the colour of the drawing on it. Children
 * go below the text.
 */
type Props = { icon: SVGPicture; fill: string; badge: string; text: string; children?: React.ReactNode };

function Point({ icon, fill, badge, text, children }: Props) {
  const { GUTTER } = useTheme().LAYOUT;
  // Half of this is the radius, which makes a circle: with a GUTTER of 16 it is 48 across, with a
  // radius of 24 and an icon 24 high.
  const size = 3 * GUTTER;
  return (
    <View style={[styles.row, { gap: GUTTER, paddingHorizontal: GUTTER }]}>
      <View style={[styles.badge, { width: size, height: size, borderRadius: size / 2, backgroundColor: badge }]}>
        <SVGImage SVGComponent={icon} height={1.5 * GUTTER} fill={fill} />
      </View>
      <View style={styles.rest}>
        <Text size="medium">{text}</Text>
        {children}
      </View>
    </View>
  );
}

/**
 * In rest, flex lets a long text wrap beside the badge instead of pushing past the edge, and
 * flex-start keeps the link as narrow as its words.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  badge: { alignItems: 'center', justifyContent: 'center' },
  rest: { flex: 1, alignItems: 'flex-start' },
});
