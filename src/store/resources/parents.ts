import { maybe, record, text } from '../requests/accept';
import { actionTypes } from '../requests/actionTypes';
import { api, main } from '../requests/api';
import { contact } from './records/family';

export const ACTIONS = actionTypes('PARENTS', ['PATCH']);

/** What a short answer doesn't name stays as it is. */
const changedParent = maybe(record({ ...contact, first_name: text, last_name: text }));

export const patch = api.patch((parentId) => main`/parents/${parentId}/`, ACTIONS, changedParent);
