import { useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { layoutAnimation } from '../../device/layoutAnimation';
import { useSameHandler } from '../../hooks/useSameHandler';

const OPENING = { duration: 150, update: { type: 'easeInEaseOut' } } as const;

/** The heights of a section's two parts, and the press that opens and closes it. */
export function useSection(onPress: () => void) {
  const [headerHeight, setHeaderHeight] = useState(0);
  const [bodyHeight, setBodyHeight] = useState(0);
  // The press guard belongs to its handler: with a new one after each press, two quick ones would open and close.
  const press = useSameHandler(() => {
    layoutAnimation.next(OPENING);
    onPress();
  });
  return {
    headerHeight,
    bodyHeight,
    press,
    measureHeader: ({ nativeEvent }: LayoutChangeEvent) =>
      setHeaderHeight((height) => height || nativeEvent.layout.height),
    measureBody: ({ nativeEvent }: LayoutChangeEvent) => setBodyHeight(nativeEvent.layout.height),
  };
}
