/*
 * Draws three illustrated groups of facts about classes from the GROUPS table. For a group,
 * RowSection sets the title and first bullets beside the picture, and one closing bullet follows
 * below that row. BulletText draws both kinds of bullet and picks the marker component by looking
 * up its name in MARKERS. Sizes derive from the theme's GUTTER, except for the triangle's drawing
 * and the square's corner radius.
 */
import type { ReactNode } from 'react';
import { type DimensionValue, StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { Text } from '../../../components/older/Text';
import { RemoteImage } from '../../../components/RemoteImage';
import { Separator } from '../../../components/Separator';
import { withContentContainer } from '../../../components/withContentContainer';
import {
  LEARN_CLASS_OVERVIEW_INTERACTION_IMG,
  LEARN_CLASS_OVERVIEW_PLATFORM_IMG,
  LEARN_CLASSES_OVERVIEW_CALENDAR_IMG,
} from '../../../img';
import type { PictureRecord } from '../../../img/picture';
import { useTheme } from '../../../theme/useTheme';
import { getScaledImageByWidth } from '../../../utils/sizes';
import { Heading } from './texts';

/**
 * These names are the keys of MARKERS, so a new marker needs a component there too, or the lookup
 * in BulletText no longer type-checks.
 */
type Marker = 'circle' | 'square' | 'triangle';
type Bullet = [Marker, string];
/** Title, picture, the lines beside it, and the line below. */
type Group = [string, PictureRecord, Bullet[], Bullet];

/**
 * Titles serve as React keys, so they must differ from one another; within a group, so must the
 * lines beside the picture. A "\n" in a line forces a break there.
 */
const GROUPS: Group[] = [
  [
    '60 mins, 2+ times/week',
    LEARN_CLASSES_OVERVIEW_CALENDAR_IMG,
    [
      ['circle', 'Class duration is 60 mins'],
      ['square', 'Class size is upto 1:6'],
    ],
    ['triangle', 'Class frequency is 2-3 times/week\ndepending on grade & preference'],
  ],
  [
    'Trel platform',
    LEARN_CLASS_OVERVIEW_PLATFORM_IMG,
    [['circle', 'Classes happen on Tovalen’s proprietary Trel platform']],
    ['square', 'It lets teachers fit every lesson to the child in front of them, with the Tovalen Method'],
  ],
  [
    'Live 1:1 interaction',
    LEARN_CLASS_OVERVIEW_INTERACTION_IMG,
    [['circle', 'Teacher-student interaction is always 1:1 (even in group classes)']],
    ['square', 'So every child gets the help they need, at the moment they need it'],
  ],
];

/**
 * The last element of the tuple is unpacked apart from the others because it is drawn outside
 * RowSection. It can therefore run under the picture, up to 75% of the group's width.
 */
export const ClassesOverview = withContentContainer(() => {
  const { GUTTER } = useTheme().LAYOUT;
  return (
    <View>
      <Heading>How do Tovalen classes work</Heading>
      <Separator heightX={1.5} />
      <View style={{ paddingLeft: 2 * GUTTER, paddingRight: GUTTER, gap: 1.5 * GUTTER }}>
        {GROUPS.map(([title, image, bullets, [type, text]]) => (
          <View key={title}>
            <RowSection title={title} image={image}>
              {bullets.map(([marker, line]) => (
                <View key={line} style={{ paddingBottom: 0.75 * GUTTER }}>
                  <BulletText type={marker} text={line} />
                </View>
              ))}
            </RowSection>
            <BulletText type={type} text={text} width="75%" />
          </View>
        ))}
      </View>
    </View>
  );
});

/**
 * The text column takes what width the picture leaves, and the picture is 7.5 gutters wide, 120
 * when GUTTER is 16. Both are aligned at the bottom, so a short text ends level with the picture.
 */
function RowSection({ title, image, children }: { title: string; image: PictureRecord; children: ReactNode }) {
  const { GUTTER } = useTheme().LAYOUT;
  return (
    <View style={[styles.row, styles.low]}>
      <View style={styles.rest}>
        <Text size="medium" weight="bold" role="heading">
          {title}
        </Text>
        <Separator heightX={0.75} />
        {children}
      </View>
      <RemoteImage {...image} {...getScaledImageByWidth(image, 7.5 * GUTTER)} alt="" />
    </View>
  );
}

type BulletProps = { type: Marker; text: string; width?: DimensionValue };

function BulletText({ type, text, width = '100%' }: BulletProps) {
  const { GUTTER } = useTheme().LAYOUT;
  // The capital letter matters: JSX would take a lowercase name for a built-in element, not for
  // this variable.
  const Drawing = MARKERS[type];
  // The top margin centres the marker on the first line of text: a line is 1.25 gutters high and
  // the marker 0.5, so (1.25 - 0.5) / 2 = 0.375 gutters lie above it.
  return (
    <View style={[styles.row, { width, gap: GUTTER / 2 }]}>
      <View style={{ marginTop: 0.375 * GUTTER, width: GUTTER / 2, height: GUTTER / 2 }}>
        <Drawing />
      </View>
      <Text lineHeight={1.25 * GUTTER} style={styles.rest}>
        {text}
      </Text>
    </View>
  );
}

function Circle() {
  // The radius is half the side of the box that BulletText gives, GUTTER / 2, which makes the
  // filled square a circle.
  const { LAYOUT, COLORS } = useTheme();
  return <View style={[styles.fill, { borderRadius: LAYOUT.GUTTER / 4, backgroundColor: COLORS.FLOWER }]} />;
}

function Square() {
  return <View style={[styles.fill, { borderRadius: 1, backgroundColor: useTheme().COLORS.GRASS }]} />;
}

const TRIANGLE =
  'M3.19187 0.962521C3.56513 0.345826 4.43487 0.345827 4.80813 0.962522L7.85362 5.99435C8.25033 6.6498 7.794 7.5 7.04549 7.5H0.954506C0.206 7.5 -0.250329 6.6498 0.146379 5.99435L3.19187 0.962521Z';

/**
 * Drawn at a fixed 8 by 8 without a viewBox, so the path's coordinates are plain units. It matches
 * the marker's box when GUTTER is 16 and does not grow with it.
 */
const Triangle = () => (
  <Svg width={8} height={8} aria-hidden>
    <Path d={TRIANGLE} fill={useTheme().COLORS.HEART} />
  </Svg>
);

/**
 * Has to come after Triangle, a const that can't be read before its definition. BulletText may
 * stand above because it reads this table on rendering, when the module has been evaluated.
 */
const MARKERS = { circle: Circle, square: Square, triangle: Triangle };

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  low: { alignItems: 'flex-end' },
  rest: { flex: 1 },
  fill: { flex: 1 },
});
