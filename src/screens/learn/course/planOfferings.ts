/*
 * Turns a pricing plan into the rows shown for it: two rows about the classes, then one for each
 * extra whose flag is exactly true. A false or absent flag gives no row. Beside it, withPlan drops
 * the pricing options without plans and returns an empty list when pricing is undefined.
 */
import type { TrelDetails } from '../../../store/resources/trelDetails';

export type PricingOption = NonNullable<TrelDetails['pricing']>[number];
export type PricingPlan = PricingOption['plans'][number];

/**
 * Not the Offering of the maths carousel, in spite of the same name. Extras leave value unset.
 */
export type Offering = { heading: string; description?: string; value?: string | number };

/**
 * The names of the plan's boolean fields. Other keys map to never and vanish from the union; "-?"
 * keeps undefined out of it.
 */
type Flag = {
  [Key in keyof PricingPlan]-?: PricingPlan[Key] extends boolean | undefined ? Key : never;
}[keyof PricingPlan];

/**
 * Flag, heading and optional description; the rows appear in this order. Flag rejects a misspelt
 * or non-boolean field at compile time.
 */
const EXTRAS: [Flag, string, string?][] = [
  ['complete_homework_help', 'Complete Homework Help'],
  [
    'teacher_selection',
    'Teacher Selection',
    "Most suited expert teacher that matches your expectations and the child's needs",
  ],
  [
    'learning_identification',
    'Learning Gap Identification',
    'Adapts basis analysis from: Exam Revisions and Mock Assessments Resulting in comprehensive learning outcomes',
  ],
  ['learning_development', 'Learning Plan Development', 'Tailored to your child’s pace and proficiency'],
  [
    'learning_evolution',
    'Learning Journey Evolution',
    'Scientifically determined by: Tovalen Aptitude Score for benchmarking and school Performance Understanding',
  ],
  ['competitive_preparation', 'Competitive Test Preparation'],
  ['games_logical_reasoning', 'Games & Puzzles to build Logical Reasoning'],
  ['modules_application', 'Modules on real world maths application'],
  ['parent_tutor_meetings', 'Parent Tutor Meetings'],
  ['dedicated_relationship_manager', 'Dedicated Relationship Manager'],
];

/** What a plan holds, row by row. */
export const getOfferingList = (plan: PricingPlan, classFrequencyPerWeek: number): Offering[] => [
  {
    heading: 'Live Classes',
    description: `With ${plan.student_teacher_ratio ?? ''} teacher attention`,
    value: plan.no_of_classes,
  },
  {
    heading: 'Class Frequency',
    description: 'Number of live classes per week',
    value: `${classFrequencyPerWeek}/week`,
  },
  ...EXTRAS.filter(([flag]) => plan[flag] === true).map(([, heading, description]) => ({ heading, description })),
];

/** An option without a plan has nothing to show. */
export const withPlan = (pricing: readonly PricingOption[] = []): PricingOption[] =>
  pricing.filter(({ plans }) => plans.length > 0);
