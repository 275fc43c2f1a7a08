import type { ConfigPlugin } from 'expo/config-plugins';
import { settings } from './build.ts';

/** Where links that open the app begin: on our site, and on the attribution service's host, which invitations name. */
const PLACES = [
  { address: settings.DEEP_LINK_DOMAIN_URL, pathPrefix: '/apps/tovalen' },
  { address: settings.INSTALL_LINK_URL, pathPrefix: '/Zb5o' },
];

export const withUniversalLinks: ConfigPlugin = (config) => {
  // A local build leaves hosts out.
  const places = PLACES.flatMap(({ address, pathPrefix }) =>
    address ? [{ scheme: 'https', host: new URL(address).host, pathPrefix }] : [],
  );
  config.ios = { ...config.ios, associatedDomains: places.map(({ host }) => `applinks:${host}`) };
  // One filter each: a filter would mix its hosts and paths.
  const intentFilters = places.map((place) => ({
    action: 'VIEW',
    autoVerify: true,
    data: [place],
    category: ['BROWSABLE', 'DEFAULT'],
  }));
  config.android = { ...config.android, intentFilters };
  return config;
};
