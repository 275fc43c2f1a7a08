import { record } from './browser/calls';
import { events } from './browser/events';
import type { BackKey } from './events.types';

let listeners: { ask: () => boolean }[] = [];

events.back.subscribe(() => {
  if (![...listeners].reverse().some(({ ask }) => ask())) backKey.exit();
});

// A dialog of the browser's own closes by that key itself. On the way down: a field keeps its keys to itself.
globalThis.document?.addEventListener(
  'keydown',
  ({ key }) => {
    if (key === 'Escape' && !document.querySelector('dialog[open]')) events.back.emit();
  },
  true,
);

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
