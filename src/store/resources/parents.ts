/*
 * Patches one parent by id and reads back the changed parent, if the answer has one.
 */
import { changedParent } from '../../constants/records';
import { maybe } from '../../utils/accept';
import { actionTypes } from '../requests/actionTypes';
import { api, main } from '../requests/api';

export const ACTIONS = actionTypes('PARENTS', ['PATCH']);

export const patch = api.patch((parentId) => main`/parents/${parentId}/`, ACTIONS, maybe(changedParent));
