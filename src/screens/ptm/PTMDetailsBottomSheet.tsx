/*
 * Shows the coming meeting in a bottom sheet: its time, agenda, tips and how to attend, with ways
 * to cancel it, move it or put it in the calendar. `Details` reads the record on opening and
 * decides whether it can be trusted yet; until then it shows a loader, or a failure with a retry.
 * Once a meeting is known, `Planned` lays it out. The cancel and reschedule buttons close the
 * sheet and open their screens from the callback given to `closeBottomSheet`.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '../../components/Button';
import type { BottomSheetProps } from '../../components/bottom-sheet/BottomSheet';
import { SheetScroll } from '../../components/bottom-sheet/SheetScroll';
import { withBottomSheet } from '../../components/bottom-sheet/withBottomSheet';
import { Failure } from '../../components/Failure';
import { Loader } from '../../components/older/widgets/Loader';
import { RemoteImage } from '../../components/RemoteImage';
import { Separator } from '../../components/Separator';
import { Text } from '../../components/Text';
import { TextButton } from '../../components/TextButton';
import { MPR_BASE_URL } from '../../constants/config';
import { calendar } from '../../device/calendar';
import { useOpenRoute } from '../../hooks/openRoute';
import { useResource } from '../../hooks/useResource';
import {
  STAR_BURST_2_IMG,
  VALUE_PROP_ICON_BULB_IMG,
  VALUE_PROP_ICON_HELP_IMG,
  VALUE_PROP_ICON_SCHEDULE_IMG,
} from '../../img';
import type { PictureRecord } from '../../img/picture';
import { CANCEL_PTM_SCREEN, type PTM_DETAILS_BOTTOM_SHEET, RESCHEDULE_PTM_SCREEN } from '../../routes';
import type { Meeting } from '../../store/resources/upcomingPTM';
import { useTheme } from '../../theme/useTheme';
import { NoMeeting, Point } from './comps';
import { clickParams, getCalendarEvent, getSlotLabel, isRescheduleRequested, isTimed } from './meeting';

type Props = BottomSheetProps<typeof PTM_DETAILS_BOTTOM_SHEET>;

/**
 * Just the host goes into the text on how to attend, without protocol or path. It is worked out
 * once, when the module loads.
 */
const { host } = new URL(MPR_BASE_URL);

/**
 * Picks one of four views: the meeting, the notice that there is none, a failure or the loader.
 * The order counts: a known record wins over a failed read, so a refresh that fails doesn't take
 * away a meeting that may be shown.
 */
function Details({ student, closeBottomSheet }: Props) {
  const { GUTTER, BOTTOM_SHEET_DRAG_HANDLER_HEIGHT } = useTheme().LAYOUT;
  const enrolmentId = student.intel_enrollment_id;
  // Each time: the teacher may have moved the meeting.
  const record = useResource('upcomingPTM', enrolmentId, { reads: 'always' });
  const { data, isProcessed, isProcessing, isProcessingFailed, isStale, load } = record;
  // After a request of the parent's the record still holds the old time, which isn't shown again.
  const [isOutdated] = useState(!isProcessed || isStale);
  // Without an enrolment there is nothing to wait for. If the record was good on opening, having
  // data is enough, so the meeting stays up during the new read. If it was missing or stale, the
  // sheet waits until a read has succeeded: stale data shows the loader, then the new time.
  const isKnown = !enrolmentId || (isOutdated ? isProcessed && !isStale : !!data);
  // Undefined while nothing is known, so an old meeting can't slip through to `Planned`.
  const meeting = isKnown ? data?.upcoming_ptm : undefined;
  if (meeting) return <Planned meeting={meeting} closeBottomSheet={closeBottomSheet} />;
  return (
    <View
      style={[styles.middle, { minHeight: 15 * GUTTER, padding: GUTTER, paddingTop: BOTTOM_SHEET_DRAG_HANDLER_HEIGHT }]}
    >
      {isKnown ? (
        <NoMeeting />
      ) : isProcessingFailed ? (
        <Failure onRefresh={load} isLoading={isProcessing} />
      ) : (
        <Loader />
      )}
    </View>
  );
}

/**
 * Lays out the sheet as fixed header, scrolling text and fixed buttons. After a reschedule request
 * the old slot is replaced by a note and the button row goes, which leaves cancelling as the one
 * action. The calendar button also needs `isTimed` to hold, since the event is built from the
 * meeting; without it Reschedule fills the row.
 */
