/*
 * Stands in for analytics in the browser: each call is handed to record under its own name with
 * its arguments, and Firebase is not involved.
 */
import { record } from './browser/calls';
import type { GoogleAnalytics } from './vendors.types';

export const googleAnalytics: GoogleAnalytics = {
  start: (options) => record('googleAnalytics.start', options),
  screen: (screen) => record('googleAnalytics.screen', screen),
  event: (name, attributes) => record('googleAnalytics.event', name, attributes),
  login: (method) => record('googleAnalytics.login', method),
  setUser: (id) => record('googleAnalytics.setUser', id),
};
