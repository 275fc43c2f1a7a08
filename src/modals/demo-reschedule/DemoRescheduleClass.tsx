/*
 * Shows a small menu over a shaded backdrop with one action, rescheduling the booked demo class.
 * Backdrop and menu are both driven by the shared value from useMenuMotion, and both ways out go
 * through its leave function. The chosen action runs as leave's callback and picks one of two
 * confirmation modals, depending on whether a teacher is known.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { Card } from '../../components/older/Card';
import { Text } from '../../components/older/Text';
import { Touchable } from '../../components/older/Touchable';
import { useInsets } from '../../device/insets';
import { useOpenRoute } from '../../hooks/openRoute';
import {
  type DEMO_RESCHEDULE_MODAL,
  DEMO_TEACHER_ASSIGNED_RESCHEDULE_MODAL,
  DEMO_TEACHER_PENDING_RESCHEDULE_MODAL,
} from '../../routes';
import type { ScreenProps } from '../../routes/props';
import { useTheme } from '../../theme/useTheme';
import { useMenuMotion } from '../useMenuMotion';

/** The menu of the booked class's bar. It is gone before what was chosen opens. */
export function DemoRescheduleClass({ route }: ScreenProps<typeof DEMO_RESCHEDULE_MODAL>) {
  const { activeProduct, teacherProfile } = route.params;
  const { LAYOUT, COLORS } = useTheme();
  const { GUTTER } = LAYOUT;
  const { bottom } = useInsets();
  const open = useOpenRoute();
  const { shown, leave } = useMenuMotion();

  const reschedule = () =>
    leave(() => {
      // The profile may be null or undefined; the empty object lets the destructuring pass and
      // leaves teacher undefined, which leads to the pending prompt.
      const { teacher } = teacherProfile ?? {};
      if (!teacher) return open(DEMO_TEACHER_PENDING_RESCHEDULE_MODAL, { activeProduct });
      // A value other than 'FEMALE', a missing one included, gives 'him'.
      const genderPronoun = teacher.gender === 'FEMALE' ? 'her' : 'him';
      // A missing first name becomes an empty string, since the next modal puts it straight into a
      // sentence.
      const teacherFirstName = teacher.first_name?.trim() ?? '';
      open(DEMO_TEACHER_ASSIGNED_RESCHEDULE_MODAL, { activeProduct, teacherFirstName, genderPronoun });
    });

  const shade = useAnimatedStyle(() => ({ opacity: shown.get() }));
  // At shown 0 the menu stands 5 gutters to the right, at 0.5 it is 2.5 gutters off, and at 1 it
  // rests in place.
  const slide = useAnimatedStyle(() => ({ transform: [{ translateX: 5 * GUTTER * (1 - shown.get()) }] }));
  return (
    <View style={styles.fill}>
      <Touchable aria-label="Close" feedback={false} style={StyleSheet.absoluteFill} onPress={() => leave()}>
        <Animated.View style={[styles.fill, { backgroundColor: COLORS.OVERLAY }, shade]} />
      </Touchable>
      <Animated.View style={[styles.menu, { right: GUTTER, bottom: 3.5 * GUTTER + bottom }, slide]} aria-modal>
        <Card borderRadius={GUTTER} gutter={1.5 * GUTTER} gap={1.5 * GUTTER}>
          <Touchable label="Reschedule Class" onPress={reschedule}>
            <Text size="medium">Reschedule Class</Text>
          </Touchable>
        </Card>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 }, menu: { position: 'absolute' } });
