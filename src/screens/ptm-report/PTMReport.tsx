import { useEffect, useEffectEvent } from 'react';
import { AppBar } from '../../components/AppBar';
import { FlexView } from '../../components/FlexView';
import { ScrollViewScreen } from '../../components/screens/ScrollViewScreen';
import { useOpenRoute } from '../../hooks/openRoute';
import { useResource } from '../../hooks/useResource';
import { MONTHLY_REPORTS_SCREEN, PROGRESS_TABS, type PTM_REPORT } from '../../routes';
import type { ScreenProps } from '../../routes/props';
import { PTMReportView } from './PTMReportView';

/** What the teacher wrote about a meeting. */
export function PTMReport({ route, student }: ScreenProps<typeof PTM_REPORT>) {
  const ptmId = route.params?.ptmId;
  const { data, resource, load } = useResource('ptm', ptmId, { reads: 'due' });
  const open = useOpenRoute();
  const leave = useEffectEvent(() => open(MONTHLY_REPORTS_SCREEN));
  useEffect(() => {
    if (!ptmId) leave();
  }, [ptmId]);
  return (
    <FlexView inherit background="WHITE">
      <AppBar title="PTM Report" onBackPress={() => open(PROGRESS_TABS)} />
      <ScrollViewScreen
        resource={resource}
        refreshable
        onRefresh={load}
        renderScreen={() => data && <PTMReportView ptmData={data} student={student} />}
      />
    </FlexView>
  );
}
