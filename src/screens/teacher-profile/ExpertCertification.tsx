/*
 * Explains in a bottom sheet what makes a certified teacher, with a shield drawn across the
 * sheet's upper edge. The wrapper gets the shield as a separate Crown, so the shield and the
 * content do not share a layout. They agree through the height of the shield's background, which
 * both work out from the container's width: the shield is pulled up by part of it, and the content
 * leaves room for the rest.
 */
import { StyleSheet, View } from 'react-native';
import { SheetScroll } from '../../components/bottom-sheet/SheetScroll';
import { withBottomSheet } from '../../components/bottom-sheet/withBottomSheet';
import { Text } from '../../components/older/Text';
import { RemoteImage } from '../../components/RemoteImage';
import { Separator } from '../../components/Separator';
import { SVGImage } from '../../components/SVGImage';
import type { SVGPicture } from '../../hooks/useSVGDimensions';
import { ROCKET_SHIELD_BACKGROUND_IMG, ROCKET_SHIELD_IMG } from '../../img';
import { useTheme } from '../../theme/useTheme';
import { getScaledImageByWidth } from '../../utils/sizes';
import { Monitoring, Selection, Training, Upskilling } from '../learn/drawings';

/**
 * Title, description and drawing, in the order they are destructured below. The titles also serve
 * as React keys, so two points must not share one.
 */
const POINTS: [string, string, SVGPicture][] = [
  ['Stringent Selection', 'Only the top 2% of all applicants are selected to become Tovalen Teachers', Selection],
  [
    'Rigorous Training',
    'Selected applicants go through an elaborate training process on the Tovalen Method and best practices',
    Training,
  ],
  [
    'Consistent Monitoring',
    'A combination of AI-driven tech and human effort ensures that every teacher brings their A-game to each class',
    Monitoring,
  ],
  [
    'Periodic Upskilling',
    'As part of their job, Tovalen Teachers continuously level up their expertise through additional trainings',
    Upskilling,
  ],
];

/** A shield that stands over the sheet's edge. */
function Shield() {
  const { CONTAINER_WIDTH } = useTheme().LAYOUT;
  // The background is a little wider than the shield, which leaves a rim around it. In a container
  // 400 wide they come to 160 and 144.
  const ground = getScaledImageByWidth(ROCKET_SHIELD_BACKGROUND_IMG, 0.4 * CONTAINER_WIDTH);
  const shield = getScaledImageByWidth(ROCKET_SHIELD_IMG, 0.36 * CONTAINER_WIDTH);
  // The negative margin lifts the background by 40% of its height, which leaves 60% over the
  // sheet. The shield is positioned absolutely, so its top is worked out by hand: with heights of
  // 100 and 80 it is (100 - 80) / 2 = 10, the middle.
  return (
    <View style={[styles.column, { marginTop: -0.4 * ground.height }]}>
      <RemoteImage {...ROCKET_SHIELD_BACKGROUND_IMG} {...ground} alt="" />
      <View style={[styles.shield, { top: (ground.height - shield.height) / 2 }]}>
        <RemoteImage {...ROCKET_SHIELD_IMG} {...shield} alt="" />
      </View>
    </View>
  );
}

function Certification() {
  const { LAYOUT, COLORS } = useTheme();
  const { GUTTER, CONTAINER_WIDTH } = LAYOUT;
  // The same image and the same 0.4 as in Shield. If one changes alone, the gap above the heading
  // no longer fits the picture.
  const ground = getScaledImageByWidth(ROCKET_SHIELD_BACKGROUND_IMG, 0.4 * CONTAINER_WIDTH);
  // The radius is half the side, which makes the badge a circle. The icon, 2 gutters wide, leaves
  // half a gutter free on either side.
  const badge = {
    width: 3 * GUTTER,
    height: 3 * GUTTER,
    borderRadius: 1.5 * GUTTER,
    backgroundColor: COLORS.SUN_XXLIGHT,
  };
  // The first separator keeps clear the part of the background that lies over the sheet: 0.6 is
  // what remains of the height after the 0.4 that Shield lifts. The headings stand outside
  // SheetScroll, so they stay put while the points scroll.
  return (
    <>
      <Separator height={0.6 * ground.height} />
      <Separator heightX={1} />
      <Text align="center">What makes a</Text>
      <Text size="large" weight="bold" align="center" role="heading">
        Tovalen Certified Expert?
      </Text>
      <SheetScroll
        bounces={false}
        contentContainerStyle={{
          paddingHorizontal: GUTTER,
          paddingTop: 2 * GUTTER,
          paddingBottom: 1.5 * GUTTER,
          gap: 1.5 * GUTTER,
        }}
      >
        {POINTS.map(([title, description, icon]) => (
          <View key={title} style={[styles.row, { gap: GUTTER }]}>
            <View style={[styles.badge, badge]}>
              <SVGImage SVGComponent={icon} width={2 * GUTTER} fill={COLORS.SUN} />
            </View>
            <View style={styles.rest}>
              <Text weight="bold">{title}</Text>
              <Text size="small" renderAs="light">
                {description}
              </Text>
            </View>
          </View>
        ))}
      </SheetScroll>
    </>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center' },
  shield: { position: 'absolute' },
  row: { flexDirection: 'row' },
  badge: { alignItems: 'center', justifyContent: 'center' },
  rest: { flex: 1 },
});

/**
 * The content brings its own scroller, SheetScroll, which contentScrollable goes with.
 */
export const ExpertCertification = withBottomSheet(Certification, { contentScrollable: true, Crown: Shield });
