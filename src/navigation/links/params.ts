import { COUNTRIES_MAP } from '../../constants/countries';
import { DEEPLINKS } from '../../constants/deeplinks';
import { PHONE_VERIFICATION_SOURCES_MAP } from '../../constants/phoneVerification';
import type { StudentRecord } from '../../constants/records';
import * as ROUTES from '../../constants/routes';
import { getTeacher } from '../../utils/chatTeachers';
import { findActiveStudent } from '../../utils/students';

type Check = (value: string, students: StudentRecord[]) => boolean;

const matches =
  (pattern: RegExp): Check =>
  (value) =>
    pattern.test(value);
const oneOf =
  (values: readonly string[]): Check =>
  (value) =>
    values.includes(value);

const id = matches(/^[\w-]+$/);
const ownChild: Check = (value, students) => findActiveStudent(students, value) !== null;
const ownTeacher: Check = (value, students) => getTeacher(students, value) !== undefined;

const MONTHS = ['JAN', 'FEB', 'MAR', 'APR', 'MAY', 'JUN', 'JUL', 'AUG', 'SEP', 'OCT', 'NOV', 'DEC'];
const SOURCES = [...Object.values(PHONE_VERIFICATION_SOURCES_MAP), 'Account', 'Book a free class'];

/** What a link may hand to its screen, by route. Anybody can write a link: all else is left out. */
const ALLOWED: Record<string, Record<string, Check>> = {
  [ROUTES.NUM_DOJO_SUMMARY_SCREEN.ROUTE]: { sessionId: id },
  [ROUTES.DEMO_FORM_SCREEN.ROUTE]: { studentId: ownChild },
  [ROUTES.ORVA_SCREEN.ROUTE]: { studentId: ownChild },
  [ROUTES.STUDENT_PROFILE_SCREEN.ROUTE]: { studentId: ownChild },
  [ROUTES.ELECTIVE_SCREEN.ROUTE]: { id },
  [ROUTES.MPR_SCREEN.ROUTE]: { month: oneOf(MONTHS), year: matches(/^\d{4}$/) },
  [ROUTES.PTM_REPORT.ROUTE]: { ptmId: id },
  [ROUTES.ACHIEVEMENT_MODAL.ROUTE]: { ts: matches(/^\d+$/), type: matches(/^[A-Za-z_]+$/) },
  [ROUTES.CHAT_WITH_TEACHER_SCREEN.ROUTE]: { teacherId: ownTeacher },
  [ROUTES.PHONE_VERIFICATION_SCREEN.ROUTE]: {
    source: oneOf(SOURCES),
    countryId: (value) => Object.hasOwn(COUNTRIES_MAP, value),
    redirectTo: oneOf(DEEPLINKS.map(({ route }) => route.ROUTE)),
  },
};

/** The values of a query by key, all of them: a key that is given twice has no one meaning. */
function readQuery(query: string) {
  const values = new Map<string, string[]>();
  for (const pair of query.split('&')) {
    const [key = '', ...value] = pair.split('=');
    values.set(key, [...(values.get(key) ?? []), value.join('=')]);
  }
  return values;
}

function decoded(text: string) {
  try {
    return decodeURIComponent(text.replaceAll('+', ' '));
  } catch {
    return '';
  }
}

export function linkParams(route: ROUTES.RouteRecord, query: string, students: StudentRecord[]) {
  const given = readQuery(query);
  // The child whom the link is for: the screen's wrapper looks for it.
  const checks: Record<string, Check> = { apid: id, ...ALLOWED[route.ROUTE] };
  const params: Record<string, string> = {};
  for (const [key, check] of Object.entries(checks)) {
    const [text = '', ...more] = given.get(key) ?? [];
    const value = decoded(text);
    if (value && !more.length && check(value, students)) params[key] = value;
  }
  return params;
}
