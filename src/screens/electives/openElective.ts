import { StackActions, useNavigation } from '@react-navigation/native';
import { useOpenRoute } from '../../hooks/openRoute';
import type { RouteRecord } from '../../routes/define';

/** "push" lays another page of the same kind on top; otherwise an open one is gone back to. */
export type NavType = 'navigate' | 'push';

export function useOpenAs(navType: NavType) {
  const open = useOpenRoute();
  const navigation = useNavigation();
  return (route: RouteRecord, params: object) =>
    navType === 'push' ? navigation.dispatch(StackActions.push(route.ROUTE, params)) : open(route, params);
}
