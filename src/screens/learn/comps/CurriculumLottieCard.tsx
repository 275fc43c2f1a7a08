/*
 * Shows the animation for a child's grade on a tilted card in matching tints. The grade picks a
 * colour family and a lottie from VISUALS, and isInViewport tells PlayedLottie when to run. The
 * card is a square sized from the container's width.
 */
import {
  MATH_VISUAL_AREA_OF_CIRCLE_LOTTIE,
  MATH_VISUAL_AREA_OF_CYLINDER_LOTTIE,
  MATH_VISUAL_COUNTING_NUMBERS_LOTTIE,
  MATH_VISUAL_DIVISION_AS_EQUAL_SHARING_LOTTIE,
  MATH_VISUAL_EQUIVALENT_FRACTIONS_LOTTIE,
  MATH_VISUAL_FACTORS_LOTTIE,
  MATH_VISUAL_FRACTION_OF_FRACTIONS_LOTTIE,
  MATH_VISUAL_IDENTITY_LOTTIE,
  MATH_VISUAL_MULTIPLY_IS_COMMUTATIVE_LOTTIE,
  MATH_VISUAL_POLYGON_ANGLE_LOTTIE,
  MATH_VISUAL_SEMICIRCLE_ANGLE_LOTTIE,
  MATH_VISUAL_SERIES_LOTTIE,
} from '../../../lottie';
import { useTheme } from '../../../theme/useTheme';
import { PlayedLottie } from './PlayedLottie';
import { TiltedCard } from './TiltedCard';

/** One for each grade from K to 11. */
const VISUALS = [
  ['SKY', MATH_VISUAL_COUNTING_NUMBERS_LOTTIE],
  ['SKY', MATH_VISUAL_MULTIPLY_IS_COMMUTATIVE_LOTTIE],
  ['HEART', MATH_VISUAL_DIVISION_AS_EQUAL_SHARING_LOTTIE],
  ['SUN', MATH_VISUAL_FACTORS_LOTTIE],
  ['SUN', MATH_VISUAL_EQUIVALENT_FRACTIONS_LOTTIE],
  ['FLOWER', MATH_VISUAL_FRACTION_OF_FRACTIONS_LOTTIE],
  ['HEART', MATH_VISUAL_AREA_OF_CYLINDER_LOTTIE],
  ['GRASS', MATH_VISUAL_AREA_OF_CIRCLE_LOTTIE],
  ['SKY', MATH_VISUAL_IDENTITY_LOTTIE],
  ['FLOWER', MATH_VISUAL_SEMICIRCLE_ANGLE_LOTTIE],
  ['GRASS', MATH_VISUAL_POLYGON_ANGLE_LOTTIE],
  ['GRASS', MATH_VISUAL_SERIES_LOTTIE],
] as const;

/** What maths looks like in the child's grade. */
export function CurriculumLottieCard({ grade, isInViewport }: { grade: number; isInViewport: boolean }) {
  const { LAYOUT, COLORS } = useTheme();
  const { GUTTER, CONTAINER_WIDTH } = LAYOUT;
  // The index is the grade itself, with 0 for K. Higher grades share the last entry: 12 becomes 11
  // and shows the series. A negative or fractional grade finds no entry and falls back to the
  // first.
  const [family, lottie] = VISUALS[Math.min(grade, VISUALS.length - 1)] ?? VISUALS[0];
  // Three quarters of the container less 3.5 gutters: with 375 and a GUTTER of 16, (375 - 56) *
  // 0.75 = 239.25. Card and animation share it.
  const size = (CONTAINER_WIDTH - 3.5 * GUTTER) * 0.75;
  return (
    <TiltedCard
      width={size}
      height={size}
      angle={345}
      borderRadius={2.5 * GUTTER}
      backgroundColor={COLORS[`${family}_XXLIGHT`]}
      tiltedCardbackgroundColor={COLORS[`${family}_XLIGHT`]}
    >
      <PlayedLottie {...lottie} width={size} plays={isInViewport} />
    </TiltedCard>
  );
}
