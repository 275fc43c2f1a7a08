/*
 * Joins the state and handlers of useLoginHook to LoginView.
 */
import { LoginView } from './comps/LoginView';
import { useLoginHook } from './useLoginHook';

export function LoginScreen() {
  const login = useLoginHook();
  return <LoginView {...login} />;
}
