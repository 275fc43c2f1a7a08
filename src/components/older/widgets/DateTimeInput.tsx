import { startOfDay } from 'date-fns/startOfDay';
import { type ReactNode, useState } from 'react';
import { clock } from '../../../device/clock';
import { DateTimePicker } from '../../../device/DateTimePicker';
import { keyboard } from '../../../device/keyboard';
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
  /** Where the picker starts; nothing while it is closed. */
  const [start, setStart] = useState<Date>();
  const { write, prompt } = WORDS[mode];
  const text = value ? write(value) : placeholder || prompt;

  const toggle = () => {
    keyboard.dismiss();
    const other = minimumDate ?? clock.now();
    setStart(start ? undefined : (value ?? defaultDate ?? (mode === 'date' ? startOfDay(other) : other)));
  };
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
      <Touchable aria-label={[label, text].filter(Boolean).join(', ')} onPress={toggle}>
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
          mode={mode === 'date' ? 'date' : 'time'}
          value={start}
          is24Hour={false}
          minimumDate={mode === 'date' ? minimumDate : undefined}
          maximumDate={mode === 'date' ? maximumDate : undefined}
          onChange={(_, picked) => {
            setStart(undefined);
            if (picked) onChange(picked);
          }}
        />
      )}
    </>
  );
}
