import { StackActions, useNavigation, useRoute } from '@react-navigation/native';
import { uncover } from '../device/pressGuard';
import type { RouteName, RouteRecord } from '../routes/define';
import { navArgsTo, navigatorsOf, routeNamed } from '../routes/place';
import type { Given, Navigation, ParamsOf } from '../routes/props';

export type { Navigation } from '../routes/props';

/** Goes back to the route where it is open already, else opens it: two taps never open it twice. */
const BACK_TO_OPEN = { pop: true, merge: true };

function isInReach(navigation: Navigation | undefined, name: string): boolean {
  if (!navigation) return false;
  return navigation.getState()?.routeNames.includes(name) || isInReach(navigation.getParent(), name);
}

/** The one way to open a route, from wherever: `open(CHAT_WITH_TEACHER_SCREEN, { teacherId })`. */
export function useOpenRoute() {
  const navigation = useNavigation<Navigation>();
  return <Route extends RouteRecord | RouteName>(target: Route, ...[params]: Given<ParamsOf<Route>>) => {
    const route = routeNamed(typeof target === 'string' ? target : (target as RouteRecord).ROUTE);
    if (!route) return;
    // Sheets and cards lie in the outermost stack, which every screen reaches.
    if (navigatorsOf(route).length === 0 || isInReach(navigation, route.ROUTE))
      navigation.navigate(route.ROUTE, params, BACK_TO_OPEN);
    else navigation.navigate(...navArgsTo(route, params));
  };
}

/** Opens a screen in place of the own one: nobody comes back to that. A sheet closes first, then opens the next. */
export function useReplaceRoute() {
  const navigation = useNavigation<Navigation>();
  return <Route extends RouteRecord & { kind: 'screen' }>({ ROUTE }: Route, ...[params]: Given<ParamsOf<Route>>) =>
    navigation.dispatch(StackActions.replace(ROUTE, params));
}

/** Takes the route itself out of its stack, wherever it lies there: going back would take whatever is on top. */
export function closeRoute(navigation: Navigation, key: string) {
  const state = navigation.getState();
  if (!state?.routes.some((route) => route.key === key)) return;
  uncover();
  navigation.dispatch({ ...StackActions.pop(1), source: key, target: state.key });
}

export function useCloseRoute() {
  const navigation = useNavigation<Navigation>();
  const { key } = useRoute();
  return () => closeRoute(navigation, key);
}
