import { usePreventRemove } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import { AppBar } from '../../components/AppBar';
import { ScrollViewScreen } from '../../components/screens/ScrollViewScreen';
import { useOpenRoute } from '../../hooks/openRoute';
import { useDisableDeeplinks } from '../../hooks/useDisableDeeplinks';
import { useFieldInSight } from '../../hooks/useFieldInSight';
import { useKeyboardHeight } from '../../hooks/useKeyboardHeight';
import { useRequestDemoPatch } from '../../hooks/useRequestDemoPatch';
import { DEMO_ALERT_MODAL, type DEMO_FORM_SCREEN } from '../../routes';
import type { ScreenProps } from '../../routes/props';
import { useAppStore } from '../../store/hooks';
import { useTheme } from '../../theme/useTheme';
import { getSubmitStatus } from '../../utils/demoProducts';
import { Submit } from './comps/Submit';
import { DemoFormView } from './DemoFormView';
import { useBooking } from './useBooking';
import { useFields } from './useFields';
import { useOffer } from './useOffer';

/** Where a parent books a free class for one child. */
export function DemoForm({ route, student }: ScreenProps<typeof DEMO_FORM_SCREEN>) {
  const { DEVICE_HEIGHT } = useTheme().LAYOUT;
  const params = route.params ?? {};
  const form = useFields();
  const offer = useOffer(params, student.id);
  const booking = useBooking({ fields: form.fields, offer, params });
  const { getState } = useAppStore();
  const open = useOpenRoute();

  const requestDemo = useRequestDemoPatch();
  const tell = useEffectEvent(() => {
    if (getState().auth.phone) requestDemo({ studentId: offer.studentId, source: 'ZIVEZODUVU' });
  });
  useEffect(() => tell(), []);

  // A child who has just been booked for can't be any more: that is no news.
  const whyNot = booking.hasEnded ? [] : offer.whyNot;
  // Nobody leaves a class by accident. Once it is being booked, or where none can be, there is nothing to lose.
  usePreventRemove(!booking.hasEnded && whyNot.length === 0, () => open(DEMO_ALERT_MODAL));

  // Name and address come filled in.
  const entered = JSON.stringify([form.fields, offer.studentId, offer.slot.date, offer.slot.time]);
  const [blank] = useState(entered);
  useDisableDeeplinks(entered !== blank);

  const keyboardHeight = useKeyboardHeight();
  const field = useFieldInSight(keyboardHeight > 0);
  return (
    <View style={{ height: DEVICE_HEIGHT - keyboardHeight }}>
      <AppBar title="Book a free class" />
      <ScrollViewScreen
        {...field}
        resource={offer.resources}
        onRefresh={offer.load}
        // Another child's times are awaited; the same child's, read anew, leave the fields.
        renderMode={offer.derived ? 'lite' : 'strict'}
        refreshable
        renderScreen={() => <DemoFormView form={form} offer={offer} />}
      />
      <Submit
        whyNot={whyNot}
        canSubmitForm={getSubmitStatus({ ...form.fields, ...offer })}
        isProcessing={booking.isBusy}
        isKeyboardShown={keyboardHeight > 0}
        handleOnPress={booking.submit}
      />
      {booking.rocket}
    </View>
  );
}
