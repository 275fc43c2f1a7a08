import type { Id } from '../../constants/records';
import { actionTypes } from '../requests/actionTypes';
import { api, forPlayer, trel } from '../requests/api';
import type { WorksheetNode } from './trelNode.types';

export const ACTIONS = actionTypes('TREL_NODES', ['PATCH']);

export const patch = api.patch<
  WorksheetNode,
  { action: string; fontsize: string; include_player_config: boolean },
  { studentEnrollmentId: Id }
>((nodeId, _, { studentEnrollmentId }) => trel`/students/${studentEnrollmentId}/nodes/${nodeId}`, ACTIONS, forPlayer);
