import type { Id } from '../../constants/records';
import type { ElectiveRecord, ElectivesCurriculum } from '../../store/resources/electives';
import { sameId } from '../../utils/sameId';

type Lists = Partial<ElectivesCurriculum>;

/** What may be taken, recommended ones first; then what the child is at. `exceptId` is the one already on the page. */
export function getElectivesData(curriculum: Lists | undefined, exceptId?: Id): ElectiveRecord[] {
  const unassigned = curriculum?.unassigned_programs ?? [];
  const isRecommended = ({ user_program }: ElectiveRecord) => user_program?.is_recommended === true;
  return [
    ...unassigned.filter(isRecommended),
    ...unassigned.filter((elective) => !isRecommended(elective)),
    ...(curriculum?.active_programs ?? []),
  ].filter(({ tov_program }) => exceptId === undefined || !sameId(tov_program.id, exceptId));
}

/** The catalogue: a map, because an object would put courses with a number for a name first. */
export function getElectivesGroupedbyCourseName(curriculum: Lists | undefined): Map<string, ElectiveRecord[]> {
  const groups = new Map<string, ElectiveRecord[]>();
  for (const elective of curriculum?.unassigned_programs ?? []) {
    const name = elective.course?.course_name ?? '';
    groups.set(name, [...(groups.get(name) ?? []), elective]);
  }
  return groups;
}

export const getElectiveDataFromAllElectives = (curriculum: Lists | undefined, programId: Id) =>
  [
    curriculum?.active_programs,
    curriculum?.completed_programs,
    curriculum?.unassigned_programs,
    curriculum?.archieved_programs,
  ]
    .flatMap((list) => list ?? [])
    .find(({ tov_program }) => sameId(tov_program.id, programId));

type Word = 'Completed' | 'InProgress' | 'Recommended';

export function getStateTag(program?: ElectiveRecord['user_program']): Word | undefined {
  if (program?.is_completed) return 'Completed';
  if (program?.is_assigned) return 'InProgress';
  return program?.is_recommended ? 'Recommended' : undefined;
}

/** In per cent; a program without sheets has none. */
export function getProgress(progress?: NonNullable<ElectiveRecord['chapter']>['sheets_progress']): number {
  const { total = 0, completed = 0 } = progress ?? {};
  return total > 0 ? Math.min(100, (completed / total) * 100) : 0;
}
