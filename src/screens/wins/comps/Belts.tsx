/*
 * Shows the belt last achieved, a progress bar and a line about the next belt, all within one
 * pressable row. The belt's name from the summary is looked up in beltsData, and the outcome
 * decides both the picture and whether a press does anything. A press opens the belt modal with
 * the summary, the program and the active student's id.
 */
import { StyleSheet, View } from 'react-native';
import { Container } from '../../../components/Container';
import { Pressable } from '../../../components/Pressable';
import { ProgressBar } from '../../../components/progress-bar/ProgressBar';
import { RemoteImage } from '../../../components/RemoteImage';
import { Text } from '../../../components/Text';
import { useOpenRoute } from '../../../hooks/openRoute';
import { useActiveStudent } from '../../../hooks/useActiveStudent';
import { BELT_BLACK_IMG } from '../../../img';
import { beltsData } from '../../../img/belts';
import { BELT_DETAIL_MODAL } from '../../../routes';
import type { BeltSummary } from '../../../store/resources/records/rewards';
import { useTheme } from '../../../theme/useTheme';
import { nextBeltStatusText, shareOf } from '../texts';
import { BeltAnimation } from './BeltAnimation';

/** How far the child is in its program. Who has a belt gets to the ladder. */
export function Belts({ data }: { data?: BeltSummary }) {
  const { LAYOUT, CLRS } = useTheme();
  const { GUTTER, CONTAINER_WIDTH } = LAYOUT;
  const { id: studentId } = useActiveStudent();
  const open = useOpenRoute();
  // Missing data or a name that beltsData doesn't list gives no belt; a faded grey picture then
  // takes its place.
  const belt = beltsData[data?.last_achieved ?? ''];
  // Set once for both pictures and their box, so the row keeps its shape with or without a belt.
  const size = { width: 6.5 * GUTTER, height: 5 * GUTTER };
  // The program id is compared with undefined, so an id of 0 would still open the modal. If data,
  // belt or id is missing, the press does nothing.
  const press = () => {
    const programId = data?.program_id;
    if (data && belt && programId !== undefined) open(BELT_DETAIL_MODAL, { currentBelt: data, programId, studentId });
  };
  // The bar needs its width as a number, so what stands beside it is subtracted: 6.5 GUTTER for
  // the belt, 1.5 for the gap and 1.5 for each side of the container make 11.
  return (
    <View style={{ backgroundColor: CLRS.WHITE }}>
      <Container inherit={false} gutterX={1.5}>
        <Pressable label="Belt" onPress={press}>
          <View style={[styles.row, { gap: 1.5 * GUTTER }]}>
            <View style={size}>
              {belt ? (
                <>
                  <RemoteImage {...belt.image} {...size} resizeMode="contain" alt={belt.displayName} />
                  <BeltAnimation width={size.width} />
                </>
              ) : (
                <RemoteImage {...BELT_BLACK_IMG} {...size} resizeMode="contain" opacity={0.2} greyscale alt="" />
              )}
            </View>
            <View style={[styles.rest, { gap: GUTTER / 2 }]}>
              <ProgressBar
                width={CONTAINER_WIDTH - 11 * GUTTER}
                height={0.25 * GUTTER}
                progress={shareOf(data?.achieved, data?.total)}
                backgroundColor="GREY_2"
                progressColor="BLACK"
                completedProgressColor="BLACK"
              />
              <Text renderAs="body3">
                {nextBeltStatusText(data?.goals_required_for_next_belt, data?.last_achieved)}
              </Text>
            </View>
          </View>
        </Pressable>
      </Container>
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center' }, rest: { flex: 1 } });
