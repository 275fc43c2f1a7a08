/*
 * Shows a trophy with glitter over it, then a curved band with a renewal claim and a carousel of
 * parents' testimonials. ParentTestimonial draws a card and builds the line that says whose parent
 * is speaking. The glitter runs while isInViewport is true, and the cards get their width from the
 * section so that the carousel and its items agree.
 */
import { StyleSheet, View } from 'react-native';
import { Carousel } from '../../../components/lists/Carousel';
import { Text } from '../../../components/older/Text';
import { RemoteImage } from '../../../components/RemoteImage';
import { Separator } from '../../../components/Separator';
import { gradeLabel } from '../../../constants/grades';
import { Lottie } from '../../../device/Lottie';
import { useRounds } from '../../../hooks/useRounds';
import { TROPHY_IMG } from '../../../img';
import glitter from '../../../lottie/packaged/glitter.lottie.json';
import type { TrelDetails } from '../../../store/resources/trelDetails';
import { useTheme } from '../../../theme/useTheme';
import { getScaledImageByHeight } from '../../../utils/sizes';
import { getShortName } from '../../../utils/students';
import { Curve } from './Curve';
import { Heading } from './texts';

/**
 * The field can be missing in the details; NonNullable strips that, so the element type can be
 * taken from it below.
 */
type Testimonials = NonNullable<TrelDetails['parent_stories']>;
type Props = { testimonials?: Testimonials; isInViewport: boolean };

export function ParentTestimonials({ testimonials = [], isInViewport }: Props) {
  const { LAYOUT, COLORS } = useTheme();
  const { GUTTER, CONTAINER_WIDTH, DEVICE_WIDTH } = LAYOUT;
  // Less than the container, so that the next card can peek in: with 375 and a GUTTER of 16 a card
  // is 327 wide, and after the left padding of 16 and a separator of 12 there remain 20. The
  // testimonial's words are the key, so two equal ones would clash.
  const width = CONTAINER_WIDTH - 3 * GUTTER;
  return (
    <View>
      <View style={styles.column}>
        <RemoteImage {...TROPHY_IMG} {...getScaledImageByHeight(TROPHY_IMG, 5 * GUTTER)} alt="" />
        <Glitter plays={isInViewport} />
      </View>
      <Curve
        height={43}
        d="M0 43H375C260.281 -14.3333 114.719 -14.3333 0 43Z"
        fill={COLORS.SUN_XXLIGHT}
        style={styles.seamless}
      />
      <View style={{ backgroundColor: COLORS.SUN_XXLIGHT }}>
        <Text size="medium" weight="bold" color={COLORS.SUN_DARK} align="center" gutter={2.5 * GUTTER}>
          {'Tovalen has industry-leading\nrenewals of above 80%'}
        </Text>
        <Separator heightX={3.5} />
        <Heading>Don’t just take our word for it</Heading>
        <Separator heightX={1.5} />
        <Carousel
          data={testimonials}
          keyExtractor={({ testimonial }) => testimonial}
          itemWidth={width}
          separatorWidth={0.75 * GUTTER}
          leftInset={(DEVICE_WIDTH - CONTAINER_WIDTH) / 2}
          leftPadding={GUTTER}
          rightPadding={GUTTER}
          renderItem={({ item }) => <ParentTestimonial testimonial={item} width={width} />}
        />
        <Separator heightX={3} />
      </View>
    </View>
  );
}

/**
 * Length of one round in milliseconds, from the file's end frame and its frames per second: 60
 * frames at 30 per second would give 2000.
 */
const ROUND = (1000 * glitter.op) / glitter.fr;

function Glitter({ plays }: { plays: boolean }) {
  const { GUTTER } = useTheme().LAYOUT;
  const progress = useRounds(ROUND, plays);
  // Larger than the trophy's 5 gutters, and raised by half a gutter: with a GUTTER of 16 it spans
  // from -8 to 96 around a trophy 80 high. Being absolute, it doesn't push the trophy aside.
  const size = 6.5 * GUTTER;
  return (
    <Lottie
      source={glitter}
      progress={progress}
      style={[styles.glitter, { width: size, height: size, top: -GUTTER / 2 }]}
    />
  );
}

function ParentTestimonial({ testimonial, width }: { testimonial: Testimonials[number]; width: number }) {
  const { GUTTER } = useTheme().LAYOUT;
  const { name, relation, student_name: child, testimonial: words, photo, grade } = testimonial;
  // Stays empty without a relation, and the filter below then drops it, so no stray comma comes
  // before the grade. With the relation "mother" but no child's name it reads "Unknown's mother".
  const whose = relation && `${child ? getShortName(child) : 'Unknown'}'s ${relation}`;
  const size = 3 * GUTTER;
  return (
    <View style={[styles.card, { width, borderRadius: GUTTER, padding: 1.5 * GUTTER }]}>
      <Text align="center" lineHeight={1.25 * GUTTER}>
        {`"${words}"`}
      </Text>
      <Separator heightX={2} />
      <View style={[styles.row, { gap: GUTTER }]}>
        {photo && <RemoteImage url={photo} width={size} height={size} style={{ borderRadius: size / 2 }} alt="" />}
        <View style={styles.rest}>
          {name && <Text weight="bold">{name}</Text>}
          <Text renderAs="light">{[whose, gradeLabel(grade)].filter(Boolean).join(', ')}</Text>
        </View>
      </View>
    </View>
  );
}

/**
 * The curve overlaps the coloured View below by half a unit, which keeps a hairline from showing
 * between two areas of the same colour.
 */
const styles = StyleSheet.create({
  column: { alignItems: 'center' },
  seamless: { marginBottom: -0.5 },
  glitter: { position: 'absolute' },
  card: {
    justifyContent: 'space-between',
    backgroundColor: '#FFFFFF',
    borderWidth: 1,
    borderColor: 'rgba(0, 0, 0, 0.12)',
  },
  row: { flexDirection: 'row', alignItems: 'center' },
  rest: { flex: 1 },
});
