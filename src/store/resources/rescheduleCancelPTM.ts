import { anything } from '../../utils/accept';
import { actionTypes } from '../requests/actionTypes';
import { api, main } from '../requests/api';

export const ACTIONS = actionTypes('PTM_RESCHEDULE_CANCEL', ['PATCH']);

type Meeting = { teacher_classroom_id: unknown; student_classroom_id: unknown };
export type Change = { action: 'PTM_CANCELLED' } | { action: 'RESCHEDULE_REQUESTED'; reschedule_reason: string };

export const patch = api.patch((_id, _body: Meeting & Change) => main`/ptm/classroom/`, ACTIONS, anything);
