import { type PropsWithChildren, type ReactNode, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTheme } from '../theme/useTheme';

type Props = PropsWithChildren<{
  keyboardHeight: number;
  /** Stays while the rest scrolls. */
  header?: ReactNode;
  footer: ReactNode;
  /** Whether the footer stands at the bottom, or follows the rest. */
  spread?: boolean;
}>;

/** A form in the room that the keyboard leaves. Where that is too little, the field and what follows it stay in sight. */
export function KeyboardForm({ keyboardHeight, header, footer, spread = true, children }: Props) {
  const { DEVICE_HEIGHT, GUTTER } = useTheme().LAYOUT;
  const { bottom } = useSafeAreaInsets();
  const scroll = useRef<React.ComponentRef<typeof ScrollView>>(null);
  const showEnd = () => {
    if (keyboardHeight > 0) scroll.current?.scrollToEnd({ animated: false });
  };
  const room = { paddingHorizontal: GUTTER, paddingBottom: GUTTER + (keyboardHeight > 0 ? 0 : bottom) };
  return (
    <View style={{ height: DEVICE_HEIGHT - keyboardHeight }}>
      {header}
      <ScrollView
        ref={scroll}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        onLayout={showEnd}
        onContentSizeChange={showEnd}
        contentContainerStyle={[styles.content, spread && styles.spread, room]}
      >
        <View>{children}</View>
        <View>{footer}</View>
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({ content: { flexGrow: 1 }, spread: { justifyContent: 'space-between' } });
