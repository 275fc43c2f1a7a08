/*
 * Reads the items behind one `learnosity_reference`, sent in the query; the answer's shape is a
 * record that names no fields.
 */
import { record } from '../../utils/accept';
import { actionTypes } from '../requests/actionTypes';
import { api, trel } from '../requests/api';

export const ACTIONS = actionTypes('TREL_LEARNOSITY_ITEMS', ['GET']);

export const get = api.get(
  (learnosity_reference) => trel`/curriculum/learnosity-items/?${{ learnosity_reference }}`,
  ACTIONS,
  record({}),
);
