/*
 * Writes the resting places of a sideways list as CSS scroll snapping.
 */
import type { ViewStyle } from 'react-native';
import type { Snapping } from './snapping.types';

export const snapping: Snapping = {
  row: { scrollSnapType: 'x mandatory' } as ViewStyle,
  // With `left` 16 the item rests 16 pixels from the list's edge.
  item: (left) => ({ scrollSnapAlign: 'start', scrollMarginLeft: left }) as ViewStyle,
};
