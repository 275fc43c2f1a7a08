import type { PropsWithChildren, ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import { useKeyboardHeight } from '../hooks/useKeyboardHeight';
import { useTheme } from '../theme/useTheme';
import { getLayoutAnimationConfig } from '../utils/keyboard';

/** A form that scrolls in the room that the keyboard leaves. A tap on a control acts at once, keyboard or not. */
export function KeyboardScreen({ header, children }: PropsWithChildren<{ header: ReactNode }>) {
  const { DEVICE_HEIGHT, GUTTER } = useTheme().LAYOUT;
  const keyboardHeight = useKeyboardHeight(getLayoutAnimationConfig());
  return (
    <View style={keyboardHeight > 0 ? { height: DEVICE_HEIGHT - keyboardHeight } : { flex: 1 }}>
      {header}
      <ScrollView
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ padding: GUTTER }}
      >
        {children}
      </ScrollView>
    </View>
  );
}
