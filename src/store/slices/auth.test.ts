/*
 * Runs `authReducer` through the life of a session: login, renewal, changes to children, parent
 * and courses, and sign-out. Most cases start from `family`, a state made by a real login action,
 * and reduce one further action on it. `toBe` is used where the same object has to come back,
 * since a new but equal one would cause needless drawing.
 */
import { expect, test, vi } from 'vitest';
import type { LoginResponse, ParentRecord, StudentRecord } from '../../constants/records';
import { errors, REFREST_TOKEN_ACTION } from '../requests/errors';
import { type AuthState, initialState, authReducer as reduce } from './auth';
import { setIsPhoneVerifiedStatus } from './authFlags';
import { setActiveProfile } from './profile';

/**
 * Wraps a value the way the reducer expects a service's answer; left out, the value is undefined,
 * as for an empty body.
 */
const answer = (type: string, value?: unknown) => ({ type, payload: { value, code: 200 } });

const parent: ParentRecord = {
  id: 'par-1',
  name: 'Maya Rao',
  email: 'maya@example.com',
  phone: '7400123456',
  ref_link: 'r',
};
/**
 * The cast allows records with only the fields a case needs.
 */
const child = (id: string | number, more?: object) => ({ id, name: `Child ${id}`, parent, ...more }) as StudentRecord;
/**
 * The enrolment id differs from the child's id, so a case can show which of the two the reducer
 * goes by.
 */
const asha = child('st-101', { intel_enrollment_id: 'enr-101', enrolled_courses: [{ id: 'c-1' }, { id: 'c-2' }] });
const ben = child('st-102', { intel_enrollment_id: '', enrolled_courses: [] });

const body = (students: StudentRecord[]): LoginResponse => ({
  id: 'par-1',
  access_token: 'at-1',
  refresh_token: 'rt-1',
  cf_ipcountry: 'GB',
  user_data: {
    first_name: 'Maya',
    last_name: 'Rao',
    email: 'maya@example.com',
    phone: '7400123456',
    country_code: '44',
  },
  parent,
  students,
});
/**
 * Without a state the reducer starts from its own initial one. The zone sits beside the payload,
 * not in it.
 */
const signIn = (students: StudentRecord[], state?: AuthState) =>
  reduce(state, { ...answer('LOGIN_POST_SUCCESS', body(students)), zone: 'Asia/Kolkata' });
const family = signIn([asha, ben]);

test('a login brings the family and keeps what the phone knows', () => {
  // Neither field is part of a login's answer, so both last only because the old state is spread
  // first.
  const state = signIn([asha, ben], { ...initialState, deviceToken: 'push', loginType: 'EMAIL' });
  expect(state).toMatchObject({ loggedIn: true, accessToken: 'at-1', refreshToken: 'rt-1', userId: 'par-1' });
  // The three countries have different sources: the dial code 44 from the user data, GB from the
  // service and IN from the zone.
  expect(state).toMatchObject({ firstName: 'Maya', countryCode: '44', countryIP: 'GB', countryId: 'IN' });
  expect(state).toMatchObject({ deviceToken: 'push', loginType: 'EMAIL' });
});

// The columns are the children that the renewal brings, the child active before it and the one
// expected after it. In the row with numbers, the child's id 101 matches the active "101", which
// stays text.
test.each([
  ['an only child is active', [asha], undefined, 'st-101'],
  ['of two children none is', [asha, ben], undefined, undefined],
  ['the active child stays', [asha, ben], 'st-102', 'st-102'],
  ['also when ids come as numbers', [child(101), ben], '101', '101'],
  ['a child that is gone is no longer active', [asha], 'st-102', undefined],
])('after a renewal %s', (_, students, activeProfileId, active) => {
  const state = reduce({ ...family, activeProfileId }, answer(REFREST_TOKEN_ACTION, body(students)));
  expect(state.activeProfileId).toBe(active);
});

// An empty list is taken as no news, not as a family without children.
test.each([
  ['a renewal', answer(REFREST_TOKEN_ACTION, body([]))],
  ['a read of the children', answer('STUDENTS_GET_ALL_SUCCESS', [])],
])('%s that comes without children forgets nobody', (_, empty) => {
  const state = reduce({ ...family, activeProfileId: 'st-102' }, empty);
  expect(state).toMatchObject({ students: [{ id: 'st-101' }, { id: 'st-102' }], activeProfileId: 'st-102' });
});

test('a renewal that brings the same family changes nothing that is drawn', () => {
  // `structuredClone` gives equal records that are different objects, so the identity checks below
  // hold only if the old ones are handed back.
  const state = reduce(
    family,
    answer(REFREST_TOKEN_ACTION, { ...structuredClone(body([asha, ben])), access_token: 'at-2' }),
  );
  // The new token shows that the renewal was taken in and not just ignored.
  expect(state.accessToken).toBe('at-2');
  expect(state.students).toBe(family.students);
  expect(state.parent).toBe(family.parent);
});

