import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { LayoutAnimation, type LayoutAnimationConfig } from 'react-native';
import { useTheme } from '../theme/useTheme';
import { getKeyboardHeight } from '../utils/keyboard';
import { useKeyboardListener } from './useKeyboardListener';

/** How much of the screen the keyboard takes; 0 on a covered screen. With an animation, content moves along. */
export function useKeyboardHeight(animation?: LayoutAnimationConfig, initialHeight = 0): number {
  const { DEVICE_HEIGHT } = useTheme().LAYOUT;
  const isFocused = useIsFocused();
  const [height, setHeight] = useState(initialHeight);
  useKeyboardListener({
    showListener: (place) => {
      if (animation) LayoutAnimation.configureNext(animation);
      setHeight(getKeyboardHeight(place, DEVICE_HEIGHT));
    },
    hideListener: () => setHeight(0),
  });
  return isFocused ? height : 0;
}

/** Whether the keyboard leaves less than so many gutters: there a long field is short, or its button would lie beneath. */
export function useIsTight(gutters: number): boolean {
  const { DEVICE_HEIGHT, GUTTER } = useTheme().LAYOUT;
  const keyboard = useKeyboardHeight();
  return keyboard > 0 && DEVICE_HEIGHT - keyboard < gutters * GUTTER;
}
