import { actionTypes } from '../requests/actionTypes';

export const ACTIONS = actionTypes('LOGIN', ['POST']);
export { ACTIONS as loginActions };
