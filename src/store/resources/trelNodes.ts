/*
 * Patches one node of an enrolment and reads the answer as a worksheet for the player.
 */
import type { Id } from '../../constants/records';
import { actionTypes } from '../requests/actionTypes';
import { api, forPlayer, trel } from '../requests/api';
import { worksheetNode } from './records/worksheet';

export const ACTIONS = actionTypes('TREL_NODES', ['PATCH']);

type Start = { action: string; fontsize: string; include_player_config: boolean };

/**
 * The path needs only the two ids; `_body` is declared to type what callers pass.
 */
export const patch = api.patch(
  (nodeId, _body: Start, { studentEnrollmentId }: { studentEnrollmentId: Id }) =>
    trel`/students/${studentEnrollmentId}/nodes/${nodeId}`,
  ACTIONS,
  worksheetNode,
  forPlayer,
);
