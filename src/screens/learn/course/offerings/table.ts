/*
 * Holds the texts and colours of the four maths offerings, and the two colour lists that the
 * scrolling blends between. The order counts: it numbers the cards, and MathOfferings refers to
 * its visuals by these positions.
 */
import { COLORS } from '../../../../theme/colors';

export type Offering = {
  id: string;
  heading: string;
  description: string;
  indexColor: string;
  lineColor: string;
  backgroundColor: string;
  circleColor: string;
};

type Family = 'HEART' | 'FLOWER' | 'GRASS' | 'SKY';

/**
 * Builds the four colours from one family name: 'SKY' reads SKY_DARK, SKY_XLIGHT, SKY_XXLIGHT and
 * SKY itself, so a new family needs all four in COLORS.
 */
const offering = (id: string, heading: string, family: Family, description: string): Offering => ({
  id,
  heading,
  description,
  indexColor: COLORS[`${family}_DARK`],
  lineColor: COLORS[`${family}_XLIGHT`],
  backgroundColor: COLORS[`${family}_XXLIGHT`],
  circleColor: COLORS[family],
});

/**
 * OfferingCard compares against the id 'practical-math' to show its button; rename it in both
 * places.
 */
export const MATH_OFFERINGS: Offering[] = [
  offering(
    'school-math',
    'School Math',
    'HEART',
    'Everything that school asks for, in the order that suits your child. No more evenings over homework.',
  ),
  offering(
    'mental-math',
    'Mental Math',
    'FLOWER',
    'A few minutes a day in the app, and numbers begin to obey. Without fingers, and without a calculator.',
  ),
  offering(
    'practical-math',
    'Practical Math',
    'GRASS',
    'Secret codes, decisions, the planets: short courses for the question “What do I need this for?”',
  ),
  offering(
    'competitive-math',
    'Competitive Math',
    'SKY',
    'Puzzles that need an idea, not a formula. For children who like a contest, and for those who will.',
  ),
];

export const BG_COLORS = MATH_OFFERINGS.map(({ backgroundColor }) => backgroundColor);
export const CIRCLE_COLORS = MATH_OFFERINGS.map(({ circleColor }) => circleColor);
