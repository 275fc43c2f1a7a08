/*
 * Passes each call to the shared record under its method's name. An error is kept as its text.
 */
import { record } from './browser/calls';
import type { CrashReports } from './vendors.types';

export const crashReports: CrashReports = {
  start: (options) => record('crashReports.start', options),
  setUser: (user) => record('crashReports.setUser', user),
  note: (...note) => record('crashReports.note', ...note),
  error: (error) => record('crashReports.error', String(error)),
};
