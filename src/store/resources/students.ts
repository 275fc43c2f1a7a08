import type { Id, StudentRecord } from '../../constants/records';
import { actionTypes } from '../requests/actionTypes';
import type { Params } from '../requests/address';
import { api, main, trelV1 } from '../requests/api';
import { hasId, isListOfRecords } from '../requests/shapes';

export const ACTIONS = actionTypes('STUDENTS', [
  'GET_ALL',
  'GET',
  'POST',
  'PATCH',
  'INVALIDATE_ITEM',
  'INVALIDATE_LIST',
]);

const child = { accepts: hasId };

export const getAll = api.getAll<StudentRecord[]>((params) => main`/students/?${params}`, ACTIONS, {
  accepts: isListOfRecords,
});
export const get = api.get<StudentRecord>((id, query) => main`/students/${id}/?${query}`, ACTIONS);
export const post = api.post<StudentRecord>(() => main`/students/`, ACTIONS, child);
export const patch = api.patch<StudentRecord>((id) => main`/students/${id}/`, ACTIONS, child);
/** Books a demo class for a family in the US. */
export const patchParentStudent = api.patch<StudentRecord>(() => main`/orva/parent-student/`, ACTIONS, child);
export const patchMultipart = api.patch<StudentRecord, FormData>((id) => main`/students/${id}/`, ACTIONS, {
  ...child,
  multipart: true,
});
/** Takes the enrolment id, and answers with it. */
export const patchTrelStudent = api.patch<{ id: Id; is_app_timeline_visited: boolean }>(
  (enrolmentId) => trelV1`/students/${enrolmentId}/`,
  ACTIONS,
  child,
);

/** Without a query: everything known of this child. */
export const invalidateItem = (id: Id, query?: Params) => ({ type: ACTIONS.INVALIDATE_ITEM, payload: { id, query } });
export const invalidateList = () => ({ type: ACTIONS.INVALIDATE_LIST });
