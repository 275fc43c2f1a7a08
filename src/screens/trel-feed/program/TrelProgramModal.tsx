/*
 * Offers the student's programs in a bottom sheet, as radio options under a heading for each
 * group, and asks the service to change the current one. The list and the mark come from the
 * route's parameters, so a press doesn't move the mark by itself. A choice sends a patch, the
 * rocket stands for the wait, and the answer closes the sheet.
 */
import { StyleSheet, View } from 'react-native';
import type { BottomSheetProps } from '../../../components/bottom-sheet/BottomSheet';
import { SheetScroll } from '../../../components/bottom-sheet/SheetScroll';
import { withBottomSheet } from '../../../components/bottom-sheet/withBottomSheet';
import { GapSeparator } from '../../../components/older/Separator';
import { Text } from '../../../components/older/Text';
import { Touchable } from '../../../components/older/Touchable';
import { useRequest } from '../../../components/requests/useRequest';
import type { Id } from '../../../constants/records';
import type { TREL_PROGRAMS_BOTTOM_SHEET } from '../../../routes';
import { patch } from '../../../store/resources/trelStudentPrograms';
import { useTheme } from '../../../theme/useTheme';
import { groupPrograms } from './programKind';

/** The old mark stays until the service has agreed. */
function Programs({ route, closeBottomSheet }: BottomSheetProps<typeof TREL_PROGRAMS_BOTTOM_SHEET>) {
  const { programs, currentProgram, student } = route.params;
  const { GUTTER } = useTheme().LAYOUT;
  // The first argument runs when the request succeeds. Nothing here closes the sheet after a
  // failure, so the student can choose again.
  const { send, rocket } = useRequest<typeof patch>(() => closeBottomSheet(), {
    rocket: { size: 'small', message: 'Changing Program' },
  });
  const enrolmentId = student.intel_enrollment_id ?? '';

  // The enrolment is the resource that is patched; the chosen program travels only in the body.
  const change = (program_id: Id) => {
    const body = { action: 'set_current_program', program_id };
    send({ action: patch, id: enrolmentId, body });
  };
  // groupPrograms drops empty groups and programs of a type it has no group for, so a program can
  // be in the list and yet not be offered.
  return (
    <>
      <SheetScroll bounces={false} contentContainerStyle={{ paddingHorizontal: GUTTER }}>
        {groupPrograms(programs).map(({ name, programs: group }) => (
          <View key={name} role="radiogroup" aria-label={name}>
            <Text size="small" weight="bold" role="heading">
              {name}
            </Text>
            <GapSeparator />
            {group.map(({ id, code }) => (
              <Option key={id} label={code ?? ''} selected={id === currentProgram?.id} onPress={() => change(id)} />
            ))}
            <GapSeparator />
          </View>
        ))}
      </SheetScroll>
      {rocket}
    </>
  );
}

function Option({ label, selected, onPress }: { label: string; selected: boolean; onPress: () => void }) {
  const { LAYOUT, COLORS } = useTheme();
  const { GUTTER } = LAYOUT;
  const color = selected ? COLORS.SKY_DARK : COLORS.SILVER_XDARK;
  // Width, height and radius from one number keep it round: with a GUTTER of 16 the ring is 20
  // across and the dot 10.
  const circle = (size: number) => ({ width: size, height: size, borderRadius: size / 2 });
  return (
    <Touchable role="radio" aria-checked={selected} onPress={onPress}>
      <View style={[styles.row, { gap: 0.75 * GUTTER, paddingVertical: GUTTER / 2 }]}>
        <View style={[styles.circle, circle(1.25 * GUTTER), { borderColor: color }]}>
          {selected && <View style={[circle(0.625 * GUTTER), { backgroundColor: color }]} />}
        </View>
        <Text
          size="medium"
          weight={selected ? 'bold' : 'normal'}
          renderAs={selected ? 'normal' : 'light'}
          style={styles.label}
        >
          {label}
        </Text>
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  circle: { alignItems: 'center', justifyContent: 'center', borderWidth: 2 },
  label: { flexShrink: 1 },
});

export const TrelProgramModal = withBottomSheet(Programs, { headerTitle: 'Change program', contentScrollable: true });
