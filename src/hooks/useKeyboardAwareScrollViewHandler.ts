import { useIsFocused } from '@react-navigation/native';
import { type RefObject, useEffect, useEffectEvent, useState } from 'react';
import type { ScrollView, TextInput } from 'react-native';
import { useTheme } from '../theme/useTheme';
import { getKeyboardHeight } from '../utils/keyboard';
import { useKeyboardListener } from './useKeyboardListener';

type Options = {
  scrollViewRef: RefObject<React.ComponentRef<typeof ScrollView> | null>;
  inputRefs: RefObject<React.ComponentRef<typeof TextInput> | null>[];
  enabled?: boolean;
};

/** When the keyboard comes up, brings the field that is written in to the top; tells the keyboard's height. */
export function useKeyboardAwareScrollViewHandler({ scrollViewRef, inputRefs, enabled = true }: Options): number {
  const { DEVICE_HEIGHT, GUTTER } = useTheme().LAYOUT;
  const isFocused = useIsFocused();
  // Made anew each time: an iPhone's keyboard tells of itself again when another field takes over.
  const [keyboard, setKeyboard] = useState({ height: 0 });
  useKeyboardListener({
    enabled: enabled && isFocused,
    showListener: (place) => setKeyboard({ height: getKeyboardHeight(place, DEVICE_HEIGHT) }),
    hideListener: () => setKeyboard({ height: 0 }),
  });
  // It may go while something covers the screen; one that is still up tells of itself again.
  if (!isFocused && keyboard.height > 0) setKeyboard({ height: 0 });

  const showField = useEffectEvent(() => {
    const view = scrollViewRef.current;
    const content = view?.getInnerViewRef();
    const input = inputRefs.find(({ current }) => current?.isFocused())?.current;
    if (!view || !content || !input) return;
    const scroll = (_left: number, top: number) => view.scrollTo({ y: Math.max(top - GUTTER, 0) });
    input.measureLayout(content, scroll, () => {});
  });
  // Only once the content has grown by the keyboard's height can it scroll so far.
  useEffect(() => {
    if (keyboard.height > 0) showField();
  }, [keyboard]);
  return isFocused ? keyboard.height : 0;
}
