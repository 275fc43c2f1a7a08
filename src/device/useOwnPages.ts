import { useRef } from 'react';
import { originOf } from './origin';

/**
 * Which pages are the address's own: those of the host where its first load ends, as short links lead on. Until then the
 * way may lead anywhere, but never from https to plain http. `load` is another text for each load of the address.
 */
export function useOwnPages(load: string, uri: string) {
  const home = useRef<{ load: string; url: string }>(undefined);
  const known = () => (home.current?.load === load ? home.current.url : undefined);
  const isSafe = (url: string) => (/^https:/i.test(uri) ? /^https:/i : /^https?:/i).test(url);
  return {
    isOwn(url: string) {
      const own = known();
      return own === undefined ? isSafe(url) : originOf(url) === originOf(own);
    },
    ended(url: string, isFailed: boolean) {
      if (!isFailed) home.current = { load, url: known() ?? (isSafe(url) ? url : uri) };
      // Android tells of an end before the failure.
      else if (url === known()) home.current = undefined;
    },
  };
}
