import { type ComponentRef, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { Pressable } from '../../../components/Pressable';
import type { ActiveStudentProps } from '../../../components/screens/withActiveStudent';
import { MAX_STUDENTS_LIMIT } from '../../../constants/limits';
import type { Id } from '../../../constants/records';
import { useInsets } from '../../../device/insets';
import { useCloseRoute, useOpenRoute } from '../../../hooks/openRoute';
import { CREATE_STUDENT_SCREEN } from '../../../routes';
import { useAppDispatch, useAppSelector } from '../../../store/hooks';
import { setActiveProfile } from '../../../store/slices/profile';
import { useTheme } from '../../../theme/useTheme';
import { sameId } from '../../../utils/sameId';
import { getCardDimensions, ROW_HEIGHT } from './getCardDimensions';
import { AddNewRow, StudentRow } from './Rows';
import { useCardMotion } from './useCardMotion';

/** Drops from the header's switcher. The child changes when the card has gone. */
export function ProfileSwitcherModal({ student }: ActiveStudentProps) {
  const { LAYOUT, COLORS, CLRS } = useTheme();
  const { GUTTER } = LAYOUT;
  const { top } = useInsets();
  const dispatch = useAppDispatch();
  const open = useOpenRoute();
  const students = useAppSelector(({ auth }) => auth.students);
  const [heldId, hold] = useState(student.id);
  const size = getCardDimensions(students.length, LAYOUT);
  const { shadeStyle, cardStyle, close } = useCardMotion({ ...size, leave: useCloseRoute() });

  const select = (id: Id) => {
    hold(id);
    close(sameId(id, student.id) ? undefined : () => dispatch(setActiveProfile(id)));
  };
  const addNew = () => close(() => open(CREATE_STUDENT_SCREEN, { isAddingSecondChild: true }));

  const place = students.findIndex(({ id }) => sameId(id, student.id));
  const start = place >= MAX_STUDENTS_LIMIT ? place * (ROW_HEIGHT + 1) * GUTTER : 0;
  const list = useRef<ComponentRef<typeof ScrollView>>(null);
  return (
    <View style={styles.screen}>
      <Pressable label="Ovelay" aria-label="Close" style={StyleSheet.absoluteFill} onPress={close}>
        <Animated.View style={[styles.fill, { backgroundColor: COLORS.OVERLAY }, shadeStyle]} />
      </Pressable>
      <Animated.View
        aria-modal
        style={[styles.card, size, { top, left: GUTTER, borderRadius: GUTTER, backgroundColor: CLRS.WHITE }, cardStyle]}
      >
        <ScrollView
          bounces={false}
          showsVerticalScrollIndicator={false}
          ref={list}
          onLayout={() => list.current?.scrollTo({ y: start, animated: false })}
          contentContainerStyle={{ padding: GUTTER, gap: GUTTER }}
        >
          {students.map((child) => (
            <StudentRow
              key={child.id}
              student={child}
              selected={sameId(child.id, heldId)}
              onPress={() => select(child.id)}
            />
          ))}
          {students.length < MAX_STUDENTS_LIMIT && <AddNewRow onPress={addNew} />}
        </ScrollView>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden' },
  fill: { flex: 1 },
  card: { position: 'absolute', overflow: 'hidden' },
});
