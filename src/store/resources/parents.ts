import type { ParentRecord, UserData } from '../../constants/records';
import { actionTypes } from '../requests/actionTypes';
import { api, main } from '../requests/api';

export const ACTIONS = actionTypes('PARENTS', ['PATCH']);

export const patch = api.patch<ParentRecord & Partial<UserData>>((id) => main`/parents/${id}/`, ACTIONS);
