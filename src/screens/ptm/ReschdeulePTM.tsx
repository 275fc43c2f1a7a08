/*
 * Lets the parent ask for another meeting time by giving a reason. The meeting comes from the
 * `upcomingPTM` resource, the typed reason lives in local state, and `send` from
 * `useMeetingRequest` submits it. The form appears only for a meeting that has no reschedule
 * request yet; otherwise a short note takes its place. A yellow band with the title heads the
 * screen in each case.
 */
import { useIsFocused } from '@react-navigation/native';
import { type ComponentRef, useEffect, useRef, useState } from 'react';
import { type TextInput as PlatformInput, StyleSheet, View } from 'react-native';
import { AppBar } from '../../components/AppBar';
import { Button } from '../../components/Button';
import { Container } from '../../components/Container';
import { FlexView } from '../../components/FlexView';
import { TextInput } from '../../components/inputs/text-input/TextInput';
import { KeyboardForm } from '../../components/KeyboardForm';
import { RemoteImage } from '../../components/RemoteImage';
import { Separator } from '../../components/Separator';
import { Text } from '../../components/Text';
import { useIsTight, useKeyboardHeight } from '../../hooks/useKeyboardHeight';
import { useResource } from '../../hooks/useResource';
import { STAR_BURST_2_IMG } from '../../img';
import type { RESCHEDULE_PTM_SCREEN } from '../../routes';
import type { ScreenProps } from '../../routes/props';
import { useTheme } from '../../theme/useTheme';
import { NoMeeting } from './comps';
import { clickParams, isRescheduleRequested } from './meeting';
import { useMeetingRequest } from './useMeetingRequest';

/**
 * Enforced by the field itself through `maxLength`, so `reason` needs no length check before it is
 * sent.
 */
const MAX_LENGTH = 64;

/**
 * Three outcomes: the form, the note that a reschedule has been requested, or the notice that
 * there is no meeting. When the record changes to requested, the form gives way to the note by
 * itself, so the same request can't be submitted from here again.
 */
export function ReschdeulePTM({ student }: ScreenProps<typeof RESCHEDULE_PTM_SCREEN>) {
  const { GUTTER } = useTheme().LAYOUT;
  const keyboardHeight = useKeyboardHeight();
  // When room is tight the field asks for one line instead of four, which leaves space for the
  // button.
  const isTight = useIsTight(24);
  const enrolmentId = student.intel_enrollment_id ?? undefined;
  // After a request whose answer got lost the service tells what has become of the meeting.
  const meeting = useResource('upcomingPTM', enrolmentId, { reads: 'due' }).data?.upcoming_ptm;
  // While `isBusy` holds, Submit is disabled as well as shown as busy, so a second press doesn't
  // send the reason twice. It is also disabled as long as the reason is empty.
  const { isBusy, send } = useMeetingRequest(meeting, enrolmentId);
  const [reason, setReason] = useState('');
  // Empty while the form isn't rendered, hence the `?.` where the cursor is set.
  const input = useRef<ComponentRef<typeof PlatformInput>>(null);

  // Behind a sheet that is still closing, a field can't have the cursor yet.
  const isFocused = useIsFocused();
  // Runs again whenever the screen gains focus, so coming back to it puts the cursor in the field
  // once more. Focusing on mount alone would be too early when the screen opens from the details
  // sheet.
  useEffect(() => {
    if (isFocused) input.current?.focus();
  }, [isFocused]);

  return (
    <FlexView inherit background="WHITE">
      <KeyboardForm keyboardHeight={keyboardHeight} spread={false} header={<Band />}>
        {meeting && !isRescheduleRequested(meeting) ? (
          <>
            <TextInput
              ref={input}
              aria-label="What's your reason?"
              placeholder="What's your reason?"
              multiline
              numberOfLines={isTight ? 1 : 4}
              maxLength={MAX_LENGTH}
              value={reason}
              onChangeText={setReason}
            />
            <Separator heightX={1.5} />
            <Button
              label="Submit"
              analyticsLabel="Submit Rescheule Request"
              analyticsParams={clickParams(meeting)}
              size="medium"
              width="100%"
              disabled={isBusy || reason === ''}
              busy={isBusy}
              onPress={() => send({ action: 'RESCHEDULE_REQUESTED', reschedule_reason: reason })}
            />
          </>
        ) : (
          <View style={{ paddingTop: 2 * GUTTER }}>
            {meeting ? (
              <Text renderAs="body1" align="center">
                Reschedule Requested
              </Text>
            ) : (
              <NoMeeting />
            )}
          </View>
        )}
      </KeyboardForm>
    </FlexView>
  );
}

/**
 * The burst is positioned absolutely and comes first, so app bar and title are painted over it.
 * The white strip at the bottom has rounded upper corners; the yellow shows in them, and the form
 * below looks like a sheet laid over the band.
 */
function Band() {
  const { LAYOUT, CLRS } = useTheme();
  const { GUTTER } = LAYOUT;
  return (
    <View style={[styles.band, { backgroundColor: CLRS.YELLOW_2 }]}>
      <View style={[styles.burst, { right: -6 * GUTTER, top: -5 * GUTTER }]}>
        <RemoteImage
          {...STAR_BURST_2_IMG}
          width={18.75 * GUTTER}
          height={18.75 * GUTTER}
          tintColor={CLRS.YELLOW_3}
          alt=""
        />
      </View>
      <AppBar />
      <Container inherit={false} gutterX={1}>
        <Text renderAs="h4" role="heading">
          {'Please state your\nreason for rescheduling.'}
        </Text>
      </Container>
      <View
        style={{
          height: 1.5 * GUTTER,
          marginTop: 1.5 * GUTTER,
          backgroundColor: CLRS.WHITE,
          borderTopLeftRadius: 1.5 * GUTTER,
          borderTopRightRadius: 1.5 * GUTTER,
        }}
      />
    </View>
  );
}

/**
 * `overflow` cuts the burst at the band's edges. It is 18.75 GUTTER wide and set 6 beyond the
 * right edge and 5 above the top, so at most 12.75 of its width and 13.75 of its height can show.
 */
const styles = StyleSheet.create({ band: { overflow: 'hidden' }, burst: { position: 'absolute' } });
