import { record } from './browser/calls';
import type { CrashReports } from './vendors.types';

export const crashReports: CrashReports = {
  start: (options) => record('crashReports.start', options),
  setUser: (user) => record('crashReports.setUser', user),
  note: (category, message, attributes) => record('crashReports.note', category, message, attributes),
  error: (error) => record('crashReports.error', String(error)),
};
