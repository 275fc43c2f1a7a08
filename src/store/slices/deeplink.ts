import type { UnknownAction } from 'redux';
import { DEEP_LINK_UNIVERSAL_URL } from '../../constants/config';
import { readAppLink } from '../../utils/appLink';

export const ACTIONS = {
  SET_INITIAL_DEEP_LINK: 'SET_INITIAL_DEEP_LINK',
  SET_DEEP_LINK: 'SET_DEEP_LINK',
  REMOVE_DEEP_LINK: 'REMOVE_DEEP_LINK',
  ENABLE_DEEP_LINKS: 'ENABLE_DEEP_LINKS',
  DISABLE_DEEP_LINKS: 'DISABLE_DEEP_LINKS',
} as const;

type Link = string | null | undefined;

/** The link that the app was opened with, if any: settles what the splash waits for. */
export const setInitialDeeplink = (url?: Link) => ({ type: ACTIONS.SET_INITIAL_DEEP_LINK, payload: { url } });
export const setDeeplink = (url?: Link) => ({ type: ACTIONS.SET_DEEP_LINK, payload: { url } });
export const removeDeeplink = () => ({ type: ACTIONS.REMOVE_DEEP_LINK });
export const enableDeeplinks = () => ({ type: ACTIONS.ENABLE_DEEP_LINKS });
/** Links that come meanwhile are dropped. */
export const disableDeeplinks = () => ({ type: ACTIONS.DISABLE_DEEP_LINKS });

export type DeeplinkState = {
  /** The pending link, whole. */
  url: string | null;
  /** Its path without prefix and query; empty for a link of another kind. */
  urlPath: string | null;
  initialURLProcessed: boolean;
  /** By how many screens: a form may lie beneath another one. */
  disabled: number;
};

const NO_LINK = { url: null, urlPath: null };

export const initialState: DeeplinkState = { ...NO_LINK, initialURLProcessed: false, disabled: 0 };

export function getURLAndPath(url: Link): Pick<DeeplinkState, 'url' | 'urlPath'> {
  if (!url || url === DEEP_LINK_UNIVERSAL_URL) return { url: null, urlPath: null };
  return { url, urlPath: readAppLink(url)?.path ?? '' };
}

export function deeplinkReducer(state = initialState, action: UnknownAction): DeeplinkState {
  const { payload } = action as ReturnType<typeof setDeeplink>;
  switch (action.type) {
    case ACTIONS.SET_INITIAL_DEEP_LINK:
      return { ...state, ...getURLAndPath(payload.url), initialURLProcessed: true };
    case ACTIONS.SET_DEEP_LINK:
      return !state.initialURLProcessed || state.disabled ? state : { ...state, ...getURLAndPath(payload.url) };
    case ACTIONS.REMOVE_DEEP_LINK:
      return { ...state, ...NO_LINK };
    case ACTIONS.ENABLE_DEEP_LINKS:
      return { ...state, disabled: Math.max(0, state.disabled - 1) };
    case ACTIONS.DISABLE_DEEP_LINKS:
      return { ...state, disabled: state.disabled + 1 };
    default:
      return state;
  }
}