// The push token goes too, though a login would keep it.
test.each(['LOGOUT_POST_SUCCESS', errors[401]])('%s leaves nothing of the family', (type) => {
  expect(reduce({ ...family, deviceToken: 'push' }, { type })).toEqual({ loggedIn: false, students: [] });
});

// The reducer does not look the id up among the children: "st-999" is stored like any other.
test('a switch to another child is kept, also one to a stranger', () => {
  for (const id of ['st-102', 'st-999']) expect(reduce(family, setActiveProfile(id)).activeProfileId).toBe(id);
});

// In the last row par-9 is not the holder par-1, so the child changes but the parent and the email
// stay.
test.each([
  [
    'a whole answer',
    child('st-101', { grade: '6', parent: { ...parent, email: 'new@example.com' } }),
    'new@example.com',
  ],
  [
    'a parent with an id and a link only',
    { id: 'st-101', grade: '6', parent: { id: 'par-1', ref_link: 'r2' } },
    'maya@example.com',
  ],
  [
    "another adult's record",
    { id: 'st-101', grade: '6', parent: { id: 'par-9', email: 'x@example.com' } },
    'maya@example.com',
  ],
])('a changed child with %s never wipes the account holder', (_, changed, email) => {
  const state = reduce(family, answer('STUDENTS_PATCH_SUCCESS', changed));
  // Two of the answers carry no name, yet the child keeps its own: the answer is merged into the
  // record and does not replace it.
  expect(state.students.map(({ name, grade }) => [name, grade])).toEqual([
    ['Child st-101', '6'],
    ['Child st-102', undefined],
  ]);
  expect(state.parent).toMatchObject({ id: 'par-1', name: 'Maya Rao', phone: '7400123456', email });
  expect(state.email).toBe(email);
});

test('a change of a child on another platform leaves the family as it is', () => {
  // The id is Asha's enrolment id, which matches no child. `toBe` asks for the very same state,
  // not an equal copy.
  expect(reduce(family, answer('STUDENTS_PATCH_SUCCESS', { id: 'enr-101', is_app_timeline_visited: true }))).toBe(
    family,
  );
});

test('a new child stands first, and once, also when a list brought it before', () => {
  // Cara is already third in the list; the answer moves her to the front without a second entry.
  const cara = child('st-103');
  const state = reduce({ ...family, students: [asha, ben, cara] }, answer('STUDENTS_POST_SUCCESS', cara));
  expect(state.students.map(({ id }) => id)).toEqual(['st-103', 'st-101', 'st-102']);
});

// The columns are the answer, the fields expected in the state and those expected in the parent's
// record. In the first row the new first name joins the known last name to give "Mia Rao".
test.each([
  [{ first_name: 'Mia' }, { firstName: 'Mia', email: 'maya@example.com' }, { name: 'Mia Rao', ref_link: 'r' }],
  [
    { email: 'new@example.com', is_email_verified: false },
    { email: 'new@example.com' },
    { name: 'Maya Rao', is_email_verified: false },
  ],
  [
    { phone: '99', country_code: '91' },
    { phone: '99', countryCode: '91' },
    { phone: '99', email: 'maya@example.com' },
  ],
  [undefined, { firstName: 'Maya' }, { name: 'Maya Rao', phone: '7400123456' }],
  [null, { firstName: 'Maya' }, { name: 'Maya Rao', phone: '7400123456' }],
])('a changed parent takes only what the answer %o names', (value, fields, record) => {
  const state = reduce(family, answer('PARENTS_PATCH_SUCCESS', value));
  expect(state).toMatchObject(fields);
  expect(state.parent).toMatchObject(record);
});

test("a course takes its new status in its child's record", () => {
  // A course names its child by enrolment id: enr-101 leads to st-101, where only c-2 changes.
  const change = { id: 'c-2', student_id: 'enr-101', course_activation_status: 'activated' };
  const state = reduce(family, answer('COURSES_PATCH_SUCCESS', change));
  expect(state.students[0]?.enrolled_courses).toEqual([
    { id: 'c-1' },
    { id: 'c-2', course_activation_status: 'activated' },
  ]);
  // Ben's record has to remain the same object.
  expect(reduce(family, answer('COURSES_PATCH_SUCCESS', { ...change, student_id: '' })).students[1]).toBe(ben);
});

test('a verified phone is noted for a parent, never for nobody', () => {
  // The creator returns a function that takes `dispatch`; the first action it sends is caught by
  // the mock and then reduced.
  const run = (state: AuthState) => {
    const dispatch = vi.fn();
    setIsPhoneVerifiedStatus(true)(dispatch);
    return reduce(state, dispatch.mock.calls[0]?.[0]);
  };
  expect(run(family).parent?.is_phone_verified).toBe(true);
  expect(run(initialState)).toBe(initialState);
});
