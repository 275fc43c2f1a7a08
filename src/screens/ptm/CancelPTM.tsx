/*
 * Asks the parent to confirm cancelling a meeting, with reasons to keep it and, where still
 * possible, the offer to move it instead. The meeting is read from the `upcomingPTM` resource and
 * handed to `useMeetingRequest`, whose `send` makes the request and whose `isBusy` steers both
 * buttons. Without a meeting the reasons stay, a notice is added and the buttons are gone.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { AppBar } from '../../components/AppBar';
import { Button } from '../../components/Button';
import { Container } from '../../components/Container';
import { FlexView } from '../../components/FlexView';
import { Text } from '../../components/Text';
import { useInsets } from '../../device/insets';
import { useOpenRoute } from '../../hooks/openRoute';
import { useResource } from '../../hooks/useResource';
import { ALERT_IMG } from '../../img';
import { type CANCEL_PTM_SCREEN, RESCHEDULE_PTM_SCREEN } from '../../routes';
import type { ScreenProps } from '../../routes/props';
import { useTheme } from '../../theme/useTheme';
import { NoMeeting, Point } from './comps';
import { clickParams, isRescheduleRequested } from './meeting';
import { useMeetingRequest } from './useMeetingRequest';

/**
 * The texts double as React keys, so no two may be the same.
 */
const REASONS = [
  "Parent-Teacher Meetings (PTMs) are an important opportunity for parents to stay informed about their child's progress.",
  'PTMs provide a forum for parents to ask questions and receive feedback from teachers, as well as to discuss strategies to achieve the desired learning outcome.',
  "PTM is an useful way for you to get to know your child's teacher and to build a positive working relationship with them.",
];

export function CancelPTM({ student }: ScreenProps<typeof CANCEL_PTM_SCREEN>) {
  const { GUTTER } = useTheme().LAYOUT;
  const { bottom } = useInsets();
  const open = useOpenRoute();
  // The student's id may be null, while the hooks below are given undefined for "none".
  const enrolmentId = student.intel_enrollment_id ?? undefined;
  // After a request whose answer got lost the service tells what has become of the meeting.
  const meeting = useResource('upcomingPTM', enrolmentId, { reads: 'due' }).data?.upcoming_ptm;
  // Hooks have to run on each render in the same order, so this is called even while there is no
  // meeting; the buttons that use `send` are rendered only once there is one.
  const { isBusy, send } = useMeetingRequest(meeting, enrolmentId);
  // Governs both the yellow hint and the Reschedule button. Once a reschedule has been requested
  // both go, but cancelling stays possible.
  const canMove = meeting && !isRescheduleRequested(meeting);
  // Guarded because `clickParams` reads a meeting. Both buttons report the same parameters.
  const analyticsParams = meeting && clickParams(meeting);
  return (
    <FlexView inherit background="WHITE">
      <AppBar />
      <ScrollView contentContainerStyle={{ paddingVertical: GUTTER }} showsVerticalScrollIndicator={false}>
        <Container inherit={false} gutterX={1} style={{ gap: GUTTER }}>
          <Text renderAs="h2" role="heading">
            Confirm cancellation
          </Text>
          {REASONS.map((reason) => (
            <Point key={reason} icon={ALERT_IMG}>
              {reason}
            </Point>
          ))}
          {canMove && (
            <FlexView background="YELLOW_1" borderRadius={GUTTER / 2} gutterX={1} gapX={1}>
              <Text renderAs="body2" align="center">
                {'We recommend rescheduling the ptm in case you are not available on the schedule date & time'}
              </Text>
            </FlexView>
          )}
          {!meeting && <NoMeeting />}
        </Container>
      </ScrollView>
      {meeting && (
        <Container
          inherit={false}
          gutterX={1}
          style={[styles.buttons, { gap: GUTTER, paddingTop: GUTTER / 2, paddingBottom: GUTTER + bottom }]}
        >
          <View style={styles.button}>
            <Button
              label="Cancel PTM"
              analyticsParams={analyticsParams}
              renderAs="secondary"
              paddingHorizontalOverride={GUTTER / 2}
              busy={isBusy}
              onPress={() => send({ action: 'PTM_CANCELLED' })}
            />
          </View>
          {canMove && (
            <View style={styles.button}>
              <Button
                label="Reschedule"
                analyticsParams={analyticsParams}
                paddingHorizontalOverride={GUTTER / 2}
                disabled={isBusy}
                onPress={() => open(RESCHEDULE_PTM_SCREEN)}
              />
            </View>
          )}
        </Container>
      )}
    </FlexView>
  );
}

/**
 * The buttons share the row equally. When Reschedule is left out, Cancel PTM takes the full width.
 * While a cancellation is under way Cancel PTM shows as busy and Reschedule is disabled, so the
 * parent can't start the other request from here.
 */
const styles = StyleSheet.create({ buttons: { flexDirection: 'row' }, button: { flex: 1 } });
