/*
 * Shows the booked class in the bar, with its label and time, and a button to the reschedule modal
 * while the class can be moved and hasn't begun. `getActiveProduct` picks the class from the
 * student's products by the current time, and the modal receives that same product with its
 * teacher's profile.
 */
import { format } from 'date-fns/format';
import { StyleSheet, View } from 'react-native';
import type { StudentRecord } from '../../constants/records';
import { useOpenRoute } from '../../hooks/openRoute';
import { useNow } from '../../hooks/useNow';
import { DEMO_RESCHEDULE_MODAL } from '../../routes';
import { useTheme } from '../../theme/useTheme';
import { getActiveProduct } from '../../utils/demoProducts';
import { Pressable } from '../Pressable';
import { SVGImage } from '../SVGImage';
import { svgPicture } from '../svgPicture';
import { Text } from '../Text';
import { Bar } from './Bar';

/**
 * Three dots in a column, each 3.5 across, with centres at 4.25, 10 and 15.75.
 */
const Options = svgPicture(20, 20, [
  { d: 'M10 2.5a1.75 1.75 0 1 0 0 3.5 1.75 1.75 0 0 0 0-3.5Z' },
  { d: 'M10 8.25a1.75 1.75 0 1 0 0 3.5 1.75 1.75 0 0 0 0-3.5Z' },
  { d: 'M10 14a1.75 1.75 0 1 0 0 3.5A1.75 1.75 0 0 0 10 14Z' },
]);

export function DemoTime({ student, homeTabs }: { student: StudentRecord; homeTabs: boolean }) {
  const { GUTTER } = useTheme().LAYOUT;
  const open = useOpenRoute();
  const booked = getActiveProduct(student.products, useNow(30_000));
  // Stands after the hooks, so they run in the same order whether or not a class is found.
  if (!booked) return null;
  const { activeProduct, label, slot, hasBegun } = booked;
  const { teacher_profile: teacherProfile } = activeProduct;
  // The height repeats the 2.75 gutters that `DemoStatusBar` reports for a booked class, 44 for a
  // gutter of 16; change them together. One line of text keeps a long label within it, and
  // `hitSlop` widens the touch area around the small icon.
  return (
    <Bar height={2.75 * GUTTER} homeTabs={homeTabs}>
      <View style={styles.text}>
        <Text renderAs="body2" numberOfLines={1}>
          {`${label} Class on `}
          <Text renderAs="cta2">{format(slot, 'EEE, h:mm aaa')}</Text>
        </Text>
      </View>
      {activeProduct.can_reschedule && !hasBegun && (
        <Pressable
          label="Reschedule Options"
          aria-label="Reschedule Options"
          alignSelf="center"
          hitSlop={GUTTER}
          onPress={() => open(DEMO_RESCHEDULE_MODAL, { teacherProfile, activeProduct })}
        >
          <SVGImage SVGComponent={Options} height={1.25 * GUTTER} />
        </Pressable>
      )}
    </Bar>
  );
}

const styles = StyleSheet.create({ text: { flex: 1 } });
