import type { UnknownAction } from 'redux';
import { DEEP_LINK_UNIVERSAL_URL } from '../../constants/config';
import { readAppLink } from '../../utils/appLink';

export const ACTIONS = {
  SET_INITIAL_DEEP_LINK: 'SET_INITIAL_DEEP_LINK',
  SET_DEEP_LINK: 'SET_DEEP_LINK',
  DEEP_LINK_OPENED: 'DEEP_LINK_OPENED',
  REMOVE_DEEP_LINK: 'REMOVE_DEEP_LINK',
  ENABLE_DEEP_LINKS: 'ENABLE_DEEP_LINKS',
  DISABLE_DEEP_LINKS: 'DISABLE_DEEP_LINKS',
} as const;

type Link = string | null | undefined;

/** The link that the app was opened with, if any: settles what the splash waits for. */
export const setInitialDeeplink = (url?: Link) => ({ type: ACTIONS.SET_INITIAL_DEEP_LINK, payload: { url } });
export const setDeeplink = (url?: Link) => ({ type: ACTIONS.SET_DEEP_LINK, payload: { url } });
/** From now on the screen that it leads to may take the link off: one that was open already would take it too soon. */
export const deeplinkOpened = () => ({ type: ACTIONS.DEEP_LINK_OPENED });
export const removeDeeplink = () => ({ type: ACTIONS.REMOVE_DEEP_LINK });
export const enableDeeplinks = () => ({ type: ACTIONS.ENABLE_DEEP_LINKS });
/** Links that come meanwhile are dropped. */
export const disableDeeplinks = () => ({ type: ACTIONS.DISABLE_DEEP_LINKS });

export type DeeplinkState = {
  /** The pending link, whole. */
  url: string | null;
  /** Its path without prefix and query; empty for a link of another kind. */
  urlPath: string | null;
  /** The pending link has been opened at least once. */
  opened: boolean;
  initialURLProcessed: boolean;
  disabled: boolean;
};

const NO_LINK = { url: null, urlPath: null, opened: false };

export const initialState: DeeplinkState = { ...NO_LINK, initialURLProcessed: false, disabled: false };

const pending = (url: Link) => ({ ...NO_LINK, ...getURLAndPath(url) });

export function getURLAndPath(url: Link): Pick<DeeplinkState, 'url' | 'urlPath'> {
  if (!url || url === DEEP_LINK_UNIVERSAL_URL) return { url: null, urlPath: null };
  return { url, urlPath: readAppLink(url)?.path ?? '' };
}

export function deeplinkReducer(state = initialState, action: UnknownAction): DeeplinkState {
  const { payload } = action as ReturnType<typeof setDeeplink>;
  switch (action.type) {
    case ACTIONS.SET_INITIAL_DEEP_LINK:
      return { ...state, ...pending(payload.url), initialURLProcessed: true };
    case ACTIONS.SET_DEEP_LINK:
      return !state.initialURLProcessed || state.disabled ? state : { ...state, ...pending(payload.url) };
    case ACTIONS.DEEP_LINK_OPENED:
      return { ...state, opened: true };
    case ACTIONS.REMOVE_DEEP_LINK:
      return { ...state, ...NO_LINK };
    case ACTIONS.ENABLE_DEEP_LINKS:
      return { ...state, disabled: false };
    case ACTIONS.DISABLE_DEEP_LINKS:
      return { ...state, disabled: true };
    default:
      return state;
  }
}
