/*
 * Draws a grey block with curved edges that lists four points about the teachers, with a badge
 * laid over its top. TeacherQuality maps the constant ROWS through ConnectedList, and QualityRow
 * draws each entry as an icon in a white circle beside its text. The parts depend on matching
 * sizes and colours: the curves have to continue the colours they adjoin, and the list has to know
 * how wide the circles are.
 */
import { StyleSheet, View } from 'react-native';
import { Container } from '../../../components/Container';
import { ConnectedList } from '../../../components/lists/ConnectedList';
import { Text } from '../../../components/older/Text';
import { RemoteImage } from '../../../components/RemoteImage';
import { Separator } from '../../../components/Separator';
import { SVGImage } from '../../../components/SVGImage';
import type { SVGPicture } from '../../../hooks/useSVGDimensions';
import { LEARN_PRICING_UNBEATABLE_IMG } from '../../../img';
import { useTheme } from '../../../theme/useTheme';
import { getScaledImageByHeight } from '../../../utils/sizes';
import { Monitoring, Selection, Training, Upskilling } from '../drawings';
import { Curve } from './Curve';

type Row = { heading: string; description: string; icon: SVGPicture };

/**
 * The headings double as list keys, so they have to differ from each other.
 */
const ROWS: Row[] = [
  {
    heading: 'Stringent selection',
    description: 'Whoever wants to teach here gives a trial lesson first. Few are asked back.',
    icon: Selection,
  },
  {
    heading: 'Rigorous training',
    description: 'New teachers learn to ask instead of telling, and sit in on classes before they hold their own.',
    icon: Training,
  },
  {
    heading: 'Constant monitoring',
    description: 'Experienced colleagues look at classes and tell the teacher what they saw.',
    icon: Monitoring,
  },
  {
    heading: 'Continuous upskilling',
    description: 'Teachers go on learning, too: from each other, and from the questions that children ask.',
    icon: Upskilling,
  },
];

/**
 * The upper curve and the block share GREY_1, and the list's maskColor repeats it; change all
 * three together. The elementWidth of 3 * GUTTER has to equal the circle's size in QualityRow.
 */
export function TeacherQuality() {
  const { LAYOUT, CLRS } = useTheme();
  const { GUTTER } = LAYOUT;
  // Both paths just touch the top of their boxes. In the first, the curve starts and ends at y 40
  // with both control points at -13.3333, so its middle is (40 - 40 - 40 + 40) / 8 = 0. The second
  // does the same from 22.2646 and -7.42155, and keeps a straight strip down to 24.
  return (
    <View>
      <Separator heightX={1.5} />
      <Curve
        height={40}
        d="M0 40H375C260.281 -13.3333 114.719 -13.3333 0 40Z"
        fill={CLRS.GREY_1}
        style={styles.seamless}
      />
      <View style={{ backgroundColor: CLRS.GREY_1 }}>
        <Separator heightX={1} />
        <Container gutterX={1}>
          <Text
            size="medium"
            weight="bold"
            color={CLRS.YELLOW_5}
            align="center"
            lineHeight={1.25 * GUTTER}
            role="heading"
          >
            We are obsessed with having only the highest quality teachers on our platform.
          </Text>
          <Separator heightX={2.5} />
          <ConnectedList
            data={ROWS}
            keyExtractor={({ heading }) => heading}
            elementWidth={3 * GUTTER}
            connectorThickness={1}
            connectorColor="WHITE"
            maskColor="GREY_1"
            itemsCentered={false}
            ItemSeparatorComponent={() => <Separator heightX={1.5} />}
            renderItem={({ item }) => <QualityRow {...item} />}
          />
          <Separator heightX={3} />
        </Container>
        <Curve
          height={24}
          d="M0 24H375V22.2646C260.281 -7.42155 114.719 -7.42155 0 22.2646V24Z"
          fill={CLRS.WHITE}
          style={styles.end}
        />
      </View>
      <View style={styles.badge}>
        <RemoteImage
          {...LEARN_PRICING_UNBEATABLE_IMG}
          {...getScaledImageByHeight(LEARN_PRICING_UNBEATABLE_IMG, 3 * GUTTER)}
          alt=""
        />
      </View>
    </View>
  );
}

function QualityRow({ heading, description, icon }: Row) {
  const { LAYOUT, CLRS } = useTheme();
  const { GUTTER } = LAYOUT;
  // Same value as elementWidth in TeacherQuality. With GUTTER 16 the circle is 48 across and the
  // icon in it 28 high.
  const size = 3 * GUTTER;
  const circle = { width: size, height: size, borderRadius: size / 2, backgroundColor: CLRS.WHITE };
  return (
    <View style={[styles.row, { gap: 0.75 * GUTTER }]}>
      <View style={[styles.circle, circle]}>
        <SVGImage SVGComponent={icon} height={1.75 * GUTTER} fill={CLRS.YELLOW_4} />
      </View>
      <View style={styles.rest}>
        <Text weight="bold" lineHeight={1.5 * GUTTER}>
          {heading}
        </Text>
        <Separator heightX={0.5} />
        <Text renderAs="light" size="small" lineHeight={GUTTER}>
          {description}
        </Text>
      </View>
    </View>
  );
}

/**
 * The negative margins close hairline gaps: seamless draws the grey block half a point up over the
 * first curve, and end lets the white curve reach one point past the block's lower edge. The badge
 * is out of the flow, so it takes no height; its zero left and right stretch it over the full
 * width, which is what centres the image. With flex 1, rest takes the width beside the circle, so
 * long text wraps there.
 */
const styles = StyleSheet.create({
  seamless: { marginBottom: -0.5 },
  end: { marginBottom: -1 },
  badge: { position: 'absolute', top: 0, left: 0, right: 0, alignItems: 'center' },
  row: { flexDirection: 'row' },
  rest: { flex: 1 },
  circle: { alignItems: 'center', justifyContent: 'center' },
});
