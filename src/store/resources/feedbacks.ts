/*
 * Posts a user's feedback with its type, the app's code and version and an optional target, and
 * expects no particular shape in the answer.
 */
import type { Id } from '../../constants/records';
import { anything } from '../../utils/accept';
import { actionTypes } from '../requests/actionTypes';
import { api, main } from '../requests/api';

export const ACTIONS = actionTypes('FEEDBACKS', ['POST']);

export type Feedback = {
  feedback: object;
  feedback_type: string;
  user_id: Id;
  target_id?: Id;
  app_code: string;
  app_version: string;
};

export const post = api.post((_body: Feedback) => main`/feedbacks/`, ACTIONS, anything);
