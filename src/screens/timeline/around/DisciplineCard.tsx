/*
 * Turns the pending and overdue sheets of the timeline into one pressable bar, or into nothing
 * when there are none. Counts and list come from one call over the records, and that list is
 * grouped only on a press, to fill the bottom sheet that opens.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '../../../components/older/Text';
import { Pressable } from '../../../components/Pressable';
import { useOpenRoute } from '../../../hooks/openRoute';
import { TIMELINE_BOTTOM_SHEET } from '../../../routes';
import type { PendingSheet } from '../../../store/resources/timeline';
import { COLORS } from '../../../theme/colors';
import { useTheme } from '../../../theme/useTheme';
import { getDisciplineData, getGroupedDisciplineData } from '../records/pending';

/** Counts the sheets that wait, and leads to them. */
export const DisciplineCard = memo(function DisciplineCard({ data }: { data: readonly { sheets?: PendingSheet[] }[] }) {
  const { GUTTER } = useTheme().LAYOUT;
  const open = useOpenRoute();
  const { sheets, pending, overdue } = getDisciplineData(data);
  // Both hooks have run before this return, because React needs the same hooks in each render.
  // With 0 pending and 2 overdue the sum is 2, so the bar still shows.
  if (pending + overdue === 0) return null;
  return (
    <Pressable
      feedback
      onPress={() => open(TIMELINE_BOTTOM_SHEET, { ...getGroupedDisciplineData(sheets), type: 'alert' })}
    >
      <View style={[styles.bar, { height: 2.5 * GUTTER, backgroundColor: COLORS.HEART_XLIGHT }]}>
        <Text weight="bold" color={COLORS.GRAY}>
          {`${pending} Pending Sheets, `}
          <Text weight="bold" color={COLORS.LIGHT_RED}>{`${overdue} Overdue >`}</Text>
        </Text>
      </View>
    </Pressable>
  );
});

const styles = StyleSheet.create({ bar: { alignItems: 'center', justifyContent: 'center' } });
