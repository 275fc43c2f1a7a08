/*
 * Checks the text that links bring, before it is used as route params. Some checks test only the
 * shape, others look the value up among the visitor's students or the known routes.
 */
import { PHONE_VERIFICATION_SOURCES_MAP } from '../constants/phoneVerification';
import type { StudentRecord } from '../constants/records';
import { getTeacher } from '../utils/chat/teachers';
import { findActiveStudent } from '../utils/students';
import { ALL_ROUTES } from './define';

type Check = (value: string, students: StudentRecord[]) => boolean;

/**
 * The patterns carry no `g` flag, so `test` keeps no position between calls. Their anchors make
 * the whole text count: "12a" is not `digits`.
 */
const matches =
  (pattern: RegExp): Check =>
  (value) =>
    pattern.test(value);
const oneOf =
  (values: readonly string[]): Check =>
  (value) =>
    values.includes(value);

export const anId = matches(/^[\w-]+$/);
export const digits = matches(/^\d+$/);
export const word = matches(/^[A-Za-z_]+$/);
export const year = matches(/^\d{4}$/);
export const month = oneOf(['JAN', 'FEB', 'MAR', 'APR', 'MAY', 'JUN', 'JUL', 'AUG', 'SEP', 'OCT', 'NOV', 'DEC']);
export const country = matches(/^[A-Z]{2}$/);
export const verificationSource = oneOf([
  ...Object.values(PHONE_VERIFICATION_SOURCES_MAP),
  'Account',
  'Book a free class',
]);
/**
 * The lookup signals a miss with null, the teacher's one below with undefined.
 */
export const ownChild: Check = (value, students) => findActiveStudent(students, value) !== null;
export const ownTeacher: Check = (value, students) => getTeacher(students, value) !== undefined;
/** Only where a link may lead by itself. */
export const linkedRoute: Check = (value) => ALL_ROUTES.some(({ ROUTE, link }) => link && ROUTE === value);
