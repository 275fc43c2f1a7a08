/*
 * Shows what a child sees after handing in a worksheet: header, status line, summary tiles, a
 * chapter report if there is one, rewards and a button to go on. SheetResult derives all of it
 * from the submit result at each render and keeps no state. The choice and wording of the tiles
 * come from the summary functions, while SummaryTiles and StatusItem only lay them out. The button
 * looks up the route for the completed entities and either opens it or closes the sheet.
 */
import { Fragment } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Text } from '../../../components/older/Text';
import { useCloseRoute, useOpenRoute } from '../../../hooks/openRoute';
import type { SheetSubmitResult } from '../../../store/resources/trelWorksheetAttempts';
import { useTheme } from '../../../theme/useTheme';
import { getTimerFromSeconds } from '../../../utils/dates';
import { getRouteForCompletedEntities } from '../../trel-completion/completedEntities';
import { BottomButton } from './BottomButton';
import { Rewards } from './Rewards';
import { SheetHeader } from './SheetHeader';
import { COMPLETED, getSheetCompletionStatus, getSheetSummaryOptions, type SummaryOption } from './summary';
import { TimedReport } from './TimedReport';

type Props = {
  nodeType?: string;
  title: string;
  isTimed: boolean;
  sheetTime?: number;
  /** The pass mark, in per cent. */
  targetAccuracy?: number;
  studentName?: string;
  result: SheetSubmitResult;
};

/** What a sheet has earned. "Continue" leads to what it has completed. */
export function SheetResult({ nodeType, title, isTimed, sheetTime, targetAccuracy = 0, studentName, result }: Props) {
  const { LAYOUT, COLORS } = useTheme();
  const { GAP } = LAYOUT;
  const open = useOpenRoute();
  const close = useCloseRoute();
  // Only rewards gets a default. accuracy and time_spent must stay undefined when absent, because
  // the code below tells unknown from 0.
  const { total_questions: totalQuestions, accuracy, time_spent: timeSpent, rewards = [] } = result;
  const report = result.chapter_assessment_report;
  // An empty message counts as none. The flag picks one of two verdicts: the status line without a
  // message, the TimedReport with one.
  const hasMessage = Boolean(report?.accuracy_message);
  // A missing or zero attempted count falls back to the total. Perfect hits may come in two
  // fields, of which the larger is taken and not the sum, so 2 and 3 give 3. A time of 0 seconds
  // is still formatted; only undefined is passed on as unknown.
  const options = getSheetSummaryOptions({
    nodeType,
    attemptedWidgets: result.attempted_questions || totalQuestions,
    correctWidgets: result.correct_answers,
    perfectHits: Math.max(result.perfect_hit ?? 0, result.vm_perfect_hit ?? 0),
    accuracy,
    completionTime: timeSpent === undefined ? undefined : getTimerFromSeconds(timeSpent),
  });

  // The route is worked out at the press. Without a routeName there is nothing more to show and
  // the sheet closes; otherwise the next screen gets the whole result, its own entity and the
  // entities that are still to come.
  const goOn = () => {
    const { routeName, entity, remainingEntities } = getRouteForCompletedEntities(result.completed_entities);
    if (!routeName) return close();
    open(routeName, { sheetData: result, currentEntity: entity, completedEntities: remainingEntities });
  };

  // Built apart from its wrapper, so that the scrolling and the fixed layout below show the same
  // parts. An unknown accuracy is caught before the comparison, as undefined >= 80 is false and
  // would read as a failed test. Reaching the mark is enough: 80 against a target of 80 passes,
  // and with the default target of 0 so does an accuracy of 0.
  const content = (
    <>
      <SheetHeader
        isCompleted
        nodeType={nodeType}
        title={title}
        totalQuestions={totalQuestions}
        isTimed={isTimed}
        sheetTime={sheetTime}
      />
      <View style={[styles.middle, { gap: GAP / 2, paddingVertical: GAP / 2 }]}>
        {!hasMessage && (
          <Text size="small" weight="bold" align="center" color={COLORS.PERSIAN_BLUE}>
            {accuracy === undefined
              ? COMPLETED
              : getSheetCompletionStatus(nodeType, accuracy >= targetAccuracy, targetAccuracy)}
          </Text>
        )}
        <SummaryTiles options={options} isTimed={isTimed} />
        {report && hasMessage && (
          <TimedReport report={report} chapterName={result.chapter_name} studentName={studentName} />
        )}
        <Rewards rewards={rewards} isRewardingAttempt={Boolean(result.is_first_success)} />
      </View>
      <BottomButton label="Continue" onPress={goOn} />
    </>
  );
  // Goals or skills can outgrow the screen, so either list brings in the ScrollView. Its content
  // style has flexGrow, which lets a short report still fill the height.
  const isLong = report?.goals?.length || report?.skills?.length;
  return isLong ? (
    <ScrollView bounces={false} contentContainerStyle={styles.long}>
      {content}
    </ScrollView>
  ) : (
    <View style={styles.fill}>{content}</View>
  );
}

/**
 * A line is drawn before each tile but the first, so three tiles have two lines between them. The
 * key sits on the Fragment because line and tile together are one entry of the list.
 */
function SummaryTiles({ options, isTimed }: { options: SummaryOption[]; isTimed: boolean }) {
  const { LAYOUT, COLORS } = useTheme();
  const { GAP, GUTTER } = LAYOUT;
  return (
    <View style={[styles.band, { borderRadius: 2 * GAP, backgroundColor: COLORS.SKY_XXLIGHT, paddingVertical: 4 }]}>
      {options.map((option, place) => (
        <Fragment key={option.id}>
          {place > 0 && <View style={{ width: 1, height: 1.2 * GAP, backgroundColor: COLORS.ANAKIWA }} />}
          <View style={{ width: 8 * GUTTER }}>
            <StatusItem {...option} isTimed={isTimed} />
          </View>
        </Fragment>
      ))}
    </View>
  );
}

/**
 * Returns two texts without a wrapper; the box of fixed width in SummaryTiles is what they are
 * centred in.
 */
function StatusItem({ label, value, isTimed }: SummaryOption & { isTimed: boolean }) {
  const { COLORS } = useTheme();
  const color = isTimed ? COLORS.PERSIAN_BLUE : COLORS.BLACK;
  return (
    <>
      <Text weight="bold" align="center" color={color}>
        {value}
      </Text>
      <Text size="small" weight="light" align="center" color={color}>
        {label}
      </Text>
    </>
  );
}

/**
 * middle takes the height left over between header and button, which keeps the button at the lower
 * end.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  long: { flexGrow: 1 },
  middle: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  band: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
});
