import Native from '@react-native-community/datetimepicker';
import { useCallback, useEffect, useRef } from 'react';
import type { DateTimePickerProps } from './DateTimePicker.types';

export function DateTimePicker({ onChange, ...props }: DateTimePickerProps) {
  const newest = useRef(onChange);
  useEffect(() => {
    newest.current = onChange;
  });
  // Given new handlers, Android's open dialog jumps back to the date it began with.
  const set = useCallback((_: unknown, date: Date) => newest.current({ type: 'set' }, date), []);
  const dismiss = useCallback(() => newest.current({ type: 'dismissed' }), []);
  return <Native {...props} onValueChange={set} onDismiss={dismiss} />;
}
