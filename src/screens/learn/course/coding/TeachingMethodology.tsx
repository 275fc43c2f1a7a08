/*
 * Draws the yellow band about how coding is taught: a heading, a cover picture with three icons
 * around it, and a chain of step cards with large rings behind them. A short bar leads from the
 * picture into the ConnectedList, whose connectors have the same thickness as the bar and as the
 * rings' borders. Each step comes from PROCESS_STEPS, and Process turns its diameter into a ring
 * centred on the card. The rings reach far beyond their cards, so the band clips them at its
 * edges, and the picture and the bar are lifted by zIndex to stay on top.
 */
import { StyleSheet, View } from 'react-native';
import { Arc } from '../../../../components/Arc';
import { Container } from '../../../../components/Container';
import { ConnectedList } from '../../../../components/lists/ConnectedList';
import { Text } from '../../../../components/older/Text';
import { RemoteImage } from '../../../../components/RemoteImage';
import { Separator } from '../../../../components/Separator';
import {
  CODING_ICON_IMG,
  CODING_METHODOLOGY_COVER_STORY_IMG,
  JAVASCRIPT_ICON_IMG,
  PYTHON_ICON_IMG,
} from '../../../../img';
import { toRGBA } from '../../../../theme/toRGBA';
import { useTheme } from '../../../../theme/useTheme';
import { getScaledImageByWidth } from '../../../../utils/sizes';
import { BandEnd } from '../../comps/BandEnd';
import { Heading } from '../../comps/texts';

/** The arcs behind the cards: the first counts in gutters, the others in widths of the screen. */
const PROCESS_STEPS = [
  { title: '# improve their math', statement: 'Angles and variables\nstart to make sense', diameter: 21.75 },
  { title: '# build games and apps', statement: 'Something to show\nto friends', diameter: 1.253 },
  {
    title: '# see real-world connect',
    statement: 'Traffic lights, lifts, games:\nsomebody coded them',
    diameter: 1.565,
  },
  { title: '# learn by doing', statement: 'The child types,\nthe teacher asks', diameter: 1.866 },
  { title: '# revise frequently', statement: 'What was learned\ncomes back in new games', diameter: 2.16 },
];

/**
 * The list's maskColor names the same yellow as the band's background; change one and the other
 * has to follow.
 */
export function TeachingMethodology() {
  const { LAYOUT, CLRS } = useTheme();
  const { GUTTER, DEVICE_WIDTH } = LAYOUT;
  // Scales an icon to 2.5 gutters wide and keeps its proportions. The icons' offsets are counted
  // in gutters too, as is the width of the cover picture, so the group grows and shrinks together.
  const icon = (image: typeof PYTHON_ICON_IMG) => (
    <RemoteImage {...image} {...getScaledImageByWidth(image, 2.5 * GUTTER)} alt="" />
  );
  return (
    <View style={[styles.band, { backgroundColor: CLRS.YELLOW_1 }]}>
      <Arc width={DEVICE_WIDTH} height={2 * GUTTER} fill={CLRS.WHITE} scrap />
      <Separator heightX={2} />
      <Container alignItems="center">
        <Heading>{'At Tovalen, we teach coding\njust like we teach math.'}</Heading>
        <Separator heightX={0.5} />
        <Text renderAs="light" weight="medium" size="small" align="center" lineHeight={1.25 * GUTTER}>
          {'Nobody learns commands by heart here.\nChildren build what they like,\nand find out what they need for it.'}
        </Text>
        <Separator heightX={2} />
        <View style={styles.above}>
          <RemoteImage
            {...CODING_METHODOLOGY_COVER_STORY_IMG}
            {...getScaledImageByWidth(CODING_METHODOLOGY_COVER_STORY_IMG, 18 * GUTTER)}
            alt=""
          />
          <View style={[styles.icon, { bottom: 15 * GUTTER, right: 16.3 * GUTTER }]}>{icon(JAVASCRIPT_ICON_IMG)}</View>
          <View style={[styles.icon, { bottom: 0.5 * GUTTER, left: 2.5 * GUTTER }]}>{icon(CODING_ICON_IMG)}</View>
          <View style={[styles.icon, { bottom: 17 * GUTTER, right: 1.125 * GUTTER }]}>{icon(PYTHON_ICON_IMG)}</View>
        </View>
        <View style={[styles.above, { width: GUTTER / 4, height: 1.5 * GUTTER, backgroundColor: CLRS.WHITE_70 }]} />
        <ConnectedList
          data={PROCESS_STEPS}
          keyExtractor={({ title }) => title}
          elementWidth={15 * GUTTER}
          connectorThickness={GUTTER / 4}
          connectorColor="WHITE"
          maskColor="YELLOW_1"
          ItemSeparatorComponent={() => <Separator heightX={1.5} />}
          renderItem={({ item, index }) => <Process item={item} index={index} />}
        />
        <Separator heightX={3} />
      </Container>
      <BandEnd heightX={1.5} />
    </View>
  );
}

