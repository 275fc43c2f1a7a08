import { record } from './browser/calls';
import { events } from './browser/events';
import type { KeyboardEvents } from './events.types';

let height = 0;
events.keyboard.subscribe((next) => {
  height = next;
});

/** A computer shows no keyboard: `window.device.keyboard(height)` moves one. */
export const keyboard: KeyboardEvents = {
  subscribe: ({ onShow, onHide }) =>
    events.keyboard.subscribe((next) => {
      if (next > 0) onShow?.({ height: next, screenY: window.innerHeight - next });
      else onHide?.({});
    }),
  dismiss() {
    record('keyboard.dismiss');
    if (document.activeElement instanceof HTMLElement) document.activeElement.blur();
    if (height > 0) events.keyboard.emit(0);
  },
};
