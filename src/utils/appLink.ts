import { DEEP_LINK_CUSTOM_URL, DEEP_LINK_UNIVERSAL_URL } from '../constants/config';

/** The app's own links begin with one of these. */
const PREFIXES = [DEEP_LINK_UNIVERSAL_URL, DEEP_LINK_CUSTOM_URL];

export const isAppDeepLink = (url?: string | null): url is string => PREFIXES.some((prefix) => url?.startsWith(prefix));

/**
 * Path and query of a link of ours; null for any other address. Mail programs and web pages change slashes, and add
 * fragments: `pendra://learn`, `pendra:///learn/` and `https://.../learn#top` are the same link.
 */
export function readAppLink(url: string): { path: string; query: string } | null {
  const prefix = PREFIXES.find((start) => url.startsWith(start));
  if (prefix === undefined) return null;
  const [address = ''] = url.slice(prefix.length).split('#');
  const [path = '', ...query] = address.split('?');
  return { path: path.replace(/^\/+|\/+$/g, ''), query: query.join('?') };
}
