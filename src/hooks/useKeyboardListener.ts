import { useEffect, useEffectEvent } from 'react';
import type { KeyboardListeners } from '../device/events.types';
import { keyboard } from '../device/keyboard';

type Options = {
  showListener?: KeyboardListeners['onShow'];
  hideListener?: KeyboardListeners['onHide'];
  enabled?: boolean;
};

/** Hears the keyboard come and go: before it moves on iOS, after it has moved on Android. */
export function useKeyboardListener({ showListener, hideListener, enabled = true }: Options) {
  const onShow = useEffectEvent<NonNullable<KeyboardListeners['onShow']>>((place) => showListener?.(place));
  const onHide = useEffectEvent<NonNullable<KeyboardListeners['onHide']>>((move) => hideListener?.(move));
  useEffect(() => (enabled ? keyboard.subscribe({ onShow, onHide }) : undefined), [enabled]);
}
