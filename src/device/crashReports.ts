import * as Sentry from '@sentry/react-native';
import type { CrashReports } from './vendors.types';

export const crashReports: CrashReports = {
  start: ({ dsn, release, dist }) =>
    Sentry.init({ dsn, release, dist, enableAutoSessionTracking: true, enableNativeCrashHandling: false }),
  setUser: (user) => Sentry.setUser(user),
  note: (category, message, data, level) => Sentry.addBreadcrumb({ category, message, data, level }),
  error: (error) => void Sentry.captureException(error),
};
