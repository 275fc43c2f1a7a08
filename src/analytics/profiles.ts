import { format } from 'date-fns/format';
import { isValid } from 'date-fns/isValid';
import { parseISO } from 'date-fns/parseISO';
import type { UserId } from './engine/types';

export type StudentProfile = {
  id: UserId;
  name?: string | null;
  grade?: string | number | null;
  date_of_birth?: string | null;
  enrolled_in_intel?: boolean | null;
};

export type ParentProfile = {
  userId?: UserId | null;
  email?: string | null;
  firstName?: string | null;
  lastName?: string | null;
  countryCode?: string | number | null;
  phone?: string | null;
};

const asNumber = (grade: StudentProfile['grade']) => (grade == null || grade === '' ? null : Number(grade));

/** Written with the offset that the phone's zone had on that day. */
function birthDate(day: StudentProfile['date_of_birth']) {
  const date = parseISO(day ?? '');
  return isValid(date) ? format(date, "yyyy-MM-dd'T'HH:mm:ssxx") : undefined;
}

/** What every event carries while a child is active. */
export const studentAttributes = ({ id, name, grade }: StudentProfile) => ({
  activeProfileId: id,
  student: { id, name, grade: asNumber(grade) },
});

export function studentProfile(child: StudentProfile, parent: ParentProfile) {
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
