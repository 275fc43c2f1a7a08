import type { Id } from '../../constants/records';
import { actionTypes } from '../requests/actionTypes';
import { api, main } from '../requests/api';

export const ACTIONS = actionTypes('APP_RATING', ['GET_ALL', 'POST']);

export type RatingPrompt = { prompt_for_in_app_rating: boolean; prompt_for_app_rating: boolean };
export type Rating = {
  user_id: Id;
  /** The store's own prompt was shown. */
  in_app_rating: boolean;
  prompt_location: string;
  additional_info?: { CTA: string };
  app_code: string;
  app_version: string;
};

export const getAll = api.getAll<RatingPrompt, { prompt_location: string; user_id: Id }>(
  (params) => main`/app-rating-feedbacks/?${params}`,
  ACTIONS,
);
export const post = api.post<object, Rating>(() => main`/app-rating-feedbacks/`, ACTIONS);
