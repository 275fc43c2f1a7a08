/*
 * Lays out a teacher's profile: photo, name and quote, the three points, a text about the teacher
 * that folds when long, a sideways row of testimonials, and a closing section on teaching.
 * Optional parts are left out when their data is empty. Text folding depends on a measurement that
 * arrives after the first layout, so that part is drawn more than once.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Container } from '../../components/Container';
import { Quote } from '../../components/marks';
import { Text } from '../../components/older/Text';
import { Touchable } from '../../components/older/Touchable';
import { RemoteImage } from '../../components/RemoteImage';
import { Separator } from '../../components/Separator';
import { SVGImage } from '../../components/SVGImage';
import { useIsSeen } from '../../hooks/useIsSeen';
import { useLineCount } from '../../hooks/useLineCount';
import { teacherAvatar } from '../../img/teachers';
import { useTheme } from '../../theme/useTheme';
import { TeacherStrategy } from '../learn/comps/TeacherStrategy';
import type { Teacher } from './TeacherProfile';
import { ThreePoints } from './ThreePoints';

export function TeacherProfileView({ teacherData }: { teacherData: Teacher }) {
  const { LAYOUT, CLRS } = useTheme();
  const { GUTTER } = LAYOUT;
  const { teacher, profile_pic_url: photo, quote, about_me, testimonials = [] } = teacherData;
  // Missing and blank parts are dropped before joining, so no stray space is left: a first name of
  // " Ann " with no last name gives "Ann".
  const name = [teacher.first_name, teacher.last_name]
    .map((part) => part?.trim())
    .filter(Boolean)
    .join(' ');
  // The grey disc forms a ring around the photo. The padding of 0.2 on both sides fills the
  // difference exactly: 5.1 + 2 × 0.2 = 5.5 gutters.
  const [disc, size] = [5.5 * GUTTER, 5.1 * GUTTER];
  const round = { width: disc, height: disc, borderRadius: disc / 2, padding: 0.2 * GUTTER };
  // The testimonials stand outside Container so that their row can run the full width of the
  // screen. They are cut to three, the number of tints. useIsSeen is a hook called inside the
  // markup, which works because this return is reached on every render; it must not move into a
  // conditional part.
  return (
    <View>
      <Container gutterX={1}>
        <View style={styles.column}>
          <View style={[round, { backgroundColor: CLRS.GREY_2 }]}>
            <RemoteImage
              {...teacherAvatar({ gender: teacher.gender, photo })}
              width={size}
              height={size}
              style={{ borderRadius: size / 2 }}
              alt=""
            />
          </View>
          <Separator heightX={0.75} />
          <Text size="large" weight="bold" align="center" role="heading">
            {name}
          </Text>
          {quote && (
            <>
              <Separator heightX={1} />
              <Text size="xlarge" weight="medium" align="center">{`“${quote}”`}</Text>
            </>
          )}
        </View>
        <Separator heightX={2} />
        <ThreePoints numberOfClasses={teacherData.no_of_classes} expertise={teacherData.expertise} />
        {about_me && <AboutMe text={about_me} />}
      </Container>
      {testimonials.length > 0 && <Testimonials testimonialsData={testimonials.slice(0, 3)} />}
      <Separator heightX={3} />
      <Text size="xlarge" weight="bold" align="center" role="heading">
        {'Make kids\nGREAT at Math & Coding!'}
      </Text>
      <Separator heightX={0.5} />
      <Text align="center">This is how we achieve our mission:</Text>
      <Separator heightX={1.5} />
      <TeacherStrategy isInViewport={useIsSeen()} />
      <Separator heightX={1.5} />
    </View>
  );
}

/** Two lines, and the rest on demand. */
function AboutMe({ text }: { text: string }) {
  const { LAYOUT, COLORS } = useTheme();
  const { GUTTER } = LAYOUT;
  const [isExpanded, setExpanded] = useState(false);
  // One value for the shown text, the measured copy and useLineCount, so that the count fits what
  // is drawn.
  const lineHeight = GUTTER;
  const { lines = 0, measure } = useLineCount(lineHeight);
  // Until the measurement is in, lines is 0 and the text stands unfolded without a button. Two
  // lines still show whole; from three on the text is cut to two and the button appears.
  const folds = lines > 2;
  // The text is laid out twice. The shown one may be cut to two lines, and measuring that would
  // report two, undo the fold and start over. The invisible copy is never cut, so its count holds
  // whether the text is folded or not. It is hidden from screen readers, which would otherwise
  // read the text twice.
  return (
    <View style={{ marginTop: 2 * GUTTER }}>
      <Text size="small" renderAs="light" weight="bold" role="heading" style={styles.spaced}>
        ABOUT ME
      </Text>
      <Separator heightX={0.5} />
      <View>
        <Text size="small" lineHeight={lineHeight} numberOfLines={folds && !isExpanded ? 2 : undefined}>
          {text}
        </Text>
        <View style={styles.unseen} aria-hidden>
          <Text size="small" lineHeight={lineHeight} onLayout={measure}>
            {text}
          </Text>
        </View>
      </View>
      {folds && (
        <Touchable
          label={isExpanded ? 'See Less' : 'See More'}
          hitSlop={GUTTER}
          onPress={() => setExpanded(!isExpanded)}
        >
          <Text size="small" weight="medium" color={COLORS.SKY_DARK}>
            {isExpanded ? 'See Less' : 'See More'}
          </Text>
        </Touchable>
      )}
    </View>
  );
}

