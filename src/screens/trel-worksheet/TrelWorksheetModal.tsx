/*
 * Holds the worksheet screen: first the container in which the sheet is worked on or reviewed,
 * then, as soon as that hands over a result, the result in its place. The screen asks for
 * landscape while it is mounted, and an analytics event marks the start or the review.
 */
import { useEffect, useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { EVENTS, proxyStudentEvent } from '../../analytics';
import { useInsets } from '../../device/insets';
import { orientation } from '../../device/orientation';
import { platform } from '../../device/platform';
import { StatusBar } from '../../device/StatusBar';
import { useDisableDeeplinks } from '../../hooks/useDisableDeeplinks';
import { useGetChapterStatsFromCurricullum } from '../../hooks/useGetChapterStatsFromCurricullum';
import type { TREL_WORKSHEET_MODAL } from '../../routes';
import type { ScreenProps } from '../../routes/props';
import type { SheetSubmitResult } from '../../store/resources/trelWorksheetAttempts';
import { useTheme } from '../../theme/useTheme';
import { SheetResult } from './result/SheetResult';
import { WorksheetContainer } from './WorksheetContainer';

/** Before anything is drawn: nobody sees the sheet upright, or the block on its side. */
function useLandscape() {
  useLayoutEffect(() => {
    // Rejections are swallowed on both calls, so a refused lock leaves the sheet usable as it is.
    orientation.lockLandscape().catch(() => {});
    return () => void orientation.lockPortrait().catch(() => {});
  }, []);
}

/** A sheet to work on or to look through, and what it earned. */
export function TrelWorksheetModal({ route, student }: ScreenProps<typeof TREL_WORKSHEET_MODAL>) {
  const { mode = 'worksheet', isTimed = false, nodeId, ...sheet } = route.params;
  const { CLRS } = useTheme();
  const insets = useInsets();
  const board = useGetChapterStatsFromCurricullum()?.board;
  const [result, setResult] = useState<SheetSubmitResult>();
  // Part of the container's key: raising it throws the container away with its state, and a new
  // one loads the sheet again.
  const [round, setRound] = useState(0);

  useLandscape();
  // The round is not a dependency, so a sheet that is loaded again for a new round doesn't count
  // as started again.
  useEffect(() => {
    const event = mode === 'review' ? EVENTS.WORK_SHEET_REVIEWED : EVENTS.WORK_SHEET_STARTED;
    proxyStudentEvent(String(student.id), event, { board, isTimed });
  }, [mode, board, isTimed, student.id]);
  useDisableDeeplinks();

  // Elsewhere than on iOS the insets are kept free at the top and the sides, not at the bottom. On
  // iOS this is false, which a style list ignores.
  const safe = platform.os() !== 'ios' && {
    paddingTop: insets.top,
    paddingLeft: insets.left,
    paddingRight: insets.right,
  };
  return (
    <View style={[styles.fill, { backgroundColor: CLRS.WHITE }, safe]}>
      <StatusBar content="dark" hidden />
      {result ? (
        <SheetResult {...sheet} isTimed={isTimed} studentName={student.name} result={result} />
      ) : (
        <WorksheetContainer
          {...sheet}
          key={`${nodeId} ${round}`}
          mode={mode}
          nodeId={nodeId}
          isTimed={isTimed}
          studentEnrollmentId={student.intel_enrollment_id ?? ''}
          tells={{
            event: EVENTS.WORK_SHEET_COMPLETED,
            attributes: { board, isTimed },
            proxyOf: String(student.id),
          }}
          onSheetSubmit={setResult}
          onPageEnd={() => setRound(round + 1)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1, overflow: 'hidden' } });
