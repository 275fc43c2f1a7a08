/*
 * Puts the coding course's page together as an ordered list of sections.
 * CodingCourseScreenContainer passes getFlatListData to CoursePage, which calls it once the course
 * details are there and hands the result to the page. The grade picks the cover story, and the
 * details fill the sections for teachers, curriculum, prices, stories and questions.
 */
import { CODING_COVER_STORY_1_3_IMG, CODING_COVER_STORY_4_6_IMG, CODING_COVER_STORY_7_12_IMG } from '../../../img';
import type { CODING_COURSE_OVERVIEW_SCREEN } from '../../../routes';
import type { ScreenProps } from '../../../routes/props';
import { CoverStory } from '../comps/CoverStory';
import { Credibility } from '../comps/Credibility';
import { ParentTestimonials } from '../comps/ParentTestimonials';
import { StudentSuccessStories } from '../comps/StudentSuccessStories';
import { TeacherQuality } from '../comps/TeacherQuality';
import { TeacherSuccessStories } from '../comps/TeacherSuccessStories';
import { FAQList } from '../faq/FAQList';
import { playingSection, type SectionItem, section } from '../sections';
import { ClassHighlights } from './ClassHighlights';
import { type CourseInput, CoursePage } from './CoursePage';
import { CodingApproach } from './coding/CodingApproach';
import { CodingCurriculumOverview } from './coding/CodingCurriculumOverview';
import { CodingUseCases } from './coding/CodingUseCases';
import { TeachingMethodology } from './coding/TeachingMethodology';
import { PricingOverview } from './PricingOverview';
import { Progress } from './Progress';
import { withPlan } from './planOfferings';

const CREDITS = ['awesome_projects', 'google_certificate', 'impacted_students', 'global_presence'];
/**
 * Shared by the two lower grade bands; the highest has a statement of its own.
 */
const STATEMENT =
  'With Tovalen’s live online coding classes, start early and build their <b>intuition</b> for coding and computational thinking';

/**
 * Bands are grade 7 and up, 4 to 6, and the rest. A grade that is not a number arrives as NaN,
 * fails both comparisons and so gets the youngest cover. Only the two lower bands use the first
 * name.
 */
export function getCoverStoryProps(grade: number, firstName: string) {
  if (grade > 6)
    return {
      heading: 'Learn real\ntext-based coding',
      statement:
        'With Tovalen’s live online coding classes, learn text-based coding in Python, and become an ace programmer while still in school',
      image: CODING_COVER_STORY_7_12_IMG,
    };
  return grade > 3
    ? {
        heading: `Help ${firstName} master\ncoding as a life-skill`,
        statement: STATEMENT,
        image: CODING_COVER_STORY_4_6_IMG,
      }
    : {
        heading: `Give ${firstName} an early\ncoding headstart`,
        statement: STATEMENT,
        image: CODING_COVER_STORY_1_3_IMG,
      };
}

/**
 * The array's order is the order on the page. Sections made with playingSection are those that
 * need isInViewport, which is therefore not among the props given here.
 */
function getFlatListData({ details, grade, firstName }: CourseInput): SectionItem[] {
  const { faq = [], pointers, projects, detailed_curriculum: detailedCurriculumUrl } = details;
  // The curriculum may hold strings as well as objects. This page takes the objects, the math page
  // the strings; a missing or null curriculum gives an empty list.
  const curriculum = (details.curriculum ?? []).filter((course) => typeof course !== 'string');
  // If no pricing is left after withPlan, the whole section is dropped below, along with its
  // margin. The questions are treated the same way when there are none.
  const pricing = withPlan(details.pricing);
  // The course literals need as const, since ClassHighlights accepts only the keys of its films
  // and a widened string would not fit. Progress gets no margin here, unlike on the math page, and
  // has its bottom arc turned off.
  return [
    section('cover-story', CoverStory, getCoverStoryProps(grade, firstName), { marginTopX: 2, marginBottomX: 2 }),
    section('credibility', Credibility, { course: 'coding' as const, credits: CREDITS }, { marginBottomX: 2 }),
    section('coding-usecases', CodingUseCases, {}, { marginBottomX: 4 }),
    section('coding-approach', CodingApproach, {}, { marginBottomX: 4 }),
    section('teaching-methodology', TeachingMethodology, {}, { marginBottomX: 2 }),
    section(
      'teacher-success-stories',
      TeacherSuccessStories,
      { stories: details.teacher_stories },
      { marginBottomX: 3 },
    ),
    section('teacher-quality', TeacherQuality, {}, { marginBottomX: 3 }),
    playingSection('class-highlights', ClassHighlights, { course: 'coding' as const }, { marginBottomX: 3 }),
    playingSection('progress', Progress, { bottomArc: false }),
    section(
      'curriculum-overview',
      CodingCurriculumOverview,
      { curriculum, detailedCurriculumUrl, pointers, projects, grade },
      { marginBottomX: 8 },
    ),
    ...(pricing.length ? [section('pricing-overview', PricingOverview, { grade, pricing }, { marginBottomX: 5 })] : []),
    section(
      'student-success-stories',
      StudentSuccessStories,
      { heading: 'Meet some of our coding aces', stories: details.student_stories },
      { marginBottomX: 5 },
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
 * Here getFlatListData is a module-level function, so CoursePage receives the same reference at
 * each render.
 */
export function CodingCourseScreenContainer({ student }: ScreenProps<typeof CODING_COURSE_OVERVIEW_SCREEN>) {
  return <CoursePage student={student} page="coding" getFlatListData={getFlatListData} />;
}
