import type { NavigationAction, ParamListBase, Router, StackNavigationState } from '@react-navigation/native';
import { UPGRADE_MODAL } from '../constants/routes';

type RootState = StackNavigationState<ParamListBase>;

const isOnTop = ({ routes }: { routes: readonly { name: string }[] }) => routes.at(-1)?.name === UPGRADE_MODAL.ROUTE;

/** No link, and no screen beneath that opens another, may take the card away that demands a newer app, or cover it. */
export const keepUpgrade = <Action extends NavigationAction>(
  router: Router<RootState, Action>,
): Partial<Router<RootState, Action>> => ({
  getStateForAction(state, action, options) {
    const next = router.getStateForAction(state, action, options);
    return next && isOnTop(state) && !isOnTop(next) ? state : next;
  },
});
