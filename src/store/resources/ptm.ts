import { actionTypes } from '../requests/actionTypes';
import { api, main } from '../requests/api';
import type { PTMReport } from './ptm.types';

export const ACTIONS = actionTypes('PTM', ['GET']);

export const get = api.get<PTMReport>((meetingId) => main`/ptm/${meetingId}/`, ACTIONS);
