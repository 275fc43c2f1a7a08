/*
 * Draws a dark band in which numbered phases slide over ground that stands still. Backdrop, clouds
 * and curve are placed absolutely and come before the carousel, so the pages are painted over
 * them. The band and each page get the same measurements from useGround, which is how a page's
 * number lands on a curve drawn outside that page. This holds only while the pages' coordinates
 * start at the same height as the ground's, which a negative margin and an equal padding see to.
 */
import { StyleSheet, View } from 'react-native';
import { Arc } from '../../../components/Arc';
import { Container } from '../../../components/Container';
import { CarouselPaginated } from '../../../components/lists/CarouselPaginated';
import { DashedLine } from '../../../components/lists/DashedLine';
import { Text } from '../../../components/older/Text';
import { RemoteImage } from '../../../components/RemoteImage';
import { Separator } from '../../../components/Separator';
import {
  ASTRONAUT_ON_PLANET_IMG,
  ASTRONAUT_ON_ROCKET_IMG,
  ASTRONAUT_SCAN_IMG,
  CLOUD_SURFACE_IMG,
  FLYING_ASTRONAUT_IMG,
  ORANGE_CURVE_IMG,
  RED_PLANET_IMG,
  TOVMETHOD_BACKGROUND_IMG,
} from '../../../img';
import type { PictureRecord } from '../../../img/picture';
import { useTheme } from '../../../theme/useTheme';
import { getScaledImageByWidth } from '../../../utils/sizes';
import { Backdrop } from '../comps/Backdrop';
import { BandEnd } from '../comps/BandEnd';
import { Heading } from '../comps/texts';

/**
 * One of the two offsets in top is expected. If both are set, page wins; if neither is, the
 * picture starts at the curve's top.
 */
type PhaseItem = {
  heading: string;
  points: string[];
  image: PictureRecord;
  /** From the top of the page, or from the curve; in gutters. */
  top: { page?: number; curve?: number };
};

/**
 * The order matters: the position gives the number in the disc, and the last entry also gets the
 * red planet. Headings serve as keys in the carousel and points as keys in their card, so neither
 * may repeat there.
 */
const PHASES: PhaseItem[] = [
  {
    heading: 'Student joins any time of the year, in any grade',
    points: ['Beginning, middle or end of academic year', 'From grade K to grade 12'],
    image: ASTRONAUT_ON_ROCKET_IMG,
    top: { page: 2.125 },
  },
  {
    heading: 'Teacher understands current proficiency and goals',
    points: ['Topics already covered', 'Current strengths and weaknesses', 'Learning goals and expectations'],
    image: ASTRONAUT_SCAN_IMG,
    top: { curve: -12.5 },
  },
  {
    heading: 'Teacher creates personalised learning path',
    points: ['Topics to be covered', 'Order of topics', 'Aligment with school progress'],
    image: ASTRONAUT_ON_PLANET_IMG,
    top: { curve: -12.375 },
  },
  {
    heading: 'Student moves to next grade at completion',
    points: ['Next grade curriculum starts right away', 'Remaining classes carry over'],
    image: FLYING_ASTRONAUT_IMG,
    top: { page: 2.125 },
  },
];

/** The red planet rises above its page, which would cut it off there: the pages begin higher by this much, in gutters. */
const PLANET_ABOVE = 1.25;

/** Clouds, and the curve that the numbers stand on: both as wide as the screen. */
function useGround() {
  // Both heights follow from the screen's width, while cloudTop depends on the gutter alone. The
  // curve begins 0.72 of the way down the clouds: with a gutter of 16 and clouds 100 high,
  // cloudTop is 222 and curveTop 294.
  const { GUTTER, DEVICE_WIDTH } = useTheme().LAYOUT;
  const cloud = getScaledImageByWidth(CLOUD_SURFACE_IMG, DEVICE_WIDTH);
  const curve = getScaledImageByWidth(ORANGE_CURVE_IMG, DEVICE_WIDTH);
  const cloudTop = 13.875 * GUTTER;
  return { cloud, cloudTop, curve, curveTop: cloudTop + 0.72 * cloud.height };
}

/**
 * Lifts the carousel by PLANET_ABOVE and pads each page by the same amount. With a gutter of 16
 * that is 20 up and 20 down again, so the phases stay level with the ground while the planet gains
 * 20 of room inside its page. Changing one side alone would move the numbers off the curve.
 */
