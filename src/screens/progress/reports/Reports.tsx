import { useIsFocused, useScrollToTop } from '@react-navigation/native';
import { format } from 'date-fns/format';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { FlatList } from 'react-native';
import { CardBoundary } from '../../../components/boundary/CardBoundary';
import { ChatCTA } from '../../../components/chat-cta/ChatCTA';
import { ChatRoom } from '../../../components/chat-cta/ChatRoom';
import { Separator } from '../../../components/Separator';
import { FlatListScreen } from '../../../components/screens/FlatListScreen';
import { clock } from '../../../device/clock';
import { useMPRLatestReportReady } from '../../../hooks/useMPRLatestReportReady';
import { useNow } from '../../../hooks/useNow';
import { useResource, useResourceList } from '../../../hooks/useResource';
import type { MONTHLY_REPORTS_SCREEN } from '../../../routes';
import type { ScreenProps } from '../../../routes/props';
import { useAppDispatch } from '../../../store/hooks';
import { updateMPRTabLastViewed } from '../../../store/slices/appActions';
import { NoReports } from './NoReports';
import { ReportsView } from './ReportsView';
import { getRows, keyExtractor, type MonthlyReportRow } from './rows';

const Gap = () => <Separator heightX={1} />;
const End = () => (
  <>
    <Gap />
    <ChatRoom />
  </>
);
const renderItem = ({ item }: { item: MonthlyReportRow }) => (
  <CardBoundary>
    <ReportsView monthData={item} />
  </CardBoundary>
);

/** A row for each month: its report, or that of the meeting held in it. */
export function Reports({ student }: ScreenProps<typeof MONTHLY_REPORTS_SCREEN>) {
  const intelEnrollmentId = student.intel_enrollment_id ?? '';
  const [timezone] = useState(clock.zone);
  const months = useResourceList('mpr', { intelEnrollmentId, timezone }, { reads: 'once' });
  const meetings = useResource('upcomingPTM', intelEnrollmentId, { reads: 'due' });
  const now = useNow(60_000);
  const list = useRef<FlatList<MonthlyReportRow>>(null);
  useScrollToTop(list);
  useSeenMark(student.id, months.isProcessed && !months.isStale && !months.error);

  const load = () => {
    months.load();
    meetings.load();
  };
  const rows = getRows(months.data ?? [], meetings.data?.past_ptms, now);
  return (
    <FlatListScreen<MonthlyReportRow>
      ref={list}
      resource={[months.resource, meetings.resource]}
      refreshable
      onRefresh={load}
      renderSiblings={() => <ChatCTA />}
      getData={() => rows}
      renderItem={renderItem}
      keyExtractor={keyExtractor}
      initialNumToRender={6}
      windowSize={12}
      centerContent={rows.length === 0}
      ListHeaderComponent={Gap}
      ItemSeparatorComponent={Gap}
      ListFooterComponent={rows.length > 0 ? End : Gap}
      ListEmptyComponent={NoReports}
    />
  );
}

/** Who has seen this month's list needs no red dot. */
function useSeenMark(studentId: string | number, isFresh: boolean) {
  const dispatch = useAppDispatch();
  const isNew = useMPRLatestReportReady();
  const isFocused = useIsFocused();
  const mark = useEffectEvent(() => {
    const now = clock.now();
    dispatch(updateMPRTabLastViewed(studentId, format(now, 'MMM'), format(now, 'yyyy')));
  });
  useEffect(() => {
    if (isFocused && isNew && isFresh) mark();
  }, [isFocused, isNew, isFresh]);
}
