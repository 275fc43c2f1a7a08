import { record } from './browser/calls';
import { events } from './browser/events';
import type { KeyboardEvents } from './events.types';
import { QUIET } from './pressGuard';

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

const FIELDS = 'input, textarea, select, [contenteditable]';
const PRESSED = 'button, a, [role=button], [role=link], [role=radio], [role=checkbox], [role=tab]';

let lastDown = Number.NEGATIVE_INFINITY;
// On a phone a pressed button leaves the keyboard where it is, and so does the second half of a double tap, which may
// meet the next screen already. A browser would take the caret away.
globalThis.document?.addEventListener('mousedown', (event) => {
  const { target, timeStamp } = event;
  const isSecond = timeStamp - lastDown < QUIET;
  lastDown = timeStamp;
  if (!document.querySelector('input:focus, textarea:focus') || !(target instanceof Element)) return;
  if (!target.closest(FIELDS) && (isSecond || target.closest(PRESSED))) event.preventDefault();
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
