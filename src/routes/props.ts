import type { NavigationProp, ParamListBase, RouteProp } from '@react-navigation/native';
import type { StudentRecord } from '../constants/records';
import type { RouteName, RouteRecord } from './define';

export type Navigation = Pick<
  NavigationProp<ParamListBase>,
  'dispatch' | 'getParent' | 'getState' | 'isFocused' | 'navigate' | 'setParams'
>;

/** What a route is opened with. */
export type ParamsOf<Route> =
  Route extends RouteRecord<infer Params> ? Params : Route extends RouteName<infer Params> ? Params : never;

/** Where everything in it may be left out, so may the whole. */
type Arriving<Params> = object extends Params ? Params | undefined : Params;
export type Given<Params> = undefined extends Arriving<Params> ? [params?: Params] : [params: Params];

/** What the navigator hands to the screen of a route: `ScreenProps<typeof TREL_CHAPTER_SCREEN>`. */
export type ScreenProps<Route extends RouteRecord> = {
  navigation: Navigation;
  route: RouteProp<{ route: Arriving<ParamsOf<Route>> & (object | undefined) }>;
} & (Route extends RouteRecord<infer _, true> ? { student: StudentRecord } : unknown);