/**
 * Taken by a card's place in the row; a place past the end falls back to the first tint.
 */
const TINTS = ['SUN_XXLIGHT', 'FROSTED_MINT', 'LAVENDER_MAUVE_LIGHT'] as const;

function Testimonials({ testimonialsData }: { testimonialsData: NonNullable<Teacher['testimonials']> }) {
  const { LAYOUT, COLORS } = useTheme();
  const { GUTTER, CONTAINER_WIDTH, DEVICE_WIDTH } = LAYOUT;
  // Lines the first card up with the column above, though the row spans the device. With a device
  // of 800, a container of 600 and a GUTTER of 20, it is 100 + 20 = 120. Where both widths are
  // equal, just the gutter remains.
  const inset = (DEVICE_WIDTH - CONTAINER_WIDTH) / 2 + GUTTER;
  // A card takes 0.8 of the column's inner width, so part of the next one shows and hints at
  // scrolling: with a container of 600 and a GUTTER of 20, 0.8 × 560 = 448. The content is the
  // React key, so two testimonials with the same words would clash.
  return (
    <ScrollView
      horizontal
      bounces={false}
      decelerationRate="fast"
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={{ paddingHorizontal: inset, paddingTop: 2 * GUTTER, gap: GUTTER }}
    >
      {testimonialsData.map(({ content, by, loc }, index) => (
        <View
          key={content}
          style={{
            width: 0.8 * (CONTAINER_WIDTH - 2 * GUTTER),
            padding: 1.5 * GUTTER,
            borderRadius: GUTTER,
            backgroundColor: COLORS[TINTS[index] ?? 'SUN_XXLIGHT'],
          }}
        >
          <View style={{ position: 'absolute', left: GUTTER, top: GUTTER }}>
            <SVGImage SVGComponent={Quote} width={2.25 * GUTTER} fill={COLORS.WHITE} />
          </View>
          <Text lineHeight={1.25 * GUTTER}>{`“${content}”`}</Text>
          <Separator heightX={1} />
          <Text weight="medium">{by}</Text>
          <Text size="small" renderAs="light">
            {loc}
          </Text>
        </View>
      ))}
    </ScrollView>
  );
}

/**
 * The unseen copy is absolute, so it adds no height, and pinned left and right, so it wraps at the
 * same width as the shown text. Zero opacity still lets it be laid out and measured, and touches
 * pass through it.
 */
const styles = StyleSheet.create({
  column: { alignItems: 'center' },
  spaced: { letterSpacing: 1 },
  unseen: { position: 'absolute', left: 0, right: 0, opacity: 0, pointerEvents: 'none' },
});
