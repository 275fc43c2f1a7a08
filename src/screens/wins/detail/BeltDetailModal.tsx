/*
 * Shows the belt ladder of one program in a modal, with name, progress and goal count above a
 * scrolling list of belts. The header is drawn from the currentBelt in the route, so it doesn't
 * wait for the milestones, which are loaded by student and program. The list opens at the belt
 * achieved last, and ProgramSummary draws each row from its milestone and the program's totals.
 */
import { StyleSheet, View } from 'react-native';
import { ModalContainer } from '../../../components/modal/ModalContainer';
import type { ModalProps } from '../../../components/modal/view';
import { withModal } from '../../../components/modal/withModal';
import { ProgressBar } from '../../../components/progress-bar/ProgressBar';
import { FlatListScreen } from '../../../components/screens/FlatListScreen';
import { Text } from '../../../components/Text';
import { useResourceList } from '../../../hooks/useResource';
import { beltsData } from '../../../img/belts';
import type { BELT_DETAIL_MODAL } from '../../../routes';
import { useTheme } from '../../../theme/useTheme';
import { shareOf } from '../texts';
import { ProgramSummary } from './ProgramSummary';

function Ladder({ route }: ModalProps<typeof BELT_DETAIL_MODAL>) {
  const { currentBelt, programId, studentId } = route.params;
  const { program_name, achieved = 0, total, last_achieved } = currentBelt;
  const { GUTTER, DEVICE_HEIGHT, DEVICE_WIDTH } = useTheme().LAYOUT;
  const {
    resource,
    data = [],
    load,
  } = useResourceList('beltProgramSummary', { studentId, program_id: programId }, { reads: 'once' });
  // Types that beltsData doesn't know are dropped before the index below is worked out.
  // ProgramSummary draws nothing for them, yet getItemLayout would still count a full row for each
  // and push the later offsets too far down.
  const belts = data.filter(({ type }) => beltsData[type]);
  // The list places rows by this figure without measuring them: with a gutter of 16, row 4 is
  // taken to begin at 320. It is the same 5 gutters as the minHeight in ProgramSummary, so change
  // the two together.
  const rowHeight = 5 * GUTTER;
  // Gives -1 while the data is empty or when no belt matches; Math.max below then starts the list
  // at row 0.
  const current = belts.findIndex(({ type }) => type === last_achieved);
  return (
    <ModalContainer height={0.7 * DEVICE_HEIGHT}>
      <View style={{ padding: GUTTER, gap: GUTTER / 2 }}>
        <Text renderAs="eyebrow1" numberOfLines={1} role="heading">
          {program_name}
        </Text>
        <View style={[styles.row, { gap: GUTTER / 2 }]}>
          <ProgressBar
            width={(DEVICE_WIDTH < 360 ? 10 : 13) * GUTTER}
            height={0.25 * GUTTER}
            progress={shareOf(achieved, total)}
            backgroundColor="GREY_2"
            progressColor="BLACK"
            completedProgressColor="BLACK"
          />
          {total !== undefined && (
            <Text renderAs="body3" color="GREY_4">
              {`${achieved}/${total} goals`}
            </Text>
          )}
        </View>
      </View>
      <FlatListScreen
        resource={resource}
        onRefresh={load}
        getData={() => belts}
        keyExtractor={({ type }) => type}
        windowSize={9}
        initialScrollIndex={Math.max(0, current)}
        getItemLayout={(_, index) => ({ length: rowHeight, offset: rowHeight * index, index })}
        // The badge of a row hangs over the next one.
        CellRendererComponent={Cell}
        renderItem={({ item }) => (
          <ProgramSummary belt={item} achievedGoals={achieved} lastAchievedBelt={last_achieved ?? ''} />
        )}
      />
    </ModalContainer>
  );
}

type CellProps = React.ComponentProps<typeof View> & { index: number };
/**
 * Later siblings are painted over earlier ones by default, which would hide the badge. Falling
 * values turn that round: row 0 gets 99, row 1 gets 98. The zIndex comes after the list's own
 * style so that it wins, and index is taken out so that it isn't passed on to View.
 */
const Cell = ({ index, style, ...rest }: CellProps) => <View {...rest} style={[style, { zIndex: 99 - index }]} />;

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center' } });

export const BeltDetailModal = withModal(Ladder, { closeButton: true });
