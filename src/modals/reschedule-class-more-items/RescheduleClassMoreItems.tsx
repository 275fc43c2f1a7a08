/*
 * Draws a small menu over the screen, with one entry for the reschedule history and one for the
 * terms. Both entries and the backdrop go through leave from useMenuMotion, so the menu shrinks
 * and its route closes before the next one opens. A tap on the backdrop passes nothing to open and
 * just closes.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { Card } from '../../components/older/Card';
import { Pressable } from '../../components/Pressable';
import { Text } from '../../components/Text';
import { useInsets } from '../../device/insets';
import { useOpenRoute } from '../../hooks/openRoute';
import { type RESCHEDULE_CLASS_MORE_ITEMS, RESCHEDULE_CLASS_TNC_BSHEET, RESCHEDULE_HISTORY_SCREEN } from '../../routes';
import type { ScreenProps } from '../../routes/props';
import { useTheme } from '../../theme/useTheme';
import { useMenuMotion } from '../useMenuMotion';

export function RescheduleClassMoreItems({ route }: ScreenProps<typeof RESCHEDULE_CLASS_MORE_ITEMS>) {
  const { id: studentId, intel_enrollment_id } = route.params.student;
  // Both routes get a string, even when the student has no enrollment id.
  const intelEnrollmentId = intel_enrollment_id ?? '';
  const { GUTTER } = useTheme().LAYOUT;
  const { top } = useInsets();
  const open = useOpenRoute();
  const { shown, leave } = useMenuMotion();
  // Follows the shared value without rendering the component again for each frame.
  const grow = useAnimatedStyle(() => ({ transform: [{ scale: shown.get() }] }));
  // Hangs below the status bar: with an inset of 24 and a gutter of 16 the top is 24 + 44 = 68 and
  // the width 124.
  const place = { top: top + 2.75 * GUTTER, right: GUTTER, width: 7.75 * GUTTER };
  return (
    <View style={styles.fill}>
      <Pressable label="Ovelay" aria-label="Close" style={StyleSheet.absoluteFill} onPress={() => leave()} />
      <Animated.View style={[styles.menu, place, grow]} aria-modal>
        <Card borderRadius={GUTTER / 2} height={5.125 * GUTTER} gap={GUTTER / 2}>
          <Item
            text="History"
            label="history"
            onPress={() => leave(() => open(RESCHEDULE_HISTORY_SCREEN, { studentId, intelEnrollmentId }))}
          />
          <Item
            text="T&C"
            label="T&C"
            onPress={() => leave(() => open(RESCHEDULE_CLASS_TNC_BSHEET, { intelEnrollmentId }))}
          />
        </Card>
      </Animated.View>
    </View>
  );
}

function Item({ text, label, onPress }: { text: string; label: string; onPress: () => void }) {
  const { LAYOUT, CLRS } = useTheme();
  const { GUTTER } = LAYOUT;
  const [isPressed, setPressed] = useState(false);
  // Two items and the gap must fit the card's fixed height: with a gutter of 16 they take 34 + 8 +
  // 34 = 76 of 82. A third item needs a higher card.
  const look = {
    height: 2.125 * GUTTER,
    paddingHorizontal: GUTTER,
    backgroundColor: isPressed ? CLRS.GREY_1 : undefined,
  };
  return (
    <Pressable
      label={label}
      onPressIn={() => setPressed(true)}
      onPressOut={() => setPressed(false)}
      onPress={onPress}
      style={[styles.item, look]}
    >
      <Text renderAs="body3">{text}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  menu: { position: 'absolute', transformOrigin: 'top left' },
  item: { justifyContent: 'center' },
});
