import { Keyboard, Platform } from 'react-native';
import type { KeyboardEvents } from './events.types';

const SHOW = Platform.OS === 'ios' ? 'keyboardWillShow' : 'keyboardDidShow';
const HIDE = Platform.OS === 'ios' ? 'keyboardWillHide' : 'keyboardDidHide';

export const keyboard: KeyboardEvents = {
  subscribe({ onShow, onHide }) {
    const subscriptions = [
      Keyboard.addListener(SHOW, ({ endCoordinates }) =>
        onShow?.({ height: endCoordinates.height, screenY: endCoordinates.screenY }),
      ),
      Keyboard.addListener(HIDE, () => onHide?.()),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  },
  dismiss: () => Keyboard.dismiss(),
};
