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

const plain = (name?: string | null) => name?.trim().toLowerCase();

/** A child without a name takes none. */
export const isNameTaken = (students: StudentRecord[], ownId: Id, name: string) =>
  students.some((child) => !sameId(child.id, ownId) && !!plain(child.name) && plain(child.name) === plain(name));

const attributesOf = ({ name, grade, school, board, dob }: Fields): Record<string, string | number> => ({
  name,
  ...(grade !== undefined && { grade }),
  school_name: school ?? '',
  board: board ?? '',
  ...(dob && { date_of_birth: dob }),
});

/**
 * What differs from what the form began with, and from each save whose answer was lost. The rest may have been changed on
 * another phone, and stays as it is there.
 */
export function changesOf(now: Fields, ...known: Fields[]) {
  const others = known.map(attributesOf);
  const changes = Object.entries(attributesOf(now)).filter(([name, value]) =>
    others.some((one) => one[name] !== value),
  );
  return Object.fromEntries(changes);
}

export const hasChanged = (now: Fields, ...known: Fields[]) => Object.keys(changesOf(now, ...known)).length > 0;

export const dateText = (date?: Date) => (date ? getISODate(date) : undefined);
