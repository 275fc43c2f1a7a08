import { type ComponentRef, type PropsWithChildren, type ReactNode, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { focusedInput } from '../device/focusedInput';
import { useInsets } from '../device/insets';
import { useTheme } from '../theme/useTheme';

type Props = PropsWithChildren<{
  keyboardHeight: number;
  /** Stays while the rest scrolls. */
  header?: ReactNode;
  /** Has all the room that is left: what grows in it takes some. */
  footer?: ReactNode;
  /** Whether the footer stands at the bottom, or follows the rest. */
  spread?: boolean;
}>;

/** A form in the room that the keyboard leaves. Where that is too little, the field and what follows it stay in sight. */
export function KeyboardForm({ keyboardHeight, header, footer, spread = true, children }: Props) {
  const { DEVICE_HEIGHT, GUTTER } = useTheme().LAYOUT;
  const { bottom } = useInsets();
  const scroll = useRef<ComponentRef<typeof ScrollView>>(null);
  const form = useRef<ComponentRef<typeof View>>(null);
  const showField = () => {
    const [start, field] = [form.current?.getBoundingClientRect(), focusedInput()?.getBoundingClientRect()];
    if (keyboardHeight === 0 || !start || !field) return;
    scroll.current?.scrollTo({ y: Math.max(0, field.top - start.top - GUTTER), animated: false });
  };
  const room = { paddingHorizontal: GUTTER, paddingBottom: GUTTER + (keyboardHeight > 0 ? 0 : bottom) };
  return (
    <View style={{ height: DEVICE_HEIGHT - keyboardHeight }}>
      {header}
      <ScrollView
        ref={scroll}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        onLayout={showField}
        onContentSizeChange={showField}
        contentContainerStyle={[styles.content, room]}
      >
        <View ref={form}>{children}</View>
        {footer && <View style={[styles.content, spread && styles.spread]}>{footer}</View>}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({ content: { flexGrow: 1 }, spread: { justifyContent: 'flex-end' } });
