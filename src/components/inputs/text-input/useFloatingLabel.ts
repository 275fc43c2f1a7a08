import { useEffect, useState } from 'react';
import { Easing, useSharedValue, withTiming } from 'react-native-reanimated';

const FLOAT = { duration: 150, easing: Easing.bezier(0.4, 0, 0.2, 1) };

/** The label floats while somebody writes in the field or something stands in it. */
export function useFloatingLabel(value: string | undefined) {
  const [focused, setFocused] = useState(false);
  const floats = focused || !!value;
  const sharedValue = useSharedValue(floats ? 1 : 0);
  useEffect(() => {
    sharedValue.set(withTiming(floats ? 1 : 0, FLOAT));
  }, [sharedValue, floats]);
  return { focused, setFocused, sharedValue };
}
