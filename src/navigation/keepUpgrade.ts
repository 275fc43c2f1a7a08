import type { NavigationAction, ParamListBase, Router, StackNavigationState } from '@react-navigation/native';
import { UPGRADE_MODAL } from '../routes';

type RootState = StackNavigationState<ParamListBase>;

/** No link, and no screen beneath that opens another, may take the card away that demands a newer app, or cover it. */
export const keepUpgrade = <Action extends NavigationAction>(
  router: Router<RootState, Action>,
): Partial<Router<RootState, Action>> => ({
  getStateForAction(state, action, options) {
    const next = router.getStateForAction(state, action, options);
    const top = state.routes.at(-1);
    const isOthers = top?.name === UPGRADE_MODAL.ROUTE && action.source !== top.key;
    return next && isOthers && next.routes.at(-1)?.name !== UPGRADE_MODAL.ROUTE ? state : next;
  },
});
