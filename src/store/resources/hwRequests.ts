import { id, list, record, text } from '../../utils/accept';
import { actionTypes } from '../requests/actionTypes';
import { api, main } from '../requests/api';

export const ACTIONS = actionTypes('HWREQUEST', ['POST']);

export const post = api.post(
  (_form: FormData) => main`/student-homework-requests/`,
  ACTIONS,
  record({ homework_id: id, problem_image_urls: list(text) }),
  { multipart: true },
);
