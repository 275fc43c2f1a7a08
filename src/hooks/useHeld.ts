import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';

/** The value as it was when the screen was last seen: a covered screen doesn't change beneath what covers it. */
export function useHeld<T>(current: T): T {
  const focused = useIsFocused();
  const [held, setHeld] = useState(current);
  if (focused && held !== current) setHeld(current);
  return focused ? current : held;
}
