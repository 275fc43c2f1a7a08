import type { Id } from '../../constants/records';
import { actionTypes } from '../requests/actionTypes';
import { api, main } from '../requests/api';

export const ACTIONS = actionTypes('PTM_RESCHEDULE_CANCEL', ['PATCH']);

type Meeting = { teacher_classroom_id: Id; student_classroom_id: Id };

export const patch = api.patch<
  object,
  Meeting & ({ action: 'PTM_CANCELLED' } | { action: 'RESCHEDULE_REQUESTED'; reschedule_reason: string })
>(() => main`/ptm/classroom/`, ACTIONS);
