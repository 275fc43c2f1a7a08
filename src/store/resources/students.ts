import type { Id } from '../../constants/records';
import { student, students } from '../../constants/records';
import { flag, id, maybe, must, record } from '../../utils/accept';
import { actionTypes } from '../requests/actionTypes';
import type { Params } from '../requests/address';
import { api, main, trelV1 } from '../requests/api';

export const ACTIONS = actionTypes('STUDENTS', [
  'GET_ALL',
  'GET',
  'POST',
  'PATCH',
  'INVALIDATE_ITEM',
  'INVALIDATE_LIST',
]);

export const getAll = api.getAll((params) => main`/students/?${params}`, ACTIONS, students);
/** The same list, read by somebody who wants to know, and put nowhere. */
export const look = api.getAll((params) => main`/students/?${params}`, actionTypes('FAMILY', ['GET_ALL']), students);
/** The child with what the free class needs: one record for bar, learn tab and cards. */
export const WITH_PRODUCTS = { with_products: true, with_teacher_info: true };
export const get = api.get((studentId, query) => main`/students/${studentId}/?${query}`, ACTIONS, student);
export const post = api.post(() => main`/students/`, ACTIONS, student);
/** A school is sent under another name than it is told. */
const changedStudent: typeof student = (answer) => {
  const { school_name: school, ...told } = (answer ?? {}) as { school_name?: string };
  return student(school === undefined ? answer : { school, ...told });
};
export const patch = api.patch((studentId) => main`/students/${studentId}/`, ACTIONS, changedStudent);
/** The same for who only wants it stored, whatever the answer is. */
export const patchUnread = api.patch((studentId) => main`/students/${studentId}/`, ACTIONS, maybe(student));
/** Books a demo class for a family in the US. */
export const patchParentStudent = api.patch(() => main`/orva/parent-student/`, ACTIONS, maybe(student));
export const patchMultipart = api.patch(
  (studentId, _form: FormData) => main`/students/${studentId}/`,
  ACTIONS,
  student,
  { multipart: true },
);
/** Takes the enrolment id, and answers with it. */
export const patchTrelStudent = api.patch(
  (enrolmentId) => trelV1`/students/${enrolmentId}/`,
  ACTIONS,
  maybe(record({ id: must(id), is_app_timeline_visited: flag })),
);

/** Without a query: everything known of this child. */
export const invalidateItem = (studentId: Id, query?: Params) => ({
  type: ACTIONS.INVALIDATE_ITEM,
  payload: { id: studentId, query },
});
export const invalidateList = () => ({ type: ACTIONS.INVALIDATE_LIST });
