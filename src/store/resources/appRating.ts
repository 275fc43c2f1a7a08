/*
 * Reads whether a user is to be prompted to rate the app, and posts the rating given. Both calls
 * use the same path and action types; the read adds the prompt's location and the user as its
 * query.
 */
import type { Id } from '../../constants/records';
import { anything, record } from '../../utils/accept';
import { actionTypes } from '../requests/actionTypes';
import { api, main } from '../requests/api';

export const ACTIONS = actionTypes('APP_RATING', ['GET_ALL', 'POST']);

/**
 * Both fields are declared as `anything`, so this shape promises no type for their values.
 */
const prompt = record({ prompt_for_in_app_rating: anything, prompt_for_app_rating: anything });

export type Rating = {
  user_id: Id;
  /** The store's own prompt was shown. */
  in_app_rating: boolean;
  prompt_location: string;
  additional_info?: { CTA: string };
  app_code: string;
  app_version: string;
};

export const getAll = api.getAll(
  (params: { prompt_location: string; user_id: Id }) => main`/app-rating-feedbacks/?${params}`,
  ACTIONS,
  prompt,
);
export const post = api.post((_body: Rating) => main`/app-rating-feedbacks/`, ACTIONS, anything);
