import { useState } from 'react';
import type { ButtonState } from '../theme/buttonConfig';

/** A busy button wears the colours of a pressed one. */
export function getButtonState(disabled: boolean, busy: boolean, pressed: boolean): ButtonState {
  if (disabled) return 'disabled';
  return busy || pressed ? 'active' : 'inactive';
}

/** Of what stands in the button, never of its background. */
export function getOpacity(disabled: boolean, busy: boolean) {
  if (disabled) return 0.5;
  return busy ? 0 : 1;
}

/** Whether a finger is on the button. One that is blocked under the finger hears of no release. */
export function usePressed(blocked: boolean) {
  const [pressed, setPressed] = useState(false);
  if (blocked && pressed) setPressed(false);
  return { pressed, onPressIn: () => setPressed(true), onPressOut: () => setPressed(false) };
}
