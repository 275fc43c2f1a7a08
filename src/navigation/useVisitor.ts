import { IS_PRODUCTION_BUILD } from '../constants/config';
import { useAppSelector } from '../store/hooks';
import type { Visitor } from './rows';

export function useVisitor(): Visitor {
  const signedIn = useAppSelector((state) => state.auth.loggedIn);
  const children = useAppSelector((state) => state.auth.students.length);
  const active = useAppSelector(({ auth }) =>
    auth.students.some(({ id }) => String(id) === String(auth.activeProfileId)),
  );
  return { signedIn, children, active, developer: !IS_PRODUCTION_BUILD };
}
