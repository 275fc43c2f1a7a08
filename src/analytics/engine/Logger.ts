/*
 * Writes to the console while it is switched on; what comes while it is off is dropped, not kept.
 */
import type { Log } from './types';

export class Logger implements Log {
  logEnabled: boolean;

  constructor(logEnabled = false) {
    this.logEnabled = logEnabled;
  }

  log(...values: unknown[]) {
    if (this.logEnabled) console.log('TovAnalytics: ', ...values);
  }

  enableLogs() {
    this.logEnabled = true;
  }

  disableLogs() {
    this.logEnabled = false;
  }
}
