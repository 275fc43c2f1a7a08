/*
 * Uploads a homework request as multipart form data, and requires a homework id in the answer; the
 * image urls are optional.
 */
import { id, list, must, record, text } from '../../utils/accept';
import { actionTypes } from '../requests/actionTypes';
import { api, main } from '../requests/api';

export const ACTIONS = actionTypes('HWREQUEST', ['POST']);

export const post = api.post(
  (_form: FormData) => main`/student-homework-requests/`,
  ACTIONS,
  record({ homework_id: must(id), problem_image_urls: list(text) }),
  { multipart: true },
);
