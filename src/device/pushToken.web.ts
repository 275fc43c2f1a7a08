import { record } from './browser/calls';
import { events } from './browser/events';
import type { PushToken } from './push.types';

/** No browser has such a token: it comes when `window.device.pushToken(text)` gives one. */
export const pushToken: PushToken = {
  get() {
    record('pushToken.get');
    return new Promise((done) => {
      const end = events.pushToken.subscribe((token) => {
        end();
        done(token);
      });
    });
  },
  subscribe: events.pushToken.subscribe,
  askToShow: () => record('pushToken.askToShow'),
};
