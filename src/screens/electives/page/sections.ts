/*
 * Turns the record of one elective into the ordered list of sections that make up its page. Each
 * entry names a component, the props it needs and the gap below it, so whoever draws the list
 * needs no knowledge of the single sections. Missing fields are mostly replaced here by empty
 * texts, empty lists or zeros, and the components then decide what to leave out.
 */
import type { ComponentType } from 'react';
import type { ElectiveRecord, ElectivesCurriculum } from '../../../store/resources/electives';
import { ElectivesCarousel } from '../comps/ElectivesCarousel';
import { getProgress } from '../electivesData';
import { Faq } from './comps/Faq';
import { Header } from './comps/Header';
import { Info } from './comps/Info';
import { Learnings } from './comps/Learnings';
import { BrainLottie, CertificateLottie } from './comps/promises';
import { SampleQuestions } from './comps/SampleQuestions';
import { StudentTestimonials } from './comps/StudentTestimonials';

/**
 * `Component` and `props` belong together, but this type no longer ties them. Build entries with
 * `section`, which does.
 */
export type ElectiveSection = {
  id: string;
  // biome-ignore lint/suspicious/noExplicitAny: each section has properties of its own, which stand beside it here.
  Component: ComponentType<any>;
  /** The white gap below, in gutters. */
  marginBottomX: number;
  props: object;
};

/**
 * Checks `props` against the component before the types are widened. `isInViewPort` is not among
 * them: whoever draws the section has to supply it.
 */
const section = <Props extends object>(
  id: string,
  marginBottomX: number,
  Component: ComponentType<Props & { isInViewPort: boolean }>,
  props: Props,
): ElectiveSection => ({ id, marginBottomX, Component, props });

/**
 * `data` is the elective shown, `remElectives` fills the closing carousel, and `allElectives` is
 * read only for its questions and answers.
 */
type Given = { data: ElectiveRecord; remElectives: ElectiveRecord[]; allElectives: ElectivesCurriculum };

/** The page of one elective, from top to bottom. */
export function getFlatListDataForElective({ data, remElectives, allElectives }: Given): ElectiveSection[] {
  const { tov_program, course, user_program, chapter } = data;
  // Grades [3, 4, 5] become "G3-G5" and [4] becomes "G4-G4". Only the first and last are read, so
  // the list must be in order. Duration and enrolment are tested for undefined before their units
  // are added, because "undefined hrs" would pass as a real value in `Info`.
  const { grades = [], sample_questions = [], user_testimonials = [] } = tov_program;
  // An elective without a chapter or progress counts as 0 of 0 sheets.
  const { total = 0, completed = 0 } = chapter?.sheets_progress ?? {};
  return [
    section('header', 1, Header, {
      courseHashtag: course?.course_hashtag ?? '',
      title: tov_program.name ?? '',
      userProgram: user_program,
      imageUrl: tov_program.image_url,
      detailedDesc: tov_program.detailed_description ?? '',
      total,
      completed,
      completionPercentage: getProgress(chapter?.sheets_progress),
    }),
    section('info', 1, Info, {
      duration: tov_program.duration === undefined ? undefined : `${tov_program.duration} hrs`,
      gradesSupported: grades.length ? `G${grades[0]}-G${grades.at(-1)}` : undefined,
      usersEnrolled: tov_program.users_enrolled === undefined ? undefined : `${tov_program.users_enrolled}+`,
      rating: tov_program.rating,
    }),
    section('learnings', 2, Learnings, {
      videoUrl: tov_program.video_url,
      topicsCovered: tov_program.topics_covered ?? [],
      outcomes: tov_program.outcomes ?? [],
    }),
    section('sampleQuestions', 0.5, SampleQuestions, { questions: sample_questions }),
    section('userTestimonials', 0.5, StudentTestimonials, { testimonials: user_testimonials }),
    section('certifictae', 1, CertificateLottie, {}),
    section('brain', 1, BrainLottie, {}),
    section('faq', 1, Faq, { questions: allElectives.meta_data?.faqs }),
    section('electives', 0, ElectivesCarousel, { data: remElectives, navType: 'push' as const }),
  ];
}
