import { LOGIN_TYPES, type LoginType } from '../../constants/loginTypes';
import type { Id, StudentRecord } from '../../constants/records';

export type Child = { name: string; grade?: number | null };
type Account = { loginType?: LoginType; email?: string; countryCode?: string; phone?: string };

const BY_EMAIL: (LoginType | undefined)[] = [
  LOGIN_TYPES.EMAIL,
  LOGIN_TYPES.GOOGLE,
  LOGIN_TYPES.FACEBOOK,
  LOGIN_TYPES.APPLE,
];

/** Grade 0 is a grade. */
export const isFilled = ({ name, grade }: Child) => name.trim() !== '' && typeof grade === 'number';

const record = ({ name, grade }: Child) => ({ name: name.trim(), grade: String(grade) });

export const findByName = <Known extends Pick<StudentRecord, 'name'>>(students: Known[], name: string) =>
  students.find((child) => child.name?.toLowerCase() === name.trim().toLowerCase());

/** The child whom a try has made whose answer was lost, though it may have had another name then: `names`, the latest last. */
export const findMade = <Known extends Pick<StudentRecord, 'name'>>(students: Known[], names: string[]) =>
  names.reduceRight<Known | undefined>((found, name) => found ?? findByName(students, name), undefined);

export const isAsTyped = (made: Pick<StudentRecord, 'name' | 'grade'>, { name, grade }: Child) =>
  findByName([made], name) === made && (made.grade === undefined || Number(made.grade) === grade);

export const correctionBody = ({ name, grade }: Child) => ({
  action: 'update_attributes',
  attributes: { name: name.trim(), grade },
});

/** The first child completes the sign-up: it goes out with how its parent signed in. */
export const signupBody = (child: Child, { loginType, email, countryCode, phone }: Account, installation: object) => ({
  parent: BY_EMAIL.includes(loginType) ? { email } : { country_code: countryCode, phone },
  students: [record(child)],
  ...installation,
});

export const addStudentBody = (child: Child, parentId: Id) => ({ ...record(child), parent_id: parentId });
