import { StackActions, useNavigation } from '@react-navigation/native';
import { useOpenRoute } from '../../hooks/openRoute';
import type { RouteRecord } from '../../routes/define';
import type { Given, ParamsOf } from '../../routes/props';

/** "push" lays another page of the same kind on top; otherwise an open one is gone back to. */
export type NavType = 'navigate' | 'push';

export function useOpenAs(navType: NavType) {
  const open = useOpenRoute();
  const navigation = useNavigation();
  return <Route extends RouteRecord>(route: Route, ...given: Given<ParamsOf<Route>>) =>
    navType === 'push' ? navigation.dispatch(StackActions.push(route.ROUTE, given[0])) : open(route, ...given);
}
