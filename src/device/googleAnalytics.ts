/*
 * Reports screens, events, logins and the user to Firebase Analytics. Every call asks client first
 * and does nothing if there is no Firebase app; screens and logins go through send as events of
 * their own.
 */
import { getAnalytics, logEvent, setAnalyticsCollectionEnabled, setUserId } from '@react-native-firebase/analytics';
import { getApps } from '@react-native-firebase/app';
import type { GoogleAnalytics } from './vendors.types';

/** A build without Firebase's settings file has no app to report for. */
const client = () => (getApps().length > 0 ? getAnalytics() : undefined);

function send(name: string, attributes: Record<string, unknown>) {
  const analytics = client();
  // The cast only satisfies the types; the name goes out unchanged.
  if (analytics) logEvent(analytics, name as 'custom', attributes);
}

export const googleAnalytics: GoogleAnalytics = {
  start() {
    const analytics = client();
    if (analytics) setAnalyticsCollectionEnabled(analytics, true);
  },
  screen: (screen) => send('screen_view', screen),
  event: send,
  login: (method) => send('login', { method }),
  setUser(id) {
    const analytics = client();
    if (analytics) setUserId(analytics, id);
  },
};
