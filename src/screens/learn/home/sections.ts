/*
 * Decides which sections the learn tab shows, in which order and with what gaps. The order of the
 * returned array is the order on the page. Sections made with `playingSection` are marked with
 * `plays`, and their components take `isInViewport` beside the props given here. A scheduled demo
 * replaces the cover story, a campaign moves the cover image, and the questions come last if there
 * are some.
 */
import { DemoScheduled } from '../../../components/demo-scheduled/DemoScheduled';
import type { StudentProduct } from '../../../constants/records';
import { TREL_COVER_STORY_IMG } from '../../../img';
import type { TrelDetails } from '../../../store/resources/trelDetails';
import { getCampaignCoverAvailability } from '../../../utils/phone';
import { ClassesOverview } from '../comps/ClassesOverview';
import { CoverStory } from '../comps/CoverStory';
import { Credibility } from '../comps/Credibility';
import { CTAOfferings } from '../comps/CTAOfferings';
import { CurriculumOverview } from '../comps/CurriculumOverview';
import { Differences } from '../comps/Differences';
import { ParentTestimonials } from '../comps/ParentTestimonials';
import { StudentSuccessStories } from '../comps/StudentSuccessStories';
import { TeacherSuccessStories } from '../comps/TeacherSuccessStories';
import { TeachingMethods } from '../comps/TeachingMethods';
import { FAQList } from '../faq/FAQList';
import { playingSection, type SectionItem, section } from '../sections';

/**
 * Shown in this order. These six ids have both a credit row and an entry in `PROOF_POINTS_MAP`; an
 * id added here needs at least the row, or `creditsOf` drops it.
 */
const CREDITS = ['stem', 'investor', 'edtech', 'edu_forum', 'impacted_students', 'global_presence'];

type Given = {
  products?: readonly StudentProduct[];
  isMathDemoScheduled: boolean;
  details: TrelDetails;
  grade: number;
  phone?: string;
  countryCode: string;
};

/** The page from top to bottom. */
export function getFlatListData(given: Given): SectionItem[] {
  // Products that have not loaded are treated like an empty list, so the page need not wait for
  // them.
  const { products = [], isMathDemoScheduled, details, grade, phone, countryCode } = given;
  // A missing list of questions becomes an empty one, and either way the section is left out.
  // `FAQList` therefore starts with at least one question, which it opens.
  const { student_stories, parent_stories, teacher_stories, faq = [] } = details;
  // In a campaign the cover story hides its image and the credits show one instead. The gap below
  // the first offerings then shrinks from 3 gutters to 0, so that they meet the credits. With a
  // demo scheduled there is no cover story, but the other two changes still apply.
  const isCampaign = getCampaignCoverAvailability(countryCode, phone);
  // Shared by both offering sections, so the two show the same; their ids differ to keep them
  // apart in the list.
  const offerings = { grade, studentProducts: products };
  return [
    isMathDemoScheduled
      ? section('scheduled', DemoScheduled, {}, { marginBottomX: 2 })
      : section(
          'cover-story',
          CoverStory,
          {
            heading: 'Master Math with Tovalen’s live classes',
            statement:
              'Build not just competence but also <b>intuition</b> for these critical 21st century life-skills',
            image: TREL_COVER_STORY_IMG,
            hideCoverImage: isCampaign,
          },
          { marginTopX: 1.5, marginBottomX: 1 },
        ),
    section('cta-offerings-1', CTAOfferings, offerings, { marginBottomX: isCampaign ? 0 : 3 }),
    section('credibility', Credibility, { credits: CREDITS, showCoverImage: isCampaign }, { marginBottomX: 2 }),
    playingSection('teaching-methods', TeachingMethods, {}, { marginBottomX: 5 }),
    playingSection('curriculum-overview', CurriculumOverview, { grade }, { marginBottomX: 2 }),
    section('cta-offerings-2', CTAOfferings, offerings, { marginBottomX: 5 }),
    section('classes-overview', ClassesOverview, {}, { marginBottomX: 5 }),
    section(
      'student-success-stories',
      StudentSuccessStories,
      { heading: 'Meet some of our ace\nproblem-solvers', stories: student_stories },
      { marginBottomX: 4 },
    ),
    playingSection('parent-testimonials', ParentTestimonials, { testimonials: parent_stories }),
    section('differences', Differences, {}, { marginBottomX: 5 }),
    section('teacher-success-stories', TeacherSuccessStories, { stories: teacher_stories }, { marginBottomX: 5 }),
    ...(faq.length ? [section('faq-list', FAQList, { faq })] : []),
  ];
}
