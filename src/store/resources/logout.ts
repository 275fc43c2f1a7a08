import { actionTypes } from '../requests/actionTypes';

export const ACTIONS = actionTypes('LOGOUT', ['POST']);
