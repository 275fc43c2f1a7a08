import { record } from './browser/calls';
import { events } from './browser/events';
import type { BackKey } from './events.types';

let listeners: { ask: () => boolean }[] = [];

events.back.subscribe(() => {
  if (![...listeners].reverse().some(({ ask }) => ask())) backKey.exit();
});

// A dialog of the browser's own closes by that key itself.
globalThis.document?.addEventListener('keydown', ({ key, defaultPrevented }) => {
  if (key === 'Escape' && !defaultPrevented && !document.querySelector('dialog[open]')) events.back.emit();
});

export const backKey: BackKey = {
  subscribe(listener) {
    const own = { ask: listener };
    listeners.push(own);
    return () => {
      listeners = listeners.filter((other) => other !== own);
    };
  },
  exit: () => record('backKey.exit'),
};