/**
 * Derived from the table, so a field added to its rows reaches Process without a second
 * declaration.
 */
type Step = (typeof PROCESS_STEPS)[number];

function Process({ item: { title, statement, diameter }, index }: { item: Step; index: number }) {
  const { LAYOUT, COLORS, CLRS } = useTheme();
  const { GUTTER, DEVICE_WIDTH } = LAYOUT;
  // Must equal the list's elementWidth, also 15 gutters, since the ring is centred on this width.
  const width = 15 * GUTTER;
  // The unit hangs on the position, not on the row: putting another step first would read its
  // screen widths as gutters. With a gutter of 20 and a screen of 400, the first ring is 435
  // across and the second 1.253 * 400 = 501.2.
  const size = diameter * (index === 0 ? GUTTER : DEVICE_WIDTH);
  const border = GUTTER / 4;
  // The ring's lower edge lies 2 gutters above the card's bottom, and the rest rises behind what
  // stands above. The left offset is negative once the ring is wider than the card: (300 - 501.2)
  // / 2 = -100.6 for the second step. Top and right borders together form a half circle facing the
  // upper right; turned clockwise by 135 degrees, it faces straight down.
  const ring = {
    width: size,
    height: size,
    borderRadius: size / 2,
    left: (width - size) / 2,
    bottom: 2 * GUTTER,
    borderColor: COLORS.SUN_XLIGHT,
    borderTopWidth: border,
    borderRightWidth: border,
    // The turn brings these two to the lower half; the first ring is whole.
    borderBottomWidth: index === 0 ? border : 0,
    borderLeftWidth: index === 0 ? border : 0,
  };
  // The full colour serves as a fallback when toRGBA yields nothing for it.
  const shadow = [{ offsetX: 0, offsetY: 4, blurRadius: 8, color: toRGBA(COLORS.SUN_DARK, 0.35) ?? COLORS.SUN_DARK }];
  return (
    <View style={{ width }}>
      <View style={[styles.ring, ring]} />
      <View
        style={[
          styles.card,
          {
            width,
            borderRadius: GUTTER,
            paddingVertical: 0.75 * GUTTER,
            backgroundColor: CLRS.WHITE,
            boxShadow: shadow,
          },
        ]}
      >
        <Text size="small" weight="bold" lineHeight={1.25 * GUTTER}>
          {title}
        </Text>
        <Separator heightX={0.25} />
        <Text renderAs="light" weight="medium" align="center" lineHeight={GUTTER}>
          {statement}
        </Text>
      </View>
    </View>
  );
}

/**
 * The rotation belongs to the ring alone, as the card is its sibling and stays upright. Without
 * pointerEvents 'none' the large rings could catch touches meant for what lies under them.
 */
const styles = StyleSheet.create({
  band: { overflow: 'hidden' },
  above: { zIndex: 1 },
  icon: { position: 'absolute' },
  ring: { position: 'absolute', transform: [{ rotate: '135deg' }], pointerEvents: 'none' },
  card: { alignItems: 'center' },
});
