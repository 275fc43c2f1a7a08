/*
 * Shows the moved classes of one child, one stream at a time. getPrograms derives the streams from
 * the history; with two or more there are tabs, with one there is only a gap, and with none a
 * message takes the place of the list. The picked tab is the only state, and getClassesOf filters
 * the rows by it.
 */
import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { RemoteImage } from '../../components/RemoteImage';
import { Separator } from '../../components/Separator';
import { TabsFilter } from '../../components/TabsFilter';
import { Text } from '../../components/Text';
import { useInsets } from '../../device/insets';
import { EMPTY_STATE_CALENDAR_IMG } from '../../img';
import type { RescheduleHistoryEntry } from '../../store/resources/rescheduleHistory';
import { useTheme } from '../../theme/useTheme';
import { formatClassDay } from '../../utils/dates';
import { getShortName } from '../../utils/students';
import { describe, getClassesOf, getPrograms } from './streams';

type Props = { name: string; history: RescheduleHistoryEntry[] };

export function DetailsView({ name, history }: Props) {
  const { GUTTER } = useTheme().LAYOUT;
  const { bottom } = useInsets();
  const programs = getPrograms(history);
  // Stays undefined until a tab is pressed; the first stream is shown meanwhile, so nothing has to
  // be set when the history arrives.
  const [picked, setPicked] = useState<string>();
  const [first] = programs;
  // An empty history has no streams. This return has to come after all the hooks, whose order may
  // not change between renders.
  if (!first) return <NoHistory name={name} />;
  const isChoice = programs.length > 1;
  // With a single stream an earlier pick is ignored, since there would be no tab to leave it by.
  const selected = isChoice ? (picked ?? first.id) : first.id;
  return (
    <View style={styles.fill}>
      {isChoice ? (
        <View style={{ padding: GUTTER }}>
          <TabsFilter
            options={programs}
            value={selected}
            onChange={setPicked}
            analyticsLabel="Reschedule_History_Tab_Change"
          />
        </View>
      ) : (
        <Separator heightX={0.5} />
      )}
      <FlatList
        data={getClassesOf(history, selected)}
        keyExtractor={({ id }, place) => String(id ?? place)}
        renderItem={({ item }) => <HistoryItem entry={item} />}
        ItemSeparatorComponent={Line}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ paddingBottom: bottom }}
      />
    </View>
  );
}

function Line() {
  const { LAYOUT, CLRS } = useTheme();
  return <View style={{ height: 1, marginHorizontal: LAYOUT.GUTTER, backgroundColor: CLRS.GREY_2 }} />;
}

function HistoryItem({ entry }: { entry: RescheduleHistoryEntry }) {
  const { GUTTER } = useTheme().LAYOUT;
  // Both are in seconds, hence the factor of 1000 below. The test against undefined lets a value
  // of 0 through and leaves the line empty only where both are missing.
  const day = entry.date ?? entry.class_start_time;
  return (
    <View style={{ padding: GUTTER }}>
      <Text renderAs="body1Medium">{day !== undefined && formatClassDay(day * 1000)}</Text>
      <Text renderAs="body3">{describe(entry)}</Text>
    </View>
  );
}

const NoHistory = ({ name }: { name: string }) => (
  <View style={styles.centred}>
    <Separator heightX={7.5} />
    <RemoteImage {...EMPTY_STATE_CALENDAR_IMG} alt="" />
    <Separator heightX={0.5} />
    <Text renderAs="body1" color="GREY_4" align="center">
      {`Kudos to ${getShortName(name)},\nfor not rescheduling any class yet!`}
    </Text>
  </View>
);

/**
 * The fill gives the list a bounded height, within which it scrolls beneath the tabs.
 */
const styles = StyleSheet.create({ fill: { flex: 1 }, centred: { alignItems: 'center' } });