function Planned({ meeting, closeBottomSheet }: { meeting: Meeting } & Pick<Props, 'closeBottomSheet'>) {
  const { LAYOUT, CLRS } = useTheme();
  const { GUTTER, BOTTOM_SHEET_DRAG_HANDLER_HEIGHT } = LAYOUT;
  const open = useOpenRoute();
  const isRequested = isRescheduleRequested(meeting);
  const analyticsParams = clickParams(meeting);
  return (
    <View style={styles.sheet}>
      <Separator height={BOTTOM_SHEET_DRAG_HANDLER_HEIGHT} />
      <View style={[styles.row, { paddingHorizontal: GUTTER, gap: GUTTER }]}>
        <View style={styles.fill}>
          <Text renderAs="h4" role="heading">
            PTM details
          </Text>
          <Text renderAs="body2" color="BLACK_75">
            {isRequested ? 'Reschedule Requested' : getSlotLabel(meeting)}
          </Text>
        </View>
        <TextButton
          label="Cancel PTM"
          analyticsLabel="Cancel PTM Bsheet"
          analyticsParams={analyticsParams}
          size="small"
          onPress={() => closeBottomSheet(() => open(CANCEL_PTM_SCREEN))}
        />
      </View>
      <SheetScroll style={styles.scroll} contentContainerStyle={{ padding: GUTTER, paddingTop: 1.5 * GUTTER }}>
        <Section icon={VALUE_PROP_ICON_SCHEDULE_IMG} heading="Agenda">
          <Text renderAs="body2">
            PTM helps parent and teachers to discuss the big picture of the classes & the overall progress of the
            student.
          </Text>
        </Section>
        <Rule />
        <Section icon={VALUE_PROP_ICON_BULB_IMG} heading="Tips for Parents for an effective PTM:">
          <Point icon={STAR_BURST_2_IMG}>Make a list of topics that you want to discuss with the teacher</Point>
          <Point icon={STAR_BURST_2_IMG}>
            Talk to your child; ask him or her about the problems he or she is facing in the class
          </Point>
        </Section>
        <Rule />
        <Section icon={VALUE_PROP_ICON_HELP_IMG} heading="How to attend">
          <Text renderAs="body2">{`Login on ${host} as the student at the scheduled time`}</Text>
        </Section>
      </SheetScroll>
      {/* On short phones the text goes on behind it. */}
      {!isRequested && (
        <View style={[styles.row, { padding: GUTTER, gap: GUTTER, backgroundColor: CLRS.WHITE }]}>
          <View style={styles.fill}>
            <Button
              label="Reschedule"
              analyticsLabel="Reschedule CTA Bsheet"
              analyticsParams={analyticsParams}
              renderAs="secondary"
              paddingHorizontalOverride={GUTTER / 2}
              onPress={() => closeBottomSheet(() => open(RESCHEDULE_PTM_SCREEN))}
            />
          </View>
          {isTimed(meeting) && (
            <View style={styles.wider}>
              <Button
                label="Add to calendar"
                analyticsParams={analyticsParams}
                paddingHorizontalOverride={GUTTER / 2}
                // Whether it was saved is the parent's affair.
                onPress={() => void calendar.add(getCalendarEvent(meeting)).catch(() => {})}
              />
            </View>
          )}
        </View>
      )}
    </View>
  );
}

type SectionProps = { icon: PictureRecord; heading: string; children: React.ReactNode };

/**
 * The picture keeps its fixed size and stays at the top; the column beside it takes the remaining
 * width and spaces heading and content.
 */
function Section({ icon, heading, children }: SectionProps) {
  const { GUTTER } = useTheme().LAYOUT;
  return (
    <View style={[styles.top, { gap: GUTTER }]}>
      <RemoteImage {...icon} width={2.25 * GUTTER} height={2.25 * GUTTER} alt="" />
      <View style={[styles.fill, { gap: GUTTER / 2 }]}>
        <Text renderAs="h6">{heading}</Text>
        {children}
      </View>
    </View>
  );
}

/**
 * A grey line with one unit of space above and below, to part the sections.
 */
const Rule = () => (
  <>
    <Separator heightX={1} />
    <Separator color="GREY_2" />
    <Separator heightX={1} />
  </>
);

/**
 * `flexShrink` on both the sheet and its scroll area lets the text give up height when the sheet
 * has less room than its content, so header and buttons stay in view.
 */
const styles = StyleSheet.create({
  middle: { alignItems: 'center', justifyContent: 'center' },
  sheet: { flexShrink: 1 },
  scroll: { flexShrink: 1 },
  row: { flexDirection: 'row', alignItems: 'center' },
  top: { flexDirection: 'row' },
  fill: { flex: 1 },
  // The longer word, on the smallest phone.
  wider: { flex: 1.3 },
});

/**
 * The wrapped form is what gets exported; `Details` relies on being given `closeBottomSheet`.
 */
export const PTMDetailsBottomSheet = withBottomSheet(Details, { contentScrollable: true });
