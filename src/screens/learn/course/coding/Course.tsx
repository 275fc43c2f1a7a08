/*
 * Draws one course card: an arrow-shaped banner with the course name, an optional illustration
 * above it, and a dark panel listing the chapters. The banner and illustration are absolutely
 * placed, so the title block repeats the banner's offset and height to lie on it and to push the
 * panel down below. Later siblings paint over earlier ones, which is why the banner comes first,
 * then the illustration, then the title. All measures derive from the theme's gutter and the given
 * width, and the card's index picks its hue and the shape of the banner's left edge.
 */
import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { ConnectedList } from '../../../../components/lists/ConnectedList';
import { DashedLine } from '../../../../components/lists/DashedLine';
import { Text } from '../../../../components/older/Text';
import { RemoteImage } from '../../../../components/RemoteImage';
import { Separator } from '../../../../components/Separator';
import { TROPHY_IMG } from '../../../../img';
import type { CodingCourse } from '../../../../store/resources/trelDetails';
import { useTheme } from '../../../../theme/useTheme';
import { getScaledImageByHeight } from '../../../../utils/sizes';

/**
 * Colour families by card index; the names are prefixes of theme keys such as PURPLE_6, so a new
 * hue needs its _4, _5 and _6 shades in CLRS.
 */
const HUES = ['PURPLE', 'GREEN', 'BLUE'] as const;

type Props = { course: CodingCourse; index: number; width: number };

/** The point of each banner lies in the notch of the next card's. */
export function Course({ course, index, width }: Props) {
  const { LAYOUT, CLRS, COLORS } = useTheme();
  const { GUTTER } = LAYOUT;
  const { course_name, illustration_url, no_of_classes, chapters = [], certification } = course;
  // An index past the end of HUES falls back to purple, so a fourth card (index 3) looks like the
  // first.
  const hue = HUES[index] ?? 'PURPLE';
  // Wider than the card: starting 0.2 gutters left of it, the banner ends 1.9 gutters beyond its
  // right edge, so its point reaches over the next card.
  const bannerWidth = width + 2.1 * GUTTER;
  const bannerHeight = (bannerWidth * 100) / 346;
  // Puts the banner's lower edge at 16.5 gutters, 1.5 below the illustration, which is 15 gutters
  // tall. With a gutter of 20 and a width of 300 the banner is 342 wide and about 98.8 high, so
  // top is 330 - 98.8 = 231.2.
  const top = 15 * GUTTER - bannerHeight + 1.5 * GUTTER;
  // The first banner has no notch, so its title needs a gutter less padding on the left than the
  // others.
  const isFirst = index === 0;
  // Shared by the lead-in line and the list's connectors, so that their dashes match. The lead-in
  // stands half a gutter in, over the middle of the gutter-wide dots.
  const dash = GUTTER / 6;
  return (
    <View style={{ width }}>
      <View style={{ position: 'absolute', left: -0.2 * GUTTER, top }}>
        <Arrrow width={bannerWidth} singleArrow={isFirst} stroke={CLRS[`${hue}_6`]} />
      </View>
      {illustration_url && (
        <View style={[styles.illustration, { right: GUTTER }]}>
          <RemoteImage url={illustration_url} width={15 * GUTTER} height={15 * GUTTER} resizeMode="contain" alt="" />
        </View>
      )}
      <View
        style={[
          styles.title,
          { marginTop: top, height: bannerHeight, paddingHorizontal: (isFirst ? 1.5 : 2.5) * GUTTER },
        ]}
      >
        <Text size="medium" weight="bold" color={CLRS.WHITE} lineHeight={1.5 * GUTTER} numberOfLines={2}>
          {course_name}
        </Text>
        {no_of_classes !== undefined && (
          <Text color={CLRS[`${hue}_5`]} lineHeight={1.25 * GUTTER}>
            {`${no_of_classes} classes`}
          </Text>
        )}
      </View>
      <View
        style={[
          styles.panel,
          {
            marginTop: -GUTTER / 8,
            paddingTop: GUTTER / 8,
            paddingHorizontal: 1.2 * GUTTER,
            paddingBottom: 2.75 * GUTTER,
            borderBottomLeftRadius: GUTTER,
            borderBottomRightRadius: GUTTER,
          },
        ]}
      >
        <View style={{ marginLeft: GUTTER / 2, height: 1.5 * GUTTER }}>
          <DashedLine length={1.5 * GUTTER} color="WHITE" dashLength={dash} />
        </View>
        <ConnectedList
          data={chapters}
          keyExtractor={({ chapter_name }) => chapter_name}
          elementWidth={GUTTER}
          connectorThickness={1}
          connectorColor="WHITE"
          maskColor="BLACK"
          dashed
          connectorDashLength={dash}
          itemsCentered={false}
          ItemSeparatorComponent={() => <Separator heightX={1} />}
          renderItem={({ item }) => (
            <View style={[styles.row, { gap: GUTTER }]}>
              <View
                style={{ width: GUTTER, height: GUTTER, borderRadius: GUTTER / 2, backgroundColor: COLORS.SILVER_DARK }}
              />
              <View style={styles.rest}>
                <Text color={CLRS.WHITE} lineHeight={1.25 * GUTTER}>
                  {item.chapter_name}
                </Text>
                {item.class_range && (
                  <Text size="small" color={CLRS[`${hue}_4`]} lineHeight={GUTTER}>
                    {`Class ${item.class_range}`}
                  </Text>
                )}
              </View>
            </View>
          )}
        />
        {certification && (
          <View style={[styles.row, styles.middle, { marginTop: 1.5 * GUTTER, gap: GUTTER }]}>
            <RemoteImage {...TROPHY_IMG} {...getScaledImageByHeight(TROPHY_IMG, 1.25 * GUTTER)} alt="" />
            <Text weight="medium" color={CLRS.WHITE} lineHeight={1.25 * GUTTER} style={styles.rest}>
              {`${certification} certificate`}
            </Text>
          </View>
        )}
      </View>
    </View>
  );
}

