import type { LayoutAnimationConfig } from 'react-native';
import { platform } from '../device/platform';

/** How content moves when the keyboard comes and goes. */
export const getLayoutAnimationConfig = (): LayoutAnimationConfig =>
  platform.os() === 'android'
    ? { duration: 150, update: { type: 'easeInEaseOut' } }
    : { duration: 300, update: { type: 'keyboard' } };

/** Android counts its navigation bar to the keyboard's height or not, by device; the top edge is always right. */
export const getKeyboardHeight = (keyboard: { height: number; screenY: number }, deviceHeight: number): number =>
  platform.os() === 'android' ? deviceHeight - keyboard.screenY : keyboard.height;
