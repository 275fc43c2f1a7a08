/*
 * Lets a parent choose a time of day and saves it as a moment tomorrow. The picker's `Date` is the
 * only state for this: the digits in sight, the confirmation and the saved value are all derived
 * from it, and its calendar day is ignored. Saving patches the parent's record first; the store
 * and the confirmation follow in `handleDone`, so a reminder counts as set only after the request.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { View } from 'react-native';
import { Button } from '../../../components/Button';
import { Text } from '../../../components/older/Text';
import { DateTimeInput } from '../../../components/older/widgets/DateTimeInput';
import { IconButton } from '../../../components/older/widgets/IconButton';
import { useRequest } from '../../../components/requests/useRequest';
import { Separator } from '../../../components/Separator';
import { withContentContainer } from '../../../components/withContentContainer';
import { clock } from '../../../device/clock';
import { platform } from '../../../device/platform';
import { useCloseRoute, useOpenRoute } from '../../../hooks/openRoute';
import { useZone } from '../../../hooks/useZone';
import { DOUBLE_ARROW_LEFT_IMG } from '../../../img';
import { NUM_DOJO_REMINDER_CONIRM_MODAL } from '../../../routes';
import { useAppStore } from '../../../store/hooks';
import { patch } from '../../../store/resources/parents';
import { setNumdojoReminder } from '../../../store/slices/profile';
import { show } from '../../../store/slices/snack';
import { useTheme } from '../../../theme/useTheme';
import { digitsOf, getNextDayTime, getTime } from './time';

/** When tomorrow's practice is to be thought of. The service does the reminding. */
function Reminder() {
  const { LAYOUT, COLORS } = useTheme();
  const { GUTTER, GAP, DEVICE_WIDTH } = LAYOUT;
  const { dispatch, getState } = useAppStore();
  const open = useOpenRoute();
  const close = useCloseRoute();
  const navigation = useNavigation();
  // `clock.now` is handed over uncalled, so React calls it once for the first render and later
  // renders keep the chosen time.
  const [date, setDate] = useState(clock.now);
  // A choice of 15:05 gives 3, 5 and 'PM', shown as "3:05 PM".
  const time = getTime(date);

  const handleDone = (_: unknown, reminder: string) => {
    dispatch(setNumdojoReminder(reminder));
    // Who has left may be in a game, which the card would end.
    if (navigation.isFocused()) open(NUM_DOJO_REMINDER_CONIRM_MODAL, time);
  };
  // The result is handled even after the screen was left, so the store still learns of the
  // reminder. That is why `handleDone` asks for the focus before it opens anything.
  const { isBusy, send } = useRequest<typeof patch, string>(handleDone, { outlives: true });
  const save = () => {
    // The parent is read at the press, not at render. Without an id there is no record to patch,
    // so an error is shown and nothing is sent.
    const { parent } = getState().auth;
    if (!parent?.id) return dispatch(show({ type: 'error', message: 'Something went wrong' }));
    // Tomorrow counts from the press, not from the opening of the screen: 23:50 chosen on Monday
    // and saved on Tuesday at 00:10 means Wednesday 23:50. The same string goes into the body and
    // on to `handleDone`, so the store holds exactly what was sent.
    const numdojo_reminder = getNextDayTime(date, clock.now());
    const body = { action: 'update_numdojo_reminder', numdojo_reminder };
    send({ action: patch, id: parent.id, body }, numdojo_reminder);
  };
  // `as const` keeps the literal types, without which 'xxlarge' would widen to `string` when
  // spread into `Text`.
  const big = {
    size: 'xxlarge',
    weight: 'medium',
    color: COLORS.AZURE_RADIANCE_XLIGHT,
    shadow: { color: 'rgba(103, 103, 103, 0.3)', offsetX: 0, offsetY: 2, radius: 4 },
  } as const;
  const room = platform.os() === 'android' ? { paddingHorizontal: GUTTER, paddingVertical: 3 * GAP } : {};
  return (
    <View style={{ flex: 1, padding: 2 * GUTTER }}>
      <View style={{ alignItems: 'flex-start' }}>
        <IconButton aria-label="Back" icon={DOUBLE_ARROW_LEFT_IMG} iconSize={1.25 * GAP} onPress={close} />
      </View>
      <Separator heightX={2} />
      <Text {...big} role="heading">
        {`Set a reminder for ${DEVICE_WIDTH < 360 ? '' : '\n'}tomorrow`}
      </Text>
      <Text {...big}>
        {digitsOf(time)}
        <Text {...big} color={COLORS.MALIBU}>{` ${time.dayPortion}`}</Text>
      </Text>
      <View style={{ flex: 1, justifyContent: 'center' }}>
        <View style={[{ backgroundColor: COLORS.WHITE, borderRadius: GUTTER }, room]}>
          <DateTimeInput mode="time" value={date} onChange={setDate} />
        </View>
        <Separator height={2 * GAP} />
        <Button label="Set Reminder" renderAs="secondary" alignSelf="center" busy={isBusy} onPress={save} />
      </View>
    </View>
  );
}

/** In another time zone the chosen moment would be another hour than the one in sight. */
export const NumDojoReminderScreen = withContentContainer(() => <Reminder key={useZone()} />, true);
