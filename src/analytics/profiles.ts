/*
 * Shapes child and parent records into event attributes: a small set for each event of an active
 * child, and a full one for a profile update.
 */
import { formatISO } from 'date-fns/formatISO';
import { isValid } from 'date-fns/isValid';
import { parseISO } from 'date-fns/parseISO';
import type { Id } from '../constants/records';

export type StudentProfile = {
  id: Id;
  name?: string | null;
  grade?: string | number | null;
  date_of_birth?: string | null;
  enrolled_in_intel?: boolean | null;
};

export type ParentProfile = {
  userId?: Id | null;
  email?: string | null;
  firstName?: string | null;
  lastName?: string | null;
  countryCode?: string | number | null;
  phone?: string | null;
};

/**
 * Empty grades are caught first because `Number('')` and `Number(null)` would give 0, which is a
 * grade of its own.
 */
const asNumber = (grade: StudentProfile['grade']) => (grade == null || grade === '' ? null : Number(grade));

/** The day's start where the phone is, with the offset as the collector takes it: "2015-03-05T00:00:00+0530". */
function birthDate(day: StudentProfile['date_of_birth']) {
  // A missing day becomes an invalid date, which must be sorted out here because `formatISO`
  // throws on one.
  const date = parseISO(day ?? '');
  if (!isValid(date)) return undefined;
  // In UTC the text ends in 'Z', which becomes '+00:00' and then '+0000'.
  return formatISO(date)
    .replace('Z', '+00:00')
    .replace(/:(\d\d)$/, '$1');
}

/** What every event carries while a child is active. */
export const studentAttributes = ({ id, name, grade }: StudentProfile) => ({
  activeProfileId: id,
  student: { id, name, grade: asNumber(grade) },
});

export function studentProfile(child: StudentProfile, parent: ParentProfile) {
  // Splitting an empty name yields one empty string, so `firstName` is never undefined.
  const [firstName, ...others] = (child.name ?? '').trim().split(/ +/);
  const born = birthDate(child.date_of_birth);
  return {
    userId: child.id,
    firstName,
    lastName: others.join(' '),
    grade: asNumber(child.grade),
    parentId: parent.userId,
    parentEmail: parent.email,
    parentFirstName: parent.firstName,
    parentLastName: parent.lastName,
    ...(parent.phone && { parentPhone: `+${parent.countryCode || 91}${parent.phone}` }),
    ...(born && { birthDate: born }),
  };
}
