import Native from '@react-native-community/datetimepicker';
import { useCallback, useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import type { DateTimePickerProps } from './DateTimePicker.types';

export function DateTimePicker({ onChange, ...props }: DateTimePickerProps) {
  const newest = useRef(onChange);
  useEffect(() => {
    newest.current = onChange;
  });
  // Given new handlers, Android's open dialog jumps back to the date it began with.
  const set = useCallback((_: unknown, date: Date) => newest.current({ type: 'set' }, date), []);
  const dismiss = useCallback(() => newest.current({ type: 'dismissed' }), []);
  return <Native {...props} style={styles.centred} onValueChange={set} onDismiss={dismiss} />;
}

// An iPhone's wheel has a width of its own.
const styles = StyleSheet.create({ centred: { alignSelf: 'center' } });
