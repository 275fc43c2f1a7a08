/*
 * Shows the grades as radio buttons in a bottom sheet and sends the chosen one back through the
 * data pipe named by the route's uuid. The same pipe supplies the current value, which decides the
 * button drawn as selected. A tap updates the pipe and closes the sheet at once, with no separate
 * confirmation.
 */
import { StyleSheet, View } from 'react-native';
import type { BottomSheetProps } from '../../components/bottom-sheet/BottomSheet';
import { SheetScroll } from '../../components/bottom-sheet/SheetScroll';
import { withBottomSheet } from '../../components/bottom-sheet/withBottomSheet';
import * as Older from '../../components/older';
import { RectangleButton } from '../../components/press-depth/RectangleButton';
import { type GradeOption, NUMERIC_GRADES } from '../../constants/grades';
import { useDataPipe } from '../../hooks/useDataPipe';
import type { GRADE_SELECTION_BSHEET } from '../../routes';
import { useTheme } from '../../theme/useTheme';

/**
 * The first group takes two grades and the second takes the rest, however many there are; that one
 * wraps onto further lines.
 */
const ROWS = [NUMERIC_GRADES.slice(0, 2), NUMERIC_GRADES.slice(2)];

/** Hands the grade's number to whoever opened the sheet. */
function GradeSelection({ route, closeBottomSheet }: BottomSheetProps<typeof GRADE_SELECTION_BSHEET>) {
  const { value, update } = useDataPipe({ uuid: route.params.uuid });
  const { GUTTER } = useTheme().LAYOUT;
  // The pipe carries a number while the options hold a value that needs converting, so Number is
  // applied both here on the way out, in the button, and when comparing with the current value.
  // Comparing unconverted values with === could leave no button selected.
  const select = (grade: number) => {
    update(grade);
    closeBottomSheet();
  };
  return (
    <SheetScroll contentContainerStyle={{ gap: 1.25 * GUTTER, paddingHorizontal: 1.5 * GUTTER, paddingBottom: GUTTER }}>
      {ROWS.map((grades) => (
        <View key={grades[0]?.value} role="radiogroup" style={[styles.row, { gap: 1.25 * GUTTER }]}>
          {grades.map((grade) => (
            <GradeButton key={grade.value} grade={grade} selected={Number(grade.value) === value} onSelect={select} />
          ))}
        </View>
      ))}
    </SheetScroll>
  );
}

type Props = { grade: GradeOption; selected: boolean; onSelect: (grade: number) => void };

function GradeButton({ grade, selected, onSelect }: Props) {
  const { LAYOUT, COLORS } = useTheme();
  // Three buttons fit a line: two side paddings of 1.5 gutters and two gaps of 1.25 make the 5.5
  // gutters taken off the width. Change the paddings or gaps and this figure must follow.
  const { GUTTER, CONTAINER_WIDTH, BTN_DEPTH } = LAYOUT;
  return (
    <RectangleButton
      label="Grade"
      role="radio"
      aria-label={`Grade ${grade.label}`}
      aria-checked={selected}
      width={(CONTAINER_WIDTH - 5.5 * GUTTER) / 3}
      bgColors={selected ? [COLORS.SKY_DARK, COLORS.SKY_XXLIGHT] : undefined}
      onPress={() => onSelect(Number(grade.value))}
    >
      <View style={[styles.label, { height: 4 * GUTTER - BTN_DEPTH }]}>
        <Older.Text align="center" weight={selected ? 'bold' : 'normal'}>
          {grade.label}
        </Older.Text>
      </View>
    </RectangleButton>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap' },
  label: { justifyContent: 'center' },
});

export const GradeSelectionSheet = withBottomSheet(GradeSelection, {
  headerTitle: 'Select the grade',
  contentScrollable: true,
});
