import { uncover } from '../device/pressGuard';
import { closeRoute, type Navigation } from '../hooks/openRoute';

/** What a sheet or card does once it is out of sight: its own route goes, or what the caller asked for follows. */
export function leaveRoute(navigation: Navigation, key: string, after?: () => void) {
  if (!after) return closeRoute(navigation, key);
  uncover();
  after();
  const { routes, index } = navigation.getState();
  // The next sheet may lie on top by now; nobody should come back to this one, which can't be seen.
  if (routes[index]?.key !== key) closeRoute(navigation, key);
}
