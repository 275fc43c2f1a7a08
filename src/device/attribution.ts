import appsFlyer from 'react-native-appsflyer';
import type { Attribution } from './vendors.types';

/** iOS: how long the first report waits for the person's answer about tracking. */
const ATT_SECONDS = 60;
const ignore = () => {};

export const attribution: Attribution = {
  async start({ devKey, appId, oneLinkHost }) {
    if (oneLinkHost) appsFlyer.setOneLinkCustomDomains([oneLinkHost], ignore, ignore);
    await appsFlyer.initSdk({
      devKey,
      appId,
      isDebug: false,
      onInstallConversionDataListener: true,
      onDeepLinkListener: false,
      timeToWaitForATTUserAuthorization: ATT_SECONDS,
    });
  },
  onInstall: (listener) => appsFlyer.onInstallConversionData((record) => listener({ ...record })),
  onOpen: (listener) => appsFlyer.onAppOpenAttribution((record) => listener({ ...record })),
  // Refused until the service has started, which only production builds do.
  event: (name, attributes) => appsFlyer.logEvent(name, attributes, ignore, ignore),
  setUser: (id) => appsFlyer.setCustomerUserId(id, ignore),
  id: () => new Promise((done) => appsFlyer.getAppsFlyerUID((error, id) => done(error ? null : (id ?? null)))),
};
