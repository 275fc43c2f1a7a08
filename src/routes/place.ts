import { HOME_TABS, MAIN_STACK, PROGRESS_TABS } from '.';
import { ALL_ROUTES, type Kind, type RouteRecord } from './define';

const IN_MAIN = [MAIN_STACK];
const IN_TABS = [MAIN_STACK, HOME_TABS];

/** The navigators around a route, outermost first; none in the root stack. */
const WITHIN: Record<Kind, RouteRecord[]> = {
  screen: IN_MAIN,
  'home tab': IN_TABS,
  'progress tab': [...IN_TABS, PROGRESS_TABS],
  sheet: [],
  card: [],
};

export const navigatorsOf = ({ kind }: RouteRecord) => WITHIN[kind];

export const routeNamed = (name: string) => ALL_ROUTES.find(({ ROUTE }) => ROUTE === name);

/** The arguments of `navigate` that open a route from wherever. Without `pop` a second main stack would open on top. */
export function navArgsTo(route: RouteRecord, own?: object) {
  const { name, params } = navigatorsOf(route).reduceRight<{ name: string; params?: object }>(
    (inner, { ROUTE }) => ({ name: ROUTE, params: { screen: inner.name, params: inner.params, pop: true } }),
    { name: route.ROUTE, params: own },
  );
  return [name, params ?? {}, { pop: true }] as const;
}
