/*
 * Shows a date or time as a text to press and lets the user choose another one. A press works out
 * where the picker starts, then the platform decides: on iOS the start goes through a data pipe to
 * a sheet on a route of its own, elsewhere a dialog is drawn here while `start` is set. Both ways
 * end in `onChange`; the shown value stays the caller's and changes only with the `value`
 * property.
 */
import { startOfDay } from 'date-fns/startOfDay';
import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { clock } from '../../../device/clock';
import { DateTimePicker } from '../../../device/DateTimePicker';
import { keyboard } from '../../../device/keyboard';
import { platform } from '../../../device/platform';
import { useOpenRoute } from '../../../hooks/openRoute';
import { useDataPipe } from '../../../hooks/useDataPipe';
import { DATE_PICKER_BSHEET } from '../../../routes';
import type { PickedDate } from '../../../routes/params';
import { LAYOUT } from '../../../theme/layout';
import { formatDate, formatDateTime, formatTime } from '../../../utils/dates';
import { DashedLine } from '../../lists/DashedLine';
import { FlexView } from '../FlexView';
import { Separator } from '../Separator';
import { Text } from '../Text';
import { Touchable } from '../Touchable';

type Mode = 'date' | 'time' | 'datetime';

const WORDS = {
  date: { write: formatDate, prompt: 'Select Date' },
  time: { write: formatTime, prompt: 'Select Time' },
  datetime: { write: formatDateTime, prompt: 'Select Date & Time' },
};

type Props = {
  label?: string;
  placeholder?: string;
  mode?: Mode;
  value?: Date;
  /** Where the picker starts without a value. */
  defaultDate?: Date;
  minimumDate?: Date;
  maximumDate?: Date;
  /** Drawn in place of the box; a press on it opens the picker. */
  renderSelect?: () => ReactNode;
  onChange: (date: Date) => void;
};

export function DateTimeInput({ label, placeholder, mode = 'datetime', value, renderSelect, ...props }: Props) {
  const { defaultDate, minimumDate, maximumDate, onChange } = props;
  /** Where Android's dialog starts; nothing while it is closed. */
  const [start, setStart] = useState<Date>();
  const openSheet = useSheet(onChange);
  const { write, prompt } = WORDS[mode];
  const text = value ? write(value) : placeholder || prompt;
  // Only 'date' passes the limits on; 'time' and 'datetime' both open the picker for a time.
  const picker = mode === 'date' ? ({ mode, minimumDate, maximumDate } as const) : ({ mode: 'time' } as const);

  const toggle = () => {
    keyboard.dismiss();
    const other = minimumDate ?? clock.now();
    // The value comes first, then the default, then the earliest date or now. Opened at 15:40 with
    // none of them given, a date starts at today's midnight and a time at 15:40.
    const first = value ?? defaultDate ?? (mode === 'date' ? startOfDay(other) : other);
    if (platform.os() === 'ios') openSheet({ ...picker, defaultDate: first });
    else setStart(start ? undefined : first);
  };
  // The spoken name puts the label before the text. With a value but no label the prompt takes its
  // place, as in "Select Time, 7:05 PM"; with neither, the text stands alone.
  return (
    <>
      {label && (
        <>
          <Text size="medium" weight="medium" numberOfLines={1}>
            {label}
          </Text>
          <Separator height={10} color="transparent" />
        </>
      )}
      <Touchable aria-label={[label ?? (value && prompt), text].filter(Boolean).join(', ')} onPress={toggle}>
        {renderSelect?.() ?? (
          <>
            <FlexView height={3 * LAYOUT.GUTTER} justifyContent="center" gutter={LAYOUT.GUTTER}>
              <Text size="medium" align="center" numberOfLines={1} color={value ? '#0B2585' : '#4A4A4A'}>
                {text}
              </Text>
            </FlexView>
            <DashedLine horizontal color="GREY_4" />
          </>
        )}
      </Touchable>
      {start && (
        <DateTimePicker
          {...picker}
          value={start}
          is24Hour={false}
          onChange={(_, picked) => {
            // Closes the dialog on every answer, also when it was dismissed without a date.
            setStart(undefined);
            if (picked) onChange(picked);
          }}
        />
      )}
    </>
  );
}

/** An iPhone's wheel tells each turn: it stands in a sheet, whose "Done" makes the pick. */
function useSheet(onChange: (date: Date) => void) {
  const openRoute = useOpenRoute();
  const pipe = useDataPipe<PickedDate>({ cleanup: true });
  // Empty when the sheet opens, since the pipe then holds only the mode, limits and `defaultDate`;
  // the effect below reports nothing until a `date` arrives.
  const picked = pipe.value?.date;
  // Calls the newest `onChange` without making it a dependency, so a parent that passes a new
  // function with each render doesn't get the same pick again.
  const report = useEffectEvent(onChange);
  useEffect(() => {
    if (picked) report(picked);
  }, [picked]);
  return (dates: PickedDate) => {
    // The pipe is filled before the route opens, so the sheet finds its mode and start there.
    pipe.update(dates);
    openRoute(DATE_PICKER_BSHEET, { datesPipeId: pipe.uuid });
  };
}
