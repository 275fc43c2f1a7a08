import type { InitialState } from '@react-navigation/native';
import type { Id, StudentRecord } from '../../constants/records';
import { HOME_TABS, MAIN_STACK, PROGRESS_TABS } from '../../routes';
import { ALL_ROUTES, type RouteRecord } from '../../routes/define';
import { navArgsTo, navigatorsOf } from '../../routes/place';
import { readAppLink } from '../../utils/appLink';
import { findActiveStudent } from '../../utils/students';
import { tabsOf } from '../progress-tabs/tabsOf';
import { linkParams } from './params';

type Route = InitialState['routes'][number];
type Family = { students: StudentRecord[]; activeProfileId?: Id };

/** Where a link leads, and for which child. */
export type Target = { route: RouteRecord; above: readonly RouteRecord[]; params: object; childId?: Id };

export function findTarget(url: string, { students, activeProfileId }: Family): Target | null {
  const found = readAppLink(url);
  const route = ALL_ROUTES.find(({ link }) => link && link.path === found?.path);
  if (!found || !route?.link) return null;
  const { apid, ...params } = linkParams(route.link, found.query, students);
  const named = findActiveStudent(students, apid);
  if (apid && route.link.forEnrolled && !named?.enrolled_in_intel) return null;
  const child = named ?? findActiveStudent(students, activeProfileId);
  const isMissing = route.kind === 'progress tab' && !tabsOf(child).includes(route);
  // A link with a query leaves the tab beneath to the child.
  const above = found.query ? [] : (route.link.above ?? []);
  return { route: isMissing ? PROGRESS_TABS : route, above, params, childId: child?.id };
}

const inside = (navigators: readonly RouteRecord[], routes: Route[]): Route[] =>
  navigators.reduceRight((inner, { ROUTE }) => [{ name: ROUTE, state: { routes: inner } }], routes);

/** What the app starts with when a link opened it: the screen, and the home tabs beneath it. */
export function linkState({ route, above, params }: Target): InitialState {
  const within = navigatorsOf(route);
  const own: Route = { name: route.ROUTE, params };
  const beneath = [...[MAIN_STACK, HOME_TABS].slice(within.length), ...above];
  const last = beneath.pop();
  return { routes: inside(within, last ? [...inside(beneath, [{ name: last.ROUTE }]), own] : [own]) };
}

/** The arguments of `navigate` that open it in the running app. */
export const linkNavArgs = ({ route, params }: Target) => navArgsTo(route, params);
