import type { Deeplink } from '../constants/deeplinks';
import { HOME_TABS, MAIN_STACK } from '../constants/routes';

// Without these a second main stack would open on top of the first.
const BACK_TO_OPEN = { pop: true, merge: true };

/** The arguments of `navigate` that open a screen of the main stack, from wherever. */
export const getMainScreenNavArgs = (screen: string, params?: object) =>
  [MAIN_STACK.ROUTE, { screen, params, ...BACK_TO_OPEN }, { pop: true }] as const;

/** The same for a home tab. */
export const getHomeScreenNavArgs = (screen: string, params?: object) =>
  getMainScreenNavArgs(HOME_TABS.ROUTE, { screen, params, ...BACK_TO_OPEN });

/** The same for any screen that a link can open, wherever it lies. */
export function getLinkedNavArgs({ route, within }: Pick<Deeplink, 'route' | 'within'>, ownParams?: object) {
  const { name, params } = within.reduceRight<{ name: string; params?: object }>(
    (inner, { ROUTE }) => ({ name: ROUTE, params: { screen: inner.name, params: inner.params, pop: true } }),
    { name: route.ROUTE, params: ownParams },
  );
  return [name, params ?? {}, { pop: true }] as const;
}
