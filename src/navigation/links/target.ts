import type { InitialState } from '@react-navigation/native';
import type { StudentRecord } from '../../constants/records';
import { HOME_TABS, MAIN_STACK } from '../../routes';
import { ALL_ROUTES, type RouteRecord } from '../../routes/define';
import { navArgsTo, navigatorsOf } from '../../routes/place';
import { readAppLink } from '../../utils/appLink';
import { linkParams } from './params';

type Route = InitialState['routes'][number];

function findTarget(url: string, students: StudentRecord[]) {
  const found = readAppLink(url);
  const route = ALL_ROUTES.find(({ link }) => link && link.path === found?.path);
  if (!found || !route?.link) return null;
  // A link with a query leaves the tab beneath to the child.
  const above = found.query ? [] : (route.link.above ?? []);
  return { route, above, params: linkParams(route.link, found.query, students) };
}

const inside = (navigators: readonly RouteRecord[], routes: Route[]): Route[] =>
  navigators.reduceRight((inner, { ROUTE }) => [{ name: ROUTE, state: { routes: inner } }], routes);

/** What the app starts with when this link opened it: the screen, and the home tabs beneath it. */
export function linkState(url: string, students: StudentRecord[]): InitialState | undefined {
  const target = findTarget(url, students);
  if (!target) return undefined;
  const within = navigatorsOf(target.route);
  const own: Route = { name: target.route.ROUTE, params: target.params };
  const beneath = [...[MAIN_STACK, HOME_TABS].slice(within.length), ...target.above];
  const last = beneath.pop();
  return { routes: inside(within, last ? [...inside(beneath, [{ name: last.ROUTE }]), own] : [own]) };
}

/** The arguments of `navigate` that open the link in the running app. */
export function linkNavArgs(url: string, students: StudentRecord[]) {
  const target = findTarget(url, students);
  return target && navArgsTo(target.route, target.params);
}
