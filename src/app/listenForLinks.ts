import type { UnknownAction } from 'redux';
import { trackDebug } from '../analytics';
import { APP_STORE_ID, APPS_FLYER_DEV_KEY, INSTALL_LINK_HOST } from '../constants/config';
import { ROCKET_FLIGHT } from '../constants/splash';
import { attribution } from '../device/attribution';
import { links } from '../device/links';
import type { Attributes } from '../device/vendors.types';
import { setDeeplink, setInitialDeeplink } from '../store/slices/deeplink';
import { isAppDeepLink } from '../utils/appLink';

/** How much longer the splash stays for what the attribution service knows of the installation. */
const EXTRA_WAIT = 4500;

type Record = { status?: unknown; data?: { is_first_launch?: unknown; deep_link_value?: unknown; link?: unknown } };
type Link = string | undefined;

const textOf = (value: unknown): Link => (typeof value === 'string' && value ? value : undefined);
const deferredLink = ({ data }: Record) => textOf(data?.deep_link_value);
const isFirstLaunch = ({ status, data }: Record) => status === 'success' && String(data?.is_first_launch) === 'true';

/** The link of an ordinary opening is the raw one, which may be any address. Once the app runs, the system tells of it. */
function openingLink(record: Record, isRunning: boolean): Link {
  if (record.status !== 'success') return undefined;
  const raw = textOf(record.data?.link);
  return deferredLink(record) ?? (!isRunning && isAppDeepLink(raw) ? raw : undefined);
}

const isOurs = (url: string) => url.startsWith(`https://${INSTALL_LINK_HOST}/`) || isAppDeepLink(url);
/** Other apps answer a sign-in by opening an address with its token in it: of those, others hear the scheme only. */
const tellable = (url: Link) => (url && !isOurs(url) ? url.split(':')[0] : url);
/** The service also takes the address apart, so the token stands beside it, too. */
function tellableRecord(record: Record) {
  const link = textOf(record.data?.link);
  return link && !isOurs(link) ? { ...record, data: { link: tellable(link) } } : record;
}

/**
 * The last link that comes during the splash is the one that opened the app. A first launch may have been brought about
 * by a link, which only the attribution service knows: the splash waits a little longer for it.
 */
export function listenForLinks(dispatch: (action: UnknownAction) => void) {
  let phase: 'splash' | 'extra' | 'sent' = 'splash';
  let captured: Link;
  let installKnown = false;

  const settle = (url: Link) => {
    clearTimeout(timer);
    phase = 'sent';
    dispatch(setInitialDeeplink(url));
  };
  const take = (url: Link) => {
    if (!url) return;
    if (phase === 'sent') dispatch(setDeeplink(url));
    else captured = url;
  };

  // The kit may be broken or missing: the app starts all the same.
  const listen = (subscribe: () => () => void) => {
    try {
      return subscribe();
    } catch {
      trackDebug('appsFlyer init failed');
      return () => {};
    }
  };

  const stopInstall = listen(() =>
    attribution.onInstall((record: Attributes) => {
      stopInstall();
      installKnown = true;
      const first = isFirstLaunch(record);
      const link = first ? deferredLink(record) : undefined;
      if (phase === 'sent') take(link);
      else {
        captured = link ?? captured;
        if (phase === 'extra') settle(captured);
      }
      trackDebug('appsFlyer onInstallConversionData', { response: tellableRecord(record) });
    }),
  );
  const stopOpen = listen(() =>
    attribution.onOpen((record: Attributes) => {
      take(openingLink(record, phase === 'sent'));
      trackDebug('appsFlyer onAppOpenAttribution', { response: tellableRecord(record) });
    }),
  );
  attribution.start({ devKey: APPS_FLYER_DEV_KEY, appId: APP_STORE_ID, oneLinkHost: INSTALL_LINK_HOST }).then(
    () => trackDebug('appsFlyer init successfull'),
    () => trackDebug('appsFlyer init failed'),
  );
  const hear = (url: string) => {
    if (isAppDeepLink(url)) take(url);
    trackDebug('Linking listener', { url: tellable(url) });
  };
  const stopLinks = links.subscribe(hear);
  links.initial().then(
    // Whatever has come since is newer.
    (url) => {
      if (!captured && isAppDeepLink(url)) take(url);
    },
    () => {},
  );

  let timer = setTimeout(() => {
    if (installKnown) settle(captured);
    else {
      phase = 'extra';
      timer = setTimeout(() => {
        settle(captured);
        trackDebug('Splash screen extra timeout', { deeplink: tellable(captured) });
      }, EXTRA_WAIT);
    }
    trackDebug('Splash screen timeout', { deeplink: tellable(captured) });
  }, ROCKET_FLIGHT);

  return () => {
    clearTimeout(timer);
    stopInstall();
    stopOpen();
    stopLinks();
  };
}
