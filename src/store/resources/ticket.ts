import { actionTypes } from '../requests/actionTypes';
import { api, main } from '../requests/api';

export const ACTIONS = actionTypes('TICKET', ['PATCH']);

export const patchMultipart = api.patch<object, FormData>(
  (studentId) => main`/students/${studentId}/ticket/`,
  ACTIONS,
  {
    multipart: true,
  },
);
