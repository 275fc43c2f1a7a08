/*
 * Tells subscribers when the keyboard comes and goes. Two listeners that live as long as the
 * module keep its last place, so that later subscribers can learn it.
 */
import { Keyboard, Platform } from 'react-native';
import type { KeyboardEvents, KeyboardPlace } from './events.types';

/**
 * Android sends no "will" events, so there the news comes once the keyboard has moved.
 */
const SHOW = Platform.OS === 'ios' ? 'keyboardWillShow' : 'keyboardDidShow';
const HIDE = Platform.OS === 'ios' ? 'keyboardWillHide' : 'keyboardDidHide';

// `Keyboard.metrics()` would still tell of an iPhone's keyboard that is on its way out.
let place: KeyboardPlace | undefined;
Keyboard.addListener(SHOW, ({ endCoordinates: { height, screenY } }) => {
  place = { height, screenY };
});
Keyboard.addListener(HIDE, () => {
  place = undefined;
});

export const keyboard: KeyboardEvents = {
  subscribe({ onShow, onHide }) {
    const subscriptions = [
      Keyboard.addListener(SHOW, ({ endCoordinates: { height, screenY }, duration }) =>
        onShow?.({ height, screenY, duration }),
      ),
      Keyboard.addListener(HIDE, (event) => onHide?.({ duration: event?.duration })),
    ];
    // Who subscribes while the keyboard is up hears of it at once, without a duration.
    if (place) onShow?.(place);
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  },
  dismiss: () => Keyboard.dismiss(),
};
