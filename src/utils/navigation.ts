import { HOME_TABS, MAIN_STACK } from '../constants/routes';

// Without these a second main stack would open on top of the first.
const BACK_TO_OPEN = { pop: true, merge: true };

/** The arguments of `navigate` that open a screen of the main stack, from wherever. */
export const getMainScreenNavArgs = (screen: string, params?: object) =>
  [MAIN_STACK.ROUTE, { screen, params, ...BACK_TO_OPEN }, { pop: true }] as const;

/** The same for a home tab. */
export const getHomeScreenNavArgs = (screen: string, params?: object) =>
  getMainScreenNavArgs(HOME_TABS.ROUTE, { screen, params, ...BACK_TO_OPEN });
