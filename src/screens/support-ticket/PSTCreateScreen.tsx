/*
 * Collects a description and an optional photo for a support ticket and sends them for the child
 * and issue given by the route. The photo lives in a data pipe that the image selector works with,
 * and the text in local state. While either is there and nothing has been sent, a guard catches
 * attempts to leave and asks first. The request may finish after the form has gone, so its
 * handlers first check whether the form is still there.
 */
import { usePreventRemove } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppBar } from '../../components/AppBar';
import { Button } from '../../components/Button';
import { LongTextInput } from '../../components/inputs/LongTextInput';
import { KeyboardForm } from '../../components/KeyboardForm';
import { Text } from '../../components/older/Text';
import { Touchable } from '../../components/older/Touchable';
import { useRequest } from '../../components/requests/useRequest';
import { SVGImage } from '../../components/SVGImage';
import { keyboard } from '../../device/keyboard';
import { photos } from '../../device/photos';
import type { Photo } from '../../device/photos.types';
import { useCloseRoute, useOpenRoute } from '../../hooks/openRoute';
import { useDataPipe } from '../../hooks/useDataPipe';
import { useDisableDeeplinks } from '../../hooks/useDisableDeeplinks';
import { useKeyboardHeight } from '../../hooks/useKeyboardHeight';
import { ALERT_MODAL, EDIT_EMAIL_MODAL, type PST_CREATE_SCREEN, PST_SUCCESS_MODAL } from '../../routes';
import type { ScreenProps } from '../../routes/props';
import { useAppDispatch, useAppSelector } from '../../store/hooks';
import { patchMultipart } from '../../store/resources/ticket';
import { show } from '../../store/slices/snack';
import { useTheme } from '../../theme/useTheme';
import { ImageSelector } from './comps/ImageSelector';
import { Pencil } from './drawings';
import { ticketForm } from './ticketForm';

/** What went wrong, in the parent's words, and with a photo if it helps. */
export function PSTCreateScreen({ route }: ScreenProps<typeof PST_CREATE_SCREEN>) {
  const { student, issue } = route.params;
  const { GUTTER } = useTheme().LAYOUT;
  const keyboardHeight = useKeyboardHeight();
  const open = useOpenRoute();
  const dispatch = useAppDispatch();
  // Read from the store, so an address changed in the modal shows up here at once and enables the
  // Submit button.
  const email = useAppSelector(({ auth }) => auth.email);
  const [description, setDescription] = useState('');
  // A pipe and not the route: what a route holds is told to analytics.
  const photo = useDataPipe<Photo | undefined>({ cleanup: true });
  const [isSent, setSent] = useState(false);
  // Even a description of blanks arms the guard, although Submit needs more than blanks.
  useDiscardGuard(!isSent && (description !== '' || !!photo.value));

  // A ticket that is on its way can't be called back: whoever has discarded it hears that it was sent.
  const isGone = useRef(false);
  // Set back to false on every setup, because React may run the cleanup and then the effect again
  // on the same component, as Strict Mode does in development. Without that the form would take
  // itself for gone.
  useEffect(() => {
    isGone.current = false;
    return () => {
      isGone.current = true;
    };
  }, []);

  const handleDone = () => {
    // The success modal belongs to the open form; after leaving, a short message is all that
    // appears.
    if (isGone.current) return void dispatch(show({ message: 'Ticket Submitted! 👍' }));
    // Disarms the guard, so that leaving after the ticket was sent raises no question about lost
    // text.
    setSent(true);
    keyboard.dismiss();
    open(PST_SUCCESS_MODAL, { email: email ?? '' });
  };
  const { isBusy, send } = useRequest<typeof patchMultipart>(handleDone, {
    // A failure is reported only while the form is there to show it. The server's own message
    // comes first, and the general one fills in when that is missing or empty.
    onFailed: (_, { error }) =>
      isGone.current ? undefined : error?.message || 'Something went wrong, please try again.',
    outlives: true,
  });
  const submit = () => {
    // The photo is held as it was on pressing Submit, so the one that is sent is also the one
    // forgotten later, even if another is chosen meanwhile.
    const { value } = photo;
    send({
      action: patchMultipart,
      id: student.id,
      // Passed as a function, so the form data is built when the request asks for it.
      body: () => ticketForm(issue, description, value),
      // The photo is let go only once the ticket was processed; after any other outcome it is
      // still needed for another try.
      onOutcome: ({ isProcessed }) => isProcessed && value && photos.forget(value),
    });
  };
  return (
    <KeyboardForm
      keyboardHeight={keyboardHeight}
      spread={false}
      header={<AppBar title="Details" />}
      footer={
        <>
          <LongTextInput label="What went wrong*" value={description} onChangeText={setDescription} />
          <ImageSelector
            studentId={student.id}
            image={photo.value}
            uuid={photo.uuid}
            onRemove={() => photo.update(undefined)}
          />
          <View style={[styles.row, styles.end, { marginTop: 1.5 * GUTTER, gap: GUTTER }]}>
            <Contact email={email} />
            <Button
              label="Submit"
              renderAs="secondary"
              size="small"
              disabled={!description.trim() || !email}
              busy={isBusy}
              onPress={submit}
            />
          </View>
        </>
      }
    >
      <Fact name="Student:" value={student.name || 'Unknown Student'} />
      <Fact name="Issue:" value={`${issue.category} / ${issue.subcategory}`} />
    </KeyboardForm>
  );
}

