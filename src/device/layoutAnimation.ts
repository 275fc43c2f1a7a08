/*
 * Hands layout animations to React Native, which has to be told to allow them on Android only.
 */
import { LayoutAnimation as Native, Platform, UIManager } from 'react-native';
import type { LayoutAnimation } from './layoutAnimation.types';

export const layoutAnimation: LayoutAnimation = {
  enable() {
    if (Platform.OS === 'android') UIManager.setLayoutAnimationEnabledExperimental?.(true);
  },
  next: (config) => Native.configureNext(config),
};
