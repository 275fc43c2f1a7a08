import { useState } from 'react';
import type { BottomSheetProps } from '../../components/bottom-sheet/BottomSheet';
import { withBottomSheet } from '../../components/bottom-sheet/withBottomSheet';
import { FlexView } from '../../components/FlexView';
import { Separator } from '../../components/Separator';
import { TextButton } from '../../components/TextButton';
import { clock } from '../../device/clock';
import { DateTimePicker } from '../../device/DateTimePicker';
import { useDataPipe } from '../../hooks/useDataPipe';
import type { DATE_PICKER_BSHEET } from '../../routes';
import { LAYOUT } from '../../theme/layout';

/** The wheel. What it shows counts once "Done" is pressed, and not before. */
export function DateWheel({ route, closeBottomSheet }: BottomSheetProps<typeof DATE_PICKER_BSHEET>) {
  const { value, update } = useDataPipe({ uuid: route.params.datesPipeId });
  const { mode = 'date', defaultDate, minimumDate, maximumDate } = value ?? {};
  const [date, setDate] = useState(value?.date);
  const [today] = useState(clock.now);
  const done = () => {
    const chosen = date ?? defaultDate;
    // Without an entry the field has gone, and nobody waits for a date.
    if (value && chosen) update({ ...value, date: chosen });
    closeBottomSheet();
  };
  return (
    <FlexView style={{ minHeight: 0.4 * LAYOUT.DEVICE_HEIGHT }}>
      <Separator height={LAYOUT.BOTTOM_SHEET_DRAG_HANDLER_HEIGHT} />
      <FlexView gutterX={1.5}>
        <TextButton label="Done" alignSelf="flex-end" onPress={done} />
      </FlexView>
      <Separator heightX={1.5} />
      <DateTimePicker
        display="spinner"
        mode={mode}
        value={date ?? defaultDate ?? today}
        minimumDate={minimumDate}
        maximumDate={maximumDate}
        onChange={(_, picked) => picked && setDate(picked)}
      />
    </FlexView>
  );
}

// A turn of the wheel must not pull the sheet away with it.
export const DateInputIOS = withBottomSheet(DateWheel, { contentScrollable: true });