/** Asks before what was written is lost. Whoever confirms leaves the form, wherever the way back led. */
function useDiscardGuard(isArmed: boolean) {
  // The alert is given the uuid alone, so its answer arrives through this pipe. Until that answer
  // is true, the guard stays armed.
  const { uuid, value: isDiscarded = false } = useDataPipe<boolean>({ cleanup: true });
  const open = useOpenRoute();
  // An effect event lets the effect below call the current close function without listing it as a
  // dependency.
  const close = useEffectEvent(useCloseRoute());
  usePreventRemove(isArmed && !isDiscarded, () => {
    keyboard.dismiss();
    open(ALERT_MODAL, { uuid });
  });
  // A link would take the form away unasked.
  useDisableDeeplinks(isArmed && !isDiscarded);
  // Closing has to wait for the render in which the answer has disarmed the guard. Called any
  // earlier, it would be caught by the guard and the alert would open again.
  useEffect(() => {
    if (isDiscarded) close();
  }, [isDiscarded]);
}

/**
 * The value takes the rest of the row, so a long issue wraps beside its name and not beneath it.
 */
const Fact = ({ name, value }: { name: string; value: string }) => {
  const { GUTTER } = useTheme().LAYOUT;
  return (
    <View style={[styles.fact, { gap: GUTTER / 2, marginTop: GUTTER / 2 }]}>
      <Text size="medium" renderAs="light">
        {name}
      </Text>
      <Text size="medium" style={styles.rest}>
        {value}
      </Text>
    </View>
  );
};

/** Where the answer will go, and the way to another address. */
function Contact({ email }: { email?: string | null }) {
  // Without an email the visible text is the request to provide one, and no separate label is set
  // for it.
  const { LAYOUT, COLORS } = useTheme();
  const { GUTTER } = LAYOUT;
  const open = useOpenRoute();
  return (
    <View style={styles.rest}>
      <Text renderAs="light">We'll reach you at:</Text>
      <Touchable
        aria-label={email ? `${email}, change` : undefined}
        onPress={() => open(EDIT_EMAIL_MODAL, { showVerificationMsg: false })}
      >
        <View style={[styles.row, { gap: GUTTER / 2, paddingVertical: GUTTER / 4 }]}>
          <Text weight="medium" color={COLORS.SKY_DARK} numberOfLines={1} style={styles.shrinking}>
            {email || 'Provide your email id'}
          </Text>
          <SVGImage SVGComponent={Pencil} height={0.75 * GUTTER} fill={COLORS.SKY_DARK} />
        </View>
      </Touchable>
    </View>
  );
}

/**
 * Views in React Native don't shrink by default. With shrinking, a long address is cut to its one
 * line and the pencil beside it stays in view.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  fact: { flexDirection: 'row' },
  end: { alignItems: 'flex-end' },
  rest: { flex: 1 },
  shrinking: { flexShrink: 1 },
});
