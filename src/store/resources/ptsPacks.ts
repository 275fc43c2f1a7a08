import type { Id } from '../../constants/records';
import { actionTypes } from '../requests/actionTypes';
import { api, main } from '../requests/api';

export const ACTIONS = actionTypes('PACKS', ['GET_ALL']);

export type Pack = { id: Id; name: string; planet_meta: { halo: string; animation: string } };

export const getAll = api.getAll<Pack[], { planId: Id }>(
  ({ planId }) => main`/pts/packs/?${{ plan_id: planId }}`,
  ACTIONS,
);
