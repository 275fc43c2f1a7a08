/*
 * Gathers from the store and the build what decides which routes exist. Ids are compared as text,
 * so 102 and "102" are the same child; an id that matches nobody counts as no active child.
 */
import { IS_PRODUCTION_BUILD } from '../constants/config';
import type { Visitor } from '../routes/define';
import { useAppSelector } from '../store/hooks';

export function useVisitor(): Visitor {
  const signedIn = useAppSelector((state) => state.auth.loggedIn);
  const children = useAppSelector((state) => state.auth.students.length);
  const active = useAppSelector(({ auth }) =>
    auth.students.some(({ id }) => String(id) === String(auth.activeProfileId)),
  );
  return { signedIn, children, active, developer: !IS_PRODUCTION_BUILD };
}
