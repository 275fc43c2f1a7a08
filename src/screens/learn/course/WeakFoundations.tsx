/*
 * Shows a paragraph chosen by grade, a picture on a tilted card, and a claim with its source.
 * getDescription takes the first entry whose bound is not below the grade, so the bounds must stay
 * in ascending order: grade 4 passes over 2 and stops at 5, and grade 9 reaches the infinite
 * bound. Because the test is a negated comparison, a grade that is NaN gets the first paragraph
 * instead of none.
 */
import { StyleSheet, View } from 'react-native';
import { Image } from '../../../components/Image';
import { MarkupText } from '../../../components/older/widgets/MarkupText';
import { Separator } from '../../../components/Separator';
import { withContentContainer } from '../../../components/withContentContainer';
import { EARLY_MATH_STUDY_URL, STATIC_URL } from '../../../constants/config';
import { useTheme } from '../../../theme/useTheme';
import { getScaledImageByWidth } from '../../../utils/sizes';
import { TiltedCard } from '../comps/TiltedCard';
import { Heading, Lead } from '../comps/texts';

const PICTURE = `${STATIC_URL}/static/next/_next/static/images/foundation-e54ca278f7763a82011c9a2fe1f692bc.gif`;

/** Up to which grade. */
const PARAGRAPHS: [number, string][] = [
  [
    2,
    'In grades K to 2 everything begins with <b>number sense</b>. A child who is at home in <b>counting</b> and <b>basic arithmetic</b> can build on them for years.',
  ],
  [
    5,
    'In grades 3 to 5 numbers break into pieces. <b>Fractions</b> and <b>decimals</b> come back in every later year: now is the time to make friends with them.',
  ],
  [
    8,
    'In grades 6 to 8 numbers go below zero and letters take their place. With <b>integers</b> and <b>algebra</b> understood, the rest is much less of a riddle.',
  ],
  [
    Number.POSITIVE_INFINITY,
    'In grades 9 to 12 an exam like the <b>SAT</b> is not far away. <b>Calculus and statistics</b> stand on everything before them, so gaps are best closed today.',
  ],
];

/** For the child's grade. */
export const getDescription = (grade: number) => PARAGRAPHS.find(([upTo]) => !(grade > upTo))?.[1] ?? '';

/**
 * Card and picture get the same size, so the picture covers the card's face. The texts with tags
 * go through MarkupText, as a plain text component would print the tags.
 */
export const WeakFoundations = withContentContainer(({ grade }: { grade: number }) => {
  const { LAYOUT, COLORS } = useTheme();
  const { GUTTER, CONTAINER_WIDTH } = LAYOUT;
  // The width is a share of the container and the height follows from the ratio 496 to 720: a
  // container 500 wide gives 236 by about 343. These numbers must change along with the picture's
  // proportions.
  const size = getScaledImageByWidth({ width: 496, height: 720 }, 0.472 * CONTAINER_WIDTH);
  return (
    <View style={[styles.column, { paddingHorizontal: GUTTER }]}>
      <Heading>Weak foundations don’t last!</Heading>
      <Separator heightX={0.5} />
      <MarkupText html={getDescription(grade)} renderAs="light" align="center" lineHeight={1.25 * GUTTER} />
      <Separator heightX={1.5} />
      <TiltedCard
        {...size}
        angle={345.01}
        borderRadius={1.5 * GUTTER}
        backgroundColor={COLORS.SKY_XLIGHT}
        tiltedCardbackgroundColor={COLORS.SKY_XXLIGHT}
      >
        <Image source={{ uri: PICTURE }} {...size} style={{ borderRadius: GUTTER }} alt="" />
      </TiltedCard>
      <Separator heightX={2} />
      <Lead renderAs="normal" weight="medium">
        Early maths skills tell more about how school will go later than any other early skill.
      </Lead>
      <Separator heightX={0.5} />
      <MarkupText
        html={`- <a href="${EARLY_MATH_STUDY_URL}">2011, Dorrance and others</a>`}
        size="small"
        renderAs="light"
      />
    </View>
  );
});

const styles = StyleSheet.create({ column: { alignItems: 'center' } });
