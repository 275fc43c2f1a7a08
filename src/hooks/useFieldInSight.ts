import { type ComponentRef, useRef } from 'react';
import type { ScrollView } from 'react-native';
import { focusedInput } from '../device/focusedInput';
import { useTheme } from '../theme/useTheme';

/** For what scrolls in the room that the keyboard leaves: where that is too little, the field and what follows it stay in sight. */
export function useFieldInSight(isKeyboardUp: boolean) {
  const { GUTTER } = useTheme().LAYOUT;
  const ref = useRef<ComponentRef<typeof ScrollView>>(null);
  const onLayout = () => {
    const start = ref.current?.getInnerViewRef()?.getBoundingClientRect();
    const field = focusedInput()?.getBoundingClientRect();
    if (!isKeyboardUp || !start || !field) return;
    ref.current?.scrollTo({ y: Math.max(0, field.top - start.top - GUTTER), animated: false });
  };
  return { ref, onLayout };
}
