import {
  type NavigationProp,
  type ParamListBase,
  StackActions,
  useNavigation,
  useRoute,
} from '@react-navigation/native';
import type { RouteRecord } from '../constants/routes';

export type Navigation = Pick<NavigationProp<ParamListBase>, 'dispatch' | 'getState' | 'isFocused' | 'navigate'>;
type Nested = readonly [route: string, params: object, options: { pop: boolean }];

/** Goes back to the route where it is open already, else opens it: two taps never open it twice. */
const BACK_TO_OPEN = { pop: true, merge: true };

/** The one way to open a route: `open(CHAT_SCREEN, { id })`, or `open(...getMainScreenNavArgs(screen, params))`. */
export function useOpenRoute() {
  const navigation = useNavigation<Navigation>();
  return (...target: [route: RouteRecord, params?: object] | Nested) => {
    const [route, params, options = BACK_TO_OPEN] = target;
    navigation.navigate(typeof route === 'string' ? route : route.ROUTE, params, options);
  };
}

/** Takes the route itself out of its stack, wherever it lies there: going back would take whatever is on top. */
export function closeRoute(navigation: Navigation, key: string) {
  const state = navigation.getState();
  if (!state?.routes.some((route) => route.key === key)) return;
  navigation.dispatch({ ...StackActions.pop(1), source: key, target: state.key });
}

export function useCloseRoute() {
  const navigation = useNavigation<Navigation>();
  const { key } = useRoute();
  return () => closeRoute(navigation, key);
}