/**
 * Top edge, rounded point and bottom edge, common to both banner shapes. It starts at the top left
 * and ends on the bottom edge at x 315.7, so the path that includes it must go on from there.
 */
const POINT = 'H315.7Q318.500 1 320.400 3.200L343.200 47Q344.800 50 343.200 53L320.400 96.800Q318.500 99 315.700 99';

type ArrrowProps = { width: number; singleArrow?: boolean; stroke: string };

/**
 * Scales a 346 by 100 drawing to the given width. The height uses the same ratio as bannerHeight
 * in Course; change both together, or the title no longer fits the banner. The edges run at y 1
 * and 99 so that the stroke, 2 thick, stays inside the view box.
 */
function Arrrow({ width, singleArrow = false, stroke }: ArrrowProps) {
  // Both variants end at the same place near the top left, where the closing curve picks up. The
  // single arrow goes straight up; the other first cuts in to about x 26.
  const notch = singleArrow ? 'L2.200 5.500' : 'L25.400 53.200Q26.800 50 25.400 46.800L2.200 5.500';
  return (
    <Svg width={width} height={(width * 100) / 346} viewBox="0 0 346 100" aria-hidden>
      <Path
        d={`M4.800 1${POINT}H4.800Q1.200 98.500 2.200 94.500${notch}Q1.200 1.500 4.800 1Z`}
        fill="black"
        fillOpacity={0.8}
        stroke={stroke}
        strokeWidth={2}
      />
    </Svg>
  );
}

const styles = StyleSheet.create({
  title: { justifyContent: 'center' },
  illustration: { position: 'absolute', top: 0, pointerEvents: 'none' },
  panel: { flexGrow: 1, backgroundColor: 'rgba(0, 0, 0, 0.12)' },
  row: { flexDirection: 'row' },
  middle: { alignItems: 'center' },
  rest: { flex: 1 },
});
