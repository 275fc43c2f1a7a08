/*
 * Lays out the feed from data that its container has loaded: the programs, the slot card, the
 * electives and then the chapters. The first three sit in a CardBoundary each, while the chapters
 * get theirs row by row inside Chapters.
 */
import { CardBoundary } from '../../components/boundary/CardBoundary';
import { Container } from '../../components/Container';
import { GapSeparator } from '../../components/older/Separator';
import type { StudentRecord } from '../../constants/records';
import type { ElectivesCurriculum } from '../../store/resources/electives';
import type { CurriculumMap } from '../../store/resources/trelCurriculum';
import type { TrelProgram } from '../../store/resources/trelStudentPrograms';
import { ElectivesCarousel } from '../electives/comps/ElectivesCarousel';
import { getElectivesData } from '../electives/electivesData';
import { Chapters } from './chapters/Chapters';
import { SelectedProgramType } from './program/SelectedProgramType';
import { SlotSelectNavCard } from './slot-cards/SlotSelectNavCard';

type Props = {
  student: StudentRecord;
  /**
   * May be undefined, and the chapters are then an empty list.
   */
  curriculum?: CurriculumMap;
  electivesCurriculum?: ElectivesCurriculum;
  /**
   * The container passes active programs only.
   */
  programs: TrelProgram[];
};

/**
 * The carousel needs the permission flag to be set: without electives, permissions or the flag it
 * is left out, and getElectivesData is not called.
 */
export const TrelFeed = ({ student, curriculum, electivesCurriculum, programs }: Props) => (
  <>
    <CardBoundary>
      <SelectedProgramType programs={programs} student={student} />
    </CardBoundary>
    <CardBoundary>
      <SlotSelectNavCard />
    </CardBoundary>
    {electivesCurriculum?.permissions?.is_course_curriculum_enabled && (
      <CardBoundary>
        <ElectivesCarousel data={getElectivesData(electivesCurriculum)} />
      </CardBoundary>
    )}
    <Container inherit={false} gutterX={1}>
      <GapSeparator />
      <Chapters
        chapters={curriculum?.chapters ?? []}
        studentEnrollmentId={student.intel_enrollment_id ?? ''}
        chapterLockingEnabled={curriculum?.chapter_locking_enabled}
      />
    </Container>
  </>
);
