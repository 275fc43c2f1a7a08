import type { PropsWithChildren, ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useInsets } from '../device/insets';
import { useFieldInSight } from '../hooks/useFieldInSight';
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
  const field = useFieldInSight(keyboardHeight > 0);
  const room = { paddingHorizontal: GUTTER, paddingBottom: GUTTER + (keyboardHeight > 0 ? 0 : bottom) };
  return (
    <View style={{ height: DEVICE_HEIGHT - keyboardHeight }}>
      {header}
      <ScrollView
        {...field}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        onContentSizeChange={field.onLayout}
        contentContainerStyle={[styles.content, room]}
      >
        <View>{children}</View>
        {footer && <View style={[styles.content, spread && styles.spread]}>{footer}</View>}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({ content: { flexGrow: 1 }, spread: { justifyContent: 'flex-end' } });
