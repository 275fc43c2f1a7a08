import { record } from './browser/calls';
import { events } from './browser/events';
import type { KeyboardEvents } from './events.types';

let height = 0;
events.keyboard.subscribe((next) => {
  height = next;
});

const CHOICES = '[role=radio], [role=checkbox], [role=tab]';

// The space bar presses a browser's own choices; ours it would scroll away.
globalThis.document?.addEventListener('keydown', (event) => {
  const { key, target, repeat } = event;
  if (key !== ' ' || !(target instanceof HTMLElement) || !target.matches(CHOICES)) return;
  event.preventDefault();
  if (!repeat) target.click();
});

/** A computer shows no keyboard: `window.device.keyboard(height)` moves one. */
export const keyboard: KeyboardEvents = {
  subscribe({ onShow, onHide }) {
    const show = (next: number) => onShow?.({ height: next, screenY: window.innerHeight - next });
    if (height > 0) show(height);
    return events.keyboard.subscribe((next) => (next > 0 ? show(next) : onHide?.({})));
  },
  dismiss() {
    record('keyboard.dismiss');
    // A pressed button keeps the focus: it never held the keyboard.
    document.querySelector<HTMLElement>('input:focus, textarea:focus')?.blur();
    if (height > 0) events.keyboard.emit(0);
  },
};
