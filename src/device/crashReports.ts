import * as Sentry from '@sentry/react-native';
import { bareAddress } from './bareAddress';
import { idle } from './idle';
import type { CrashReports } from './vendors.types';

/** The vendor's code takes a tenth of the way to the first button: it runs well after that, or once something breaks. */
const START = 3000;

let begin: (() => void) | undefined;
const notes: (() => void)[] = [];
const inTurn = (note: () => void) => void (begin ? notes.push(note) : note());

const withoutSecrets = (note: Sentry.Breadcrumb): Sentry.Breadcrumb =>
  /^http/.test(note.data?.url) ? { ...note, data: { ...note.data, url: bareAddress(note.data?.url) } } : note;

type Rejections = { enablePromiseRejectionTracker?(to: { allRejections: true; onUnhandled: Heard }): void };
type Heard = (id: number, error: unknown) => void;

export const crashReports: CrashReports = {
  start({ dsn, release, dist }) {
    const handler = ErrorUtils.getGlobalHandler();
    begin = () => {
      begin = undefined;
      ErrorUtils.setGlobalHandler(handler);
      // What breaks here may not break the app, nor hide what was to be reported.
      try {
        Sentry.init({
          dsn,
          release,
          dist,
          enableAutoSessionTracking: true,
          enableNativeCrashHandling: false,
          beforeBreadcrumb: withoutSecrets,
          // An iPhone's own notes of the same requests.
          enableNetworkBreadcrumbs: false,
        });
        for (const note of notes.splice(0)) note();
      } catch {}
    };
    ErrorUtils.setGlobalHandler((error, isFatal) => {
      begin?.();
      ErrorUtils.getGlobalHandler()(error, isFatal);
    });
    const rejections: Rejections | null = HermesInternal;
    rejections?.enablePromiseRejectionTracker?.({
      allRejections: true,
      onUnhandled: (_, error) => crashReports.error(error),
    });
    setTimeout(() => idle().then(() => begin?.()), START);
  },
  setUser: (user) => inTurn(() => Sentry.setUser(user)),
  note(category, message, data, level) {
    const timestamp = Date.now() / 1000;
    inTurn(() => Sentry.addBreadcrumb({ category, message, data, level, timestamp }));
  },
  error(error) {
    begin?.();
    Sentry.captureException(error);
  },
};
