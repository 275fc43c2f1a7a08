import type { InitialState } from '@react-navigation/native';
import { DEEPLINKS } from '../../constants/deeplinks';
import type { StudentRecord } from '../../constants/records';
import { HOME_TABS, MAIN_STACK, type RouteRecord } from '../../constants/routes';
import { readAppLink } from '../../utils/appLink';
import { getLinkedNavArgs } from '../../utils/navigation';
import { linkParams } from './params';

type Route = InitialState['routes'][number];

function findTarget(url: string, students: StudentRecord[]) {
  const link = readAppLink(url);
  const row = DEEPLINKS.find(({ route }) => route.PATH === link?.path);
  if (!link || !row) return null;
  const { route, within, above } = row;
  const own: Route = { name: route.ROUTE, params: linkParams(route, link.query, students) };
  // A link with a query leaves the tab beneath to the child.
  return { row, own, within, above: link.query ? [] : above };
}

const inside = (navigators: RouteRecord[], routes: Route[]): Route[] =>
  navigators.reduceRight((inner, { ROUTE }) => [{ name: ROUTE, state: { routes: inner } }], routes);

/** What the app starts with when this link opened it: the screen, and the home tabs beneath it. */
export function linkState(url: string, students: StudentRecord[]): InitialState | undefined {
  const target = findTarget(url, students);
  if (!target) return undefined;
  const { own, within, above } = target;
  const beneath = [...[MAIN_STACK, HOME_TABS].slice(within.length), ...above];
  const last = beneath.pop();
  return { routes: inside(within, last ? [...inside(beneath, [{ name: last.ROUTE }]), own] : [own]) };
}

/** The arguments of `navigate` that open the link in the running app. */
export function linkNavArgs(url: string, students: StudentRecord[]) {
  const target = findTarget(url, students);
  if (!target) return null;
  return getLinkedNavArgs(target.row, target.own.params);
}
