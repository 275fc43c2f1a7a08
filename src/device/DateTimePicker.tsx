import Native from '@react-native-community/datetimepicker';
import type { DateTimePickerProps } from './DateTimePicker.types';

export const DateTimePicker = ({ onChange, ...props }: DateTimePickerProps) => (
  <Native
    {...props}
    onValueChange={(_, date) => onChange({ type: 'set' }, date)}
    onDismiss={() => onChange({ type: 'dismissed' })}
  />
);
