import { actionTypes } from '../requests/actionTypes';
import { api, forPlayer, trelV1 } from '../requests/api';

export const ACTIONS = actionTypes('LEARNOSITY_WIDGETS', ['GET_ALL']);

/** `data` is the question player's own, handed on as it comes. */
export type Widgets = { data: { data: object }[] };

export const getAll = api.getAll<Widgets, { item_reference: string[] }>(
  (params) => trelV1`/curriculum/learnosity-widgets/?${params}`,
  ACTIONS,
  forPlayer,
);
