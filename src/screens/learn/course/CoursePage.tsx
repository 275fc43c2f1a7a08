/*
 * Loads one student's course details and shows them as a page of sections, with a status bar over
 * it. The caller supplies the function that turns details into sections, so math and coding share
 * the loading, the refresh and the bar.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppBar } from '../../../components/AppBar';
import { DemoStatusBar } from '../../../components/demo-status-bar/DemoStatusBar';
import { Later } from '../../../components/Later';
import { SafeAreaMask } from '../../../components/SafeAreaMask';
import type { StudentRecord } from '../../../constants/records';
import { useResource } from '../../../hooks/useResource';
import type { TrelDetails } from '../../../store/resources/trelDetails';
import { getShortName } from '../../../utils/students';
import { LearnPage } from '../LearnPage';
import type { SectionItem } from '../sections';

/** What a course's page is made of. */
export type CourseInput = { details: TrelDetails; grade: number; firstName: string };

type Props = {
  student: StudentRecord;
  page: 'math' | 'coding';
  getFlatListData: (input: CourseInput) => SectionItem[];
};

/** Asks again whenever it is seen; what is there stays in sight meanwhile. */
export function CoursePage({ student, page, getFlatListData }: Props) {
  const { data: details, resource, load } = useResource('trelDetails', student.id, { query: { page, version: 'v2' } });
  // DemoStatusBar reports its height here, and LearnPage gets it as barHeight.
  const [barHeight, setBarHeight] = useState(0);
  // Stays undefined until there are details, and the page then gets no sections. A grade such as
  // 'K' turns into NaN, so code that compares grades has to cope with it.
  const input = details && { details, grade: Number(student.grade), firstName: getShortName(student.name) };
  // After a failed load the bar is hidden even if earlier details are still there.
  const isShown = details && !resource.isLoadingFailed;
  return (
    <View style={styles.fill}>
      <LearnPage
        resource={resource}
        onRefresh={load}
        wayOut="light"
        sections={input ? getFlatListData(input) : []}
        header={<AppBar />}
        windowSize={2}
        barHeight={barHeight}
      />
      {isShown && (
        <Later>
          <DemoStatusBar homeTabs={false} onHeightChange={setBarHeight} />
        </Later>
      )}
      <SafeAreaMask />
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
