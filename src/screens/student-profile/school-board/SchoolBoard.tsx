/*
 * Asks for a child's school and board in a bottom sheet and hands the answer back through the data
 * pipe named in the route. The stored pair is turned into a form on opening, edited as local
 * state, and turned back into a pair on confirming. Leaving the sheet in another way writes
 * nothing to the pipe.
 */
import { useState } from 'react';
import { Button } from '../../../components/Button';
import type { BottomSheetProps } from '../../../components/bottom-sheet/BottomSheet';
import { SheetScroll } from '../../../components/bottom-sheet/SheetScroll';
import { withBottomSheet } from '../../../components/bottom-sheet/withBottomSheet';
import { RadioInput } from '../../../components/inputs/RadioInput';
import { TextInput } from '../../../components/inputs/text-input/TextInput';
import * as Older from '../../../components/older';
import { Separator } from '../../../components/Separator';
import { useDataPipe } from '../../../hooks/useDataPipe';
import type { SCHOOL_BOARD_BSHEET } from '../../../routes';
import { useTheme } from '../../../theme/useTheme';
import { BOARD_OPTIONS, chosenOf, isFilled, OTHER, startOf } from './board';

function SchoolBoard({ route, closeBottomSheet }: BottomSheetProps<typeof SCHOOL_BOARD_BSHEET>) {
  const { value, update } = useDataPipe({ uuid: route.params.uuid });
  // Runs only on the first render, so a later change in the pipe doesn't overwrite what is being
  // typed. An empty pipe opens an empty form.
  const [form, setForm] = useState(() => startOf(value ?? {}));
  // Merges into the latest state, so two changes in a row both survive. A typed board name also
  // stays in the form when another option is picked, and is back when "Other" is chosen again.
  const change = (part: Partial<typeof form>) => setForm((now) => ({ ...now, ...part }));

  const { LAYOUT, COLORS } = useTheme();
  const { GUTTER } = LAYOUT;

  // The button is enabled only for a filled form, so the pair written here has both a school and a
  // board.
  const confirmSchoolBoardInfo = () => {
    update(chosenOf(form));
    closeBottomSheet();
  };
  return (
    <SheetScroll contentContainerStyle={{ paddingHorizontal: GUTTER, paddingBottom: GUTTER }}>
      <TextInput label="School name" value={form.school} onChangeText={(text) => change({ school: text })} />
      <Separator heightX={1.5} />
      <Older.Text size="small" weight="bold" color={COLORS.GRAY} role="heading">
        SELECT BOARD
      </Older.Text>
      <Separator heightX={0.5} />
      <RadioInput options={BOARD_OPTIONS} value={form.choice} onChange={(choice) => change({ choice })} />
      {form.choice === OTHER && (
        <>
          <Separator heightX={0.5} />
          <TextInput label="Board name" value={form.other} onChangeText={(text) => change({ other: text })} />
        </>
      )}
      <Separator heightX={1.5} />
      <Button label="Confirm" renderAs="secondary" disabled={!isFilled(form)} onPress={confirmSchoolBoardInfo} />
    </SheetScroll>
  );
}

export const SchoolBoardBottomSheet = withBottomSheet(SchoolBoard, {
  headerTitle: 'Add school and board',
  contentScrollable: true,
});
