/*
 * Shows the current program's label and code in a band. The band is plain when there is nothing to
 * choose from; with two or more programs it gets an arrow and becomes a button that opens the
 * program sheet, handing it the list, the current program and the student.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '../../../components/older/Text';
import { Pressable } from '../../../components/Pressable';
import { SVGImage } from '../../../components/SVGImage';
import { svgPicture } from '../../../components/svgPicture';
import type { StudentRecord } from '../../../constants/records';
import { useOpenRoute } from '../../../hooks/openRoute';
import { TREL_PROGRAMS_BOTTOM_SHEET } from '../../../routes';
import type { TrelProgram } from '../../../store/resources/trelStudentPrograms';
import { useTheme } from '../../../theme/useTheme';
import { getProgramLabel } from './programKind';

const DropDown = svgPicture(10, 6, [
  { d: 'M1.1.3h7.8c.9 0 1.4 1.1.7 1.8L5.9 5.6c-.5.5-1.3.5-1.8 0L.4 2.1C-.3 1.4.2.3 1.1.3Z' },
]);

type Props = { programs: TrelProgram[]; student: StudentRecord };

/** Names the program that the chapters below belong to; with several it leads to the others. */
export function SelectedProgramType({ programs, student }: Props) {
  const { LAYOUT, COLORS } = useTheme();
  const { GUTTER } = LAYOUT;
  const open = useOpenRoute();
  // If no program is marked as current this is undefined: the band then has an empty label, and
  // the sheet opens without a current program to mark.
  const currentProgram = programs.find(({ is_current }) => is_current);
  const hasChoice = programs.length > 1;
  const band = (
    <View style={[styles.band, { height: 2.5 * GUTTER, backgroundColor: COLORS.WHITE, gap: GUTTER / 2 }]}>
      <Text size="small" weight="bold" numberOfLines={1}>
        {getProgramLabel(currentProgram)}
        {currentProgram?.code && <Text size="small" weight="light">{` - ${currentProgram.code}`}</Text>}
      </Text>
      {hasChoice && <SVGImage SVGComponent={DropDown} height={0.375 * GUTTER} />}
    </View>
  );
  if (!hasChoice) return band;
  // The label names type, code and action together, such as "Math, X1, change program", because
  // the arrow alone doesn't say what a press does.
  return (
    <Pressable
      aria-label={`${getProgramLabel(currentProgram)}, ${currentProgram?.code ?? ''}, change program`}
      onPress={() => open(TREL_PROGRAMS_BOTTOM_SHEET, { currentProgram, programs, student })}
    >
      {band}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  band: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', paddingHorizontal: 16 },
});
