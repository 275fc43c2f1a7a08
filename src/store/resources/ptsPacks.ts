import type { Id } from '../../constants/records';
import { type Accepted, id, list, must, record, text } from '../../utils/accept';
import { actionTypes } from '../requests/actionTypes';
import { api, main } from '../requests/api';

export const ACTIONS = actionTypes('PACKS', ['GET_ALL']);

const pack = record({ id: must(id), name: must(text), planet_meta: record({ halo: text, animation: text }) });
export type Pack = Accepted<typeof pack>;

export const getAll = api.getAll(
  ({ planId }: { planId: Id }) => main`/pts/packs/?${{ plan_id: planId }}`,
  ACTIONS,
  list(pack),
);
