/*
 * Shows a student's days in a list that loads more as it is scrolled, with a meeting banner above,
 * a card for outstanding work below and a chat button on top. Three sources feed it: the timeline
 * itself, the pending work and the upcoming meeting. Flags derived from them on each render decide
 * which extras appear, and a failed timeline load hides them all. Until the timeline has been
 * activated, a veil covers the list and makes it inert.
 */
import { useScrollToTop } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { type FlatList, StyleSheet, View } from 'react-native';
import { ChatCTA } from '../../components/chat-cta/ChatCTA';
import { ChatRoom } from '../../components/chat-cta/ChatRoom';
import { NamedSpinner } from '../../components/NamedSpinner';
import { Separator } from '../../components/Separator';
import { FlatListScreen } from '../../components/screens/FlatListScreen';
import { Inert } from '../../device/Inert';
import { useResource } from '../../hooks/useResource';
import { useSameHandler } from '../../hooks/useSameHandler';
import type { TIMELINE_SCREEN } from '../../routes';
import type { ScreenProps } from '../../routes/props';
import { useTheme } from '../../theme/useTheme';
import { ActivateView } from './around/ActivateView';
import { DisciplineCard } from './around/DisciplineCard';
import { PTMBanner } from './around/PTMBanner';
import { TimelineView } from './day/TimelineView';
import { getDisciplineData } from './records/pending';
import type { TimelineDay } from './records/types';
import { useTimeline } from './useTimeline';

/**
 * Defined outside the component, like End and renderDay, so they keep their identity between
 * renders. A component created anew on each render would be mounted afresh each time.
 */
const Gap = () => <Separator heightX={1} />;
const End = () => (
  <>
    <Gap />
    <ChatRoom />
  </>
);
const renderDay = ({ item }: { item: TimelineDay }) => <TimelineView dateLogs={item} />;
/**
 * The date is the key, so the days must hold no date twice.
 */
const keyExtractor = ({ date }: TimelineDay) => date;

/** What the child did, newest day first. */
export function Timeline({ student }: ScreenProps<typeof TIMELINE_SCREEN>) {
  const enrolmentId = student.intel_enrollment_id ?? '';
  const { GUTTER } = useTheme().LAYOUT;
  const timeline = useTimeline(enrolmentId);
  const pending = useResource('timeline', enrolmentId, { reads: 'once' });
  const meeting = useResource('upcomingPTM', enrolmentId, { reads: 'once' });
  const [isActivated, setActivated] = useState(false);
  const list = useRef<FlatList<TimelineDay>>(null);
  // Tapping the tab that is already active scrolls the list to its top through this ref.
  useScrollToTop(list);

  // One pull reloads all three sources, so the banner and the card do not lag behind the days.
  const refresh = useSameHandler(() => {
    timeline.refresh();
    meeting.load();
    pending.load();
  });
  const { days, known, isLoading, resources } = timeline;
  const upcoming = meeting.data?.upcoming_ptm;
  // A failure counts once loading is over, so an old one does not hide the extras while a retry is
  // running.
  const hasFailed = !isLoading && resources.some(({ isProcessingFailed }) => isProcessingFailed);
  const waiting = getDisciplineData(pending.data ?? []);
  // Takes at least one day in the list and one piece of work outstanding: 0 pending and 2 overdue
  // is enough, 0 and 0 is not.
  const hasBar = days.length > 0 && !hasFailed && waiting.pending + waiting.overdue > 0;
  // The comparison with false is strict, so a student not yet loaded, or without the flag, is not
  // veiled. isActivated lifts the veil at once, without waiting for the stored flag to be read
  // again.
  const isVeiled = known?.student?.is_app_timeline_visited === false && !isActivated && !hasFailed;
  // The list stays mounted under the veil, so the days can show through it. Its footer is a
  // spinner while loadMore exists, and the chat room once there is nothing more to load. The chat
  // button is told to allow 3.5 gutters for the card whenever hasBar holds.
  return (
    <View style={styles.fill}>
      <Inert inert={isVeiled}>
        {upcoming && !hasFailed && <PTMBanner meeting={upcoming} />}
        <FlatListScreen<TimelineDay>
          ref={list}
          resource={resources}
          refreshable
          onRefresh={refresh}
          getData={() => days}
          renderItem={renderDay}
          keyExtractor={keyExtractor}
          initialNumToRender={4}
          maxToRenderPerBatch={2}
          windowSize={7}
          loadMore={timeline.loadMore}
          ListHeaderComponent={Gap}
          ItemSeparatorComponent={Gap}
          ListFooterComponent={
            timeline.loadMore ? <NamedSpinner size="large" style={{ marginVertical: 1.25 * GUTTER }} /> : <End />
          }
        />
        {pending.data && hasBar && <DisciplineCard data={pending.data} />}
      </Inert>
      {isVeiled && <ActivateView student={student} onActivated={() => setActivated(true)} />}
      {!hasFailed && <ChatCTA demoBarHeight={hasBar ? 3.5 * GUTTER : 0} />}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
