/*
 * Shows the chosen day and time as two selects that open the same sheet, told apart by
 * `isDateSelected`. A day or time that is no longer valid stays visible, but in the error look and
 * with a message.
 */
import { format } from 'date-fns/format';
import { View } from 'react-native';
import { SelectInput } from '../../../components/inputs/SelectInput';
import { useOpenRoute } from '../../../hooks/openRoute';
import { DEMO_DATE_TIME_BOTTOM_SHEET } from '../../../routes';
import type { DemoTimeParams } from '../../../routes/params';
import type { SelectedSlot } from '../../../utils/demoProducts';

type Props = Omit<DemoTimeParams, 'isDateSelected'> & { selectedSlot: SelectedSlot };

/**
 * What is left in `sheet`, the slots and the pipe id, goes to the route unchanged.
 */
export function DateAndTime({ selectedSlot, ...sheet }: Props) {
  // An unset value shows as empty text. Half past two on 14 January 2027 reads "Thursday, Jan 14"
  // and "02:30 pm".
  const { date, time, isDateValid, isTimeValid } = selectedSlot;
  const open = useOpenRoute();
  return (
    <View>
      <SelectInput
        label="Day"
        value={date ? format(date, 'EEEE, MMM d') : ''}
        renderAs={isDateValid ? 'primary' : 'error'}
        message={isDateValid ? undefined : 'All slots booked! Please pick another date.'}
        willShowMessage
        onPress={() => open(DEMO_DATE_TIME_BOTTOM_SHEET, { ...sheet, isDateSelected: true })}
      />
      <SelectInput
        label="Time"
        value={time ? format(time, 'hh:mm aaa') : ''}
        renderAs={isTimeValid ? 'primary' : 'error'}
        message={isTimeValid ? undefined : 'Already booked! Please pick another time.'}
        willShowMessage
        onPress={() => open(DEMO_DATE_TIME_BOTTOM_SHEET, { ...sheet, isDateSelected: false })}
      />
    </View>
  );
}
