/*
 * Shows a date in a `SelectInput` and opens a picker for it in one of two ways. On iOS `open` puts
 * the dates into a data pipe and opens a sheet with the pipe's id; a date that comes back through
 * the pipe is reported by an effect. Elsewhere it mounts a `DateTimePicker`, which answers
 * `onChange` directly. The parent holds the date in both cases.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { clock } from '../../../device/clock';
import { DateTimePicker } from '../../../device/DateTimePicker';
import { platform } from '../../../device/platform';
import { useOpenRoute } from '../../../hooks/openRoute';
import { useDataPipe } from '../../../hooks/useDataPipe';
import { SYSTEM_ICON_CALENDAR_IMG } from '../../../img';
import { DATE_PICKER_BSHEET } from '../../../routes';
import type { PickedDate } from '../../../routes/params';
import { useTheme } from '../../../theme/useTheme';
import { formatDateInDigits } from '../../../utils/dates';
import { getScaledImageByWidth } from '../../../utils/sizes';
import { RemoteImage } from '../../RemoteImage';
import { SelectInput } from '../SelectInput';

/** A picker that opens by itself waits until its screen has slid in. */
const SCREEN_ENTERS = 500;

/**
 * The fields of `PickedDate` that are not named in the component's parameters are collected as
 * `limits` and reach either picker unchanged.
 */
type Props = Omit<PickedDate, 'date' | 'mode'> & {
  value?: Date;
  onChange: (date: Date) => void;
  label?: string;
  disabled?: boolean;
  /** Opens the picker by itself once the screen has come to rest. */
  autoFocus?: boolean;
};

export function DateInput({ value, onChange, label = 'Date', disabled, autoFocus, defaultDate, ...limits }: Props) {
  const { LAYOUT, CLRS } = useTheme();
  const openRoute = useOpenRoute();
  const pipe = useDataPipe<PickedDate>({ cleanup: true });
  const date = pipe.value?.date;
  /** What the Android dialog began with: with other limits it would begin anew. Nothing while it is closed. */
  const [shown, setShown] = useState<typeof limits & { value: Date }>();

  const open = () => {
    // Begins at the current value, else at the default, else at the present time.
    if (platform.os() !== 'ios') return setShown({ value: value ?? defaultDate ?? clock.now(), ...limits });
    // The pipe is filled before the route opens, so the dates are on their way when the sheet gets
    // the id.
    pipe.update({ date: value, defaultDate, ...limits });
    openRoute(DATE_PICKER_BSHEET, { datesPipeId: pipe.uuid });
  };

  const report = useEffectEvent((picked: Date) => {
    // Dates are compared as objects, not by their time. This keeps the very `value` that `open`
    // put into the pipe from being reported as a new choice.
    if (picked !== value) onChange(picked);
  });
  useEffect(() => {
    if (date) report(date);
  }, [date]);

  // As an effect event it opens with the props of the moment when the wait ends, and the timer
  // need not restart when they change.
  const openFirst = useEffectEvent(open);
  useEffect(() => {
    if (!autoFocus) return;
    const wait = setTimeout(() => openFirst(), SCREEN_ENTERS);
    // Leaving the screen within the 500 ms cancels the opening.
    return () => clearTimeout(wait);
  }, [autoFocus]);

  return (
    <>
      <SelectInput
        label={label}
        value={formatDateInDigits(value)}
        disabled={disabled}
        onPress={open}
        renderSibling={({ borderColorName, opacity }) => (
          <RemoteImage
            {...SYSTEM_ICON_CALENDAR_IMG}
            {...getScaledImageByWidth(SYSTEM_ICON_CALENDAR_IMG, 1.5 * LAYOUT.GUTTER)}
            tintColor={CLRS[borderColorName]}
            opacity={opacity}
          />
        )}
      />
      {shown && (
        <DateTimePicker
          mode="date"
          {...shown}
          onChange={(_, picked) => {
            // Closes the picker on any answer; `onChange` hears of it only if a date came with it.
            setShown(undefined);
            if (picked) onChange(picked);
          }}
        />
      )}
    </>
  );
}
