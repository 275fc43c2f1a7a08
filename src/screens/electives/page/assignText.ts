import { escapeMarkup } from '../../../utils/markup';
import { getShortName } from '../../../utils/students';

export type AssignState = { canAssign: boolean; code: string; reason: string };

/** The bar's message as markup; names and the service's words stay text. Access decides before the code. */
export function getText({ canAssign, code, reason }: AssignState, studentName: string): string {
  const firstName = escapeMarkup(getShortName(studentName));
  if (canAssign) return `Interesting course right?\nAssign it to ${firstName}.`;
  if (code === 'MAX_ACTIVE') return `${firstName} already has 3 electives\n<b>In-progress.</b>`;
  if (code === 'NOT_ENROLLED')
    return 'Upgrade to a 12+ month program to unlock electives. Raise a ticket: <b>Helpdesk &gt; General &gt; Enrol in other Tovalen program</b>';
  return escapeMarkup(reason);
}
