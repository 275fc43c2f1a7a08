/*
 * Puts the math course's page together as an ordered list of sections. MathCourseScreenContainer
 * passes getFlatListData to CoursePage, which calls it with the details, the numeric grade and the
 * first name. The grade picks the cover story and goes on to the sections that depend on it, and
 * sections without prices or questions are left out.
 */
import {
  MATH_COVER_STORY_3_5_IMG,
  MATH_COVER_STORY_6_8_IMG,
  MATH_COVER_STORY_9_12_IMG,
  MATH_COVER_STORY_K_2_IMG,
} from '../../../img';
import type { MATH_COURSE_OVERVIEW_SCREEN } from '../../../routes';
import type { ScreenProps } from '../../../routes/props';
import { CoverStory } from '../comps/CoverStory';
import { MathCredibility } from '../comps/Credibility';
import { MathCurriculumOverview } from '../comps/MathCurriculumOverview';
import { ParentTestimonials } from '../comps/ParentTestimonials';
import { StudentSuccessStories } from '../comps/StudentSuccessStories';
import { TeacherQuality } from '../comps/TeacherQuality';
import { TeacherSuccessStories } from '../comps/TeacherSuccessStories';
import { FAQList } from '../faq/FAQList';
import { playingSection, type SectionItem, section } from '../sections';
import { ClassHighlights } from './ClassHighlights';
import { type CourseInput, CoursePage } from './CoursePage';
import { MathOfferings } from './offerings/MathOfferings';
import { PricingOverview } from './PricingOverview';
import { Progress } from './Progress';
import { withPlan } from './planOfferings';
import { StudentJourney } from './StudentJourney';
import { WeakFoundations } from './WeakFoundations';

/**
 * Used for each band up to grade 8; from grade 9 on the statement speaks of tests and exams
 * instead.
 */
const STATEMENT =
  'With Tovalen’s live online classes, build not just their competence, but also the <b>intuition</b> for math.';

/**
 * Bands are grade 9 and up, 6 to 8, 3 to 5, and the rest. Grade 5 fails the tests for 8 and 5,
 * passes the one for 2 and gets the strong foundation. NaN fails all of them and ends up with the
 * early headstart, which suits a grade like 'K'.
 */
export function getCoverStoryProps(grade: number, firstName: string) {
  if (grade > 8)
    return {
      heading: 'Excel in math, build your dream career',
      statement:
        'With Tovalen’s live online math classes, build <b>intuition</b> for math, and crack school tests and competitive exams like SAT and AP.',
      image: MATH_COVER_STORY_9_12_IMG,
    };
  // Picks phrase and image as a pair, so they cannot get out of step. Without as const each pair
  // would widen to an array of either type, and the destructured values would lose their own
  // types.
  const [what, image] =
    grade > 5
      ? (['a chance to love math', MATH_COVER_STORY_6_8_IMG] as const)
      : grade > 2
        ? (['a strong math foundation', MATH_COVER_STORY_3_5_IMG] as const)
        : (['an early math headstart', MATH_COVER_STORY_K_2_IMG] as const);
  return { heading: `Give ${firstName} ${what}`, statement: STATEMENT, image };
}

/**
 * The array's order is the order on the page. Story lists are passed on even when undefined, since
 * the sections for students and teachers fall back to an empty list themselves.
 */
function getFlatListData({ details, grade, firstName }: CourseInput): SectionItem[] {
  const { curriculum = [], faq = [], detailed_curriculum: detailedCurriculumUrl } = details;
  // Keeps only the curriculum entries that are plain strings; the coding page takes the others.
  // For example, a list of two strings and one object gives two chapters here.
  const chapters = curriculum.filter((chapter) => typeof chapter === 'string');
  // Checked by length below: an empty result leaves the pricing section out entirely, so no gap of
  // its margin remains between progress and the student journey.
  const pricing = withPlan(details.pricing);
  return [
    section('cover-story', CoverStory, getCoverStoryProps(grade, firstName), { marginTopX: 2, marginBottomX: 2 }),
    section('credibility', MathCredibility, {}, { marginBottomX: 3 }),
    section('weak-foundations', WeakFoundations, { grade }, { marginBottomX: 3 }),
    playingSection('math-offerings', MathOfferings, {}, { marginBottomX: 3 }),
    section(
      'teacher-success-stories',
      TeacherSuccessStories,
      { stories: details.teacher_stories },
      { marginBottomX: 3 },
    ),
    section('teacher-quality', TeacherQuality, {}, { marginBottomX: 3 }),
    playingSection(
      'curriculum-overview',
      MathCurriculumOverview,
      { grade, detailedCurriculumUrl, chapters },
      { marginBottomX: 3 },
    ),
    playingSection('class-highlights', ClassHighlights, { course: 'math' as const }, { marginBottomX: 3 }),
    playingSection('progress', Progress, {}, { marginBottomX: 3 }),
    ...(pricing.length ? [section('pricing-overview', PricingOverview, { grade, pricing }, { marginBottomX: 4 })] : []),
    section('student-journey', StudentJourney, {}, { marginBottomX: 3 }),
    section(
      'student-success-stories',
      StudentSuccessStories,
      { heading: 'Meet some of our math aces', stories: details.student_stories },
      { marginBottomX: 4 },
    ),
    playingSection(
      'parent-testimonials',
      ParentTestimonials,
      { testimonials: details.parent_stories },
      { marginBottomX: 5 },
    ),
    ...(faq.length ? [section('faq-list', FAQList, { faq })] : []),
  ];
}

/**
 * The page name goes into the query for the details, so it has to match the sections built here:
 * it decides which course's data getFlatListData receives.
 */
export function MathCourseScreenContainer({ student }: ScreenProps<typeof MATH_COURSE_OVERVIEW_SCREEN>) {
  return <CoursePage student={student} page="math" getFlatListData={getFlatListData} />;
}
