import { actionTypes } from '../requests/actionTypes';
import { api, forPlayer, trel } from '../requests/api';
import type { WorksheetNode } from './trelNode.types';

export const ACTIONS = actionTypes('TREL_WORKSHEETS', ['GET']);

export const get = api.get<WorksheetNode, { fontsize: string; include_player_config: boolean }>(
  (studentNodeId, query) => trel`/student-nodes/${studentNodeId}/review?${query}`,
  ACTIONS,
  forPlayer,
);
