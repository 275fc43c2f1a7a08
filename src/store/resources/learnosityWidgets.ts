import { list, must, record } from '../../utils/accept';
import { actionTypes } from '../requests/actionTypes';
import { api, forPlayer, trelV1 } from '../requests/api';

export const ACTIONS = actionTypes('LEARNOSITY_WIDGETS', ['GET_ALL']);

/** The inner `data` is one question of the player, handed on as it comes. */
const widgets = record({ data: must(list(record({ data: must(record({})) }))) });

export const getAll = api.getAll(
  (params: { item_reference: string[] }) => trelV1`/curriculum/learnosity-widgets/?${params}`,
  ACTIONS,
  widgets,
  forPlayer,
);
