/*
 * Reads the review of a student's node, using the worksheet shape and the `forPlayer` option; font
 * size and player config go into the query.
 */
import { actionTypes } from '../requests/actionTypes';
import { api, forPlayer, trel } from '../requests/api';
import { worksheetNode } from './records/worksheet';

export const ACTIONS = actionTypes('TREL_WORKSHEETS', ['GET']);

export const get = api.get(
  (studentNodeId, query: { fontsize: string; include_player_config: boolean }) =>
    trel`/student-nodes/${studentNodeId}/review?${query}`,
  ACTIONS,
  worksheetNode,
  forPlayer,
);