export function StudentJourney() {
  const { LAYOUT, CLRS } = useTheme();
  const { GUTTER, DEVICE_WIDTH } = LAYOUT;
  const { cloud, cloudTop, curve, curveTop } = useGround();
  return (
    <View style={styles.band}>
      <View style={[styles.behind, { top: 2.5 * GUTTER }]}>
        <Backdrop image={TOVMETHOD_BACKGROUND_IMG} />
      </View>
      <Arc width={DEVICE_WIDTH} height={2.25 * GUTTER} fill={CLRS.WHITE} invert />
      <Separator heightX={2} />
      <Container gutterX={1}>
        <Heading color={CLRS.WHITE}>{'You can join any time of\nthe year, in any grade!'}</Heading>
        <Separator heightX={0.5} />
        <Text color={CLRS.WHITE_70} align="center" lineHeight={1.25 * GUTTER}>
          {'Most children stay for years.\nMany of them are soon ahead\nof what school asks of them.'}
        </Text>
      </Container>
      <View>
        <View style={[styles.across, { top: cloudTop }]}>
          <RemoteImage {...CLOUD_SURFACE_IMG} {...cloud} alt="" />
        </View>
        <View style={[styles.across, { top: curveTop }]}>
          <RemoteImage {...ORANGE_CURVE_IMG} {...curve} alt="" />
        </View>
        <View style={{ marginTop: -PLANET_ABOVE * GUTTER }}>
          <CarouselPaginated
            data={PHASES}
            keyExtractor={({ heading }) => heading}
            paginatorSeparatorWidth={0.875 * GUTTER}
            paginatorColor="rgba(255, 255, 255, 0.3)"
            paginatorActiveColor={CLRS.WHITE}
            renderItem={({ item, index }) => (
              <View style={{ paddingTop: PLANET_ABOVE * GUTTER }}>
                <Phase item={item} index={index} />
              </View>
            )}
          />
        </View>
      </View>
      <Separator heightX={2.5} />
      <BandEnd heightX={2} />
    </View>
  );
}

/**
 * Stacks spacer, disc, dashed line and card in a centred column. The picture and the planet are
 * absolute, so they take no room and the spacer alone sets the disc's height on the page: its
 * upper edge lies half the curve's height above curveTop.
 */
function Phase({ item: { heading, points, image, top }, index }: { item: PhaseItem; index: number }) {
  const { LAYOUT, CLRS } = useTheme();
  const { GUTTER } = LAYOUT;
  const { curve, curveTop } = useGround();
  const disc = 2.5 * GUTTER;
  // Makes a circle, as the radius is half the size. A bullet is a quarter gutter high and starts
  // half a gutter down, so its middle is at 0.625 gutters, the middle of a text line of 1.25.
  const dot = (size: number) => ({ width: size, height: size, borderRadius: size / 2, backgroundColor: CLRS.YELLOW_4 });
  // A negative curve offset lifts the picture above the curve. With a gutter of 16, -12.5 means
  // 200 above curveTop, and as the picture's box is also 200 high, it ends right where the curve
  // begins. A page offset of 2.125 puts the top at 34, whatever the size of the clouds.
  const pictureTop = top.page === undefined ? curveTop + (top.curve ?? 0) * GUTTER : top.page * GUTTER;
  return (
    <View style={styles.column}>
      <View style={[styles.picture, { top: pictureTop }]}>
        <RemoteImage {...image} width={12.5 * GUTTER} height={12.5 * GUTTER} resizeMode="contain" alt="" />
      </View>
      {index === PHASES.length - 1 && (
        <View style={{ position: 'absolute', top: -PLANET_ABOVE * GUTTER, right: -3.375 * GUTTER }}>
          <RemoteImage {...RED_PLANET_IMG} width={10 * GUTTER} height={10 * GUTTER} resizeMode="contain" alt="" />
        </View>
      )}
      <Separator height={curveTop - curve.height / 2} />
      <View
        style={[
          styles.disc,
          {
            width: disc,
            height: disc,
            borderRadius: disc / 2,
            borderColor: CLRS.YELLOW_4,
            backgroundColor: CLRS.WHITE,
          },
        ]}
      >
        <Text weight="bold">{index + 1}</Text>
      </View>
      <DashedLine length={disc} color="YELLOW_4" />
      <View style={[styles.card, { width: 17.5 * GUTTER, borderRadius: GUTTER, padding: GUTTER, gap: GUTTER / 2 }]}>
        <View style={[styles.top, dot(GUTTER / 2), { top: -GUTTER / 4 }]} />
        <Text weight="bold" color={CLRS.WHITE}>
          {heading}
        </Text>
        {points.map((point) => (
          <View key={point} style={[styles.row, { gap: GUTTER / 2 }]}>
            <View style={[dot(GUTTER / 4), { marginTop: 0.5 * GUTTER }]} />
            <Text size="small" color={CLRS.WHITE} lineHeight={1.25 * GUTTER} style={styles.rest}>
              {point}
            </Text>
          </View>
        ))}
      </View>
    </View>
  );
}

/**
 * The picture style names no left or right: the column's alignItems centres it although it is
 * absolute. The dot styled with top sits half above the card's upper edge, where the dashed line
 * ends, so the card must not hide its overflow. The band does hide it, which trims what hangs over
 * its sides.
 */
const styles = StyleSheet.create({
  band: { backgroundColor: '#323232', overflow: 'hidden' },
  behind: { position: 'absolute', left: 0, right: 0, bottom: 0 },
  across: { position: 'absolute', left: 0 },
  column: { alignItems: 'center' },
  picture: { position: 'absolute' },
  disc: { borderWidth: 2, alignItems: 'center', justifyContent: 'center' },
  card: { backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  top: { position: 'absolute', alignSelf: 'center' },
  row: { flexDirection: 'row' },
  rest: { flex: 1 },
});
