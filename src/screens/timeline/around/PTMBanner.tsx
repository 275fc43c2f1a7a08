/*
 * Shows a given meeting as a pressable row: whom it is with, then either its slot or a note that
 * another time was asked for. A press opens the details sheet without passing the meeting along;
 * the meeting goes only into the analytics parameters.
 */
import { StyleSheet, View } from 'react-native';
import { Container } from '../../../components/Container';
import { Pressable } from '../../../components/Pressable';
import { RemoteImage } from '../../../components/RemoteImage';
import { Text } from '../../../components/Text';
import { useOpenRoute } from '../../../hooks/openRoute';
import { SYSTEM_ICON_RIGHT_IMG, USER_IMG } from '../../../img';
import { PTM_DETAILS_BOTTOM_SHEET } from '../../../routes';
import type { Meeting } from '../../../store/resources/upcomingPTM';
import { useTheme } from '../../../theme/useTheme';
import { clickParams, getSlotLabel, isRescheduleRequested } from '../../ptm/meeting';

/** The next meeting with the teacher. */
export function PTMBanner({ meeting }: { meeting: Meeting }) {
  const { LAYOUT, CLRS } = useTheme();
  const { GUTTER } = LAYOUT;
  const open = useOpenRoute();
  // The empty object keeps the destructuring from throwing when the meeting has no report or the
  // report has no teacher.
  const { first_name, last_name } = meeting.report?.teacher_data ?? {};
  // Missing and empty names drop out before the join, so a single name leaves no stray space, and
  // with neither the title reads "PTM with the teacher".
  const teacher = [first_name, last_name].filter(Boolean).join(' ') || 'the teacher';
  return (
    <Pressable
      feedback
      label="PTM banner"
      analyticsParams={clickParams(meeting)}
      onPress={() => open(PTM_DETAILS_BOTTOM_SHEET)}
    >
      <View style={{ backgroundColor: CLRS.ORANGE_1 }}>
        <Container inherit={false} gutterX={1} gapX={0.5} style={[styles.row, { gap: 0.75 * GUTTER }]}>
          <RemoteImage {...USER_IMG} alt="" />
          <View style={styles.text}>
            <Text renderAs="body2" numberOfLines={1}>{`PTM with ${teacher}`}</Text>
            <Text renderAs="h6">{isRescheduleRequested(meeting) ? 'Reshedule Requested' : getSlotLabel(meeting)}</Text>
          </View>
          <RemoteImage {...SYSTEM_ICON_RIGHT_IMG} width={1.25 * GUTTER} height={1.25 * GUTTER} alt="" />
        </Container>
      </View>
    </Pressable>
  );
}

/**
 * The text takes the width left between the two pictures, so a long name is cut short and the
 * arrow stays at the edge.
 */
const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center' }, text: { flex: 1 } });
