import { subYears } from 'date-fns/subYears';
import type { Id, StudentRecord } from '../../constants/records';
import { getISODate } from '../../utils/dates';
import { sameId } from '../../utils/sameId';

export type Fields = {
  name: string;
  grade?: number;
  school?: string | null;
  board?: string | null;
  dob?: string | null;
};

export const fieldsOf = (student: StudentRecord): Fields => ({
  name: student.name ?? '',
  grade: student.grade === '' || student.grade == null ? undefined : Number(student.grade),
  school: student.school,
  board: student.board,
  dob: getISODate(student.date_of_birth) || undefined,
});

export const formatSchoolAndBoard = (school?: string | null, board?: string | null) =>
  [school, board].filter(Boolean).join(', ') || undefined;

/** Where the picker opens for a child without a date: about as old as the grade says. */
export const getDefaultDOBDate = (grade: number | undefined, today: Date) => subYears(today, (grade ?? 0) + 5);

export const hasChanged = (now: Fields, before: Fields) =>
  (['name', 'grade', 'school', 'board', 'dob'] as const).some(
    (field) => (now[field] ?? null) !== (before[field] ?? null),
  );

const plain = (name?: string | null) => name?.trim().toLowerCase();

/** A child without a name takes none. */
export const isNameTaken = (students: StudentRecord[], ownId: Id, name: string) =>
  students.some((child) => !sameId(child.id, ownId) && !!plain(child.name) && plain(child.name) === plain(name));

export const studentUpdateBody = ({ name, grade, school, board, dob }: Fields) => ({
  action: 'update_attributes',
  attributes: {
    name,
    ...(grade !== undefined && { grade }),
    school_name: school ?? '',
    board: board ?? '',
    ...(dob && { date_of_birth: dob }),
  },
});

export const dateText = (date?: Date) => (date ? getISODate(date) : undefined);
