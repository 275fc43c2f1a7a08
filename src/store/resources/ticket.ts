import { anything } from '../../utils/accept';
import { actionTypes } from '../requests/actionTypes';
import { api, main } from '../requests/api';

export const ACTIONS = actionTypes('TICKET', ['PATCH']);

export const patchMultipart = api.patch(
  (studentId, _form: FormData) => main`/students/${studentId}/ticket/`,
  ACTIONS,
  anything,
  { multipart: true },
);
