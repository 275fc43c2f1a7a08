import type { UnknownAction } from 'redux';
import { answerCode } from './answerCode';

const UPGRADE_REQUIRED = 420;

/** Whether the service's latest answer demanded a newer app. */
export function upgradeReducer(state = false, action: UnknownAction): boolean {
  const code = answerCode(action);
  return code === undefined || code === -1 ? state : code === UPGRADE_REQUIRED;
}
