import type { Id } from '../../constants/records';
import { actionTypes } from '../requests/actionTypes';
import { api, main } from '../requests/api';

export const ACTIONS = actionTypes('HWREQUEST', ['POST']);

export const post = api.post<{ homework_id?: Id; problem_image_urls?: string[] }, FormData>(
  () => main`/student-homework-requests/`,
  ACTIONS,
  { multipart: true },
);
