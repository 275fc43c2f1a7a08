import type { Entry } from './requests/reducer';
import { ACTIONS as parentActions } from './resources/parents';
import { ACTIONS as studentActions } from './resources/students';

const BEGUN: readonly string[] = [studentActions.PATCH, parentActions.PATCH];
const ANSWERED: readonly string[] = [studentActions.PATCH_SUCCESS, parentActions.PATCH_SUCCESS];

/**
 * The answer to a change tells the whole child or parent, as they were when it was written: a photo that takes its time
 * brings the name from before. So the family is read anew where it has changed since that was asked for.
 */
export function watchChanges() {
  let changes = 0;
  const begun = new WeakMap<Entry, number>();
  return {
    isOvertaken({ type, meta }: { type: string; meta?: Entry }) {
      if (!meta) return false;
      if (BEGUN.includes(type)) begun.set(meta, changes);
      return ANSWERED.includes(type) && begun.get(meta) !== changes;
    },
    noteChange: () => {
      changes += 1;
    },
  };
}
