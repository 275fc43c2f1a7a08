/*
 * Draws the bottom sheet that opens from a timeline card or from the pending sheets. The route's
 * params bring the data and the type, and the type picks the body: a puzzle gets its own card,
 * anything else a scrolling list of chapters and their sheets, with a score above it for practice.
 * The list joins its rows with a dashed line, whose length is known once the last row has been
 * laid out.
 */
import { useState } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import type { BottomSheetProps } from '../../../components/bottom-sheet/BottomSheet';
import { SheetScroll } from '../../../components/bottom-sheet/SheetScroll';
import { withBottomSheet } from '../../../components/bottom-sheet/withBottomSheet';
import { DashedLine } from '../../../components/lists/DashedLine';
import { Text } from '../../../components/older/Text';
import { useNow } from '../../../hooks/useNow';
import type { TIMELINE_BOTTOM_SHEET } from '../../../routes';
import type { TimelineSheetItem } from '../../../routes/params';
import { COLORS } from '../../../theme/colors';
import { useTheme } from '../../../theme/useTheme';
import { TimelineIcon } from '../icons/IconComponents';
import { accuracyOf } from '../records/card';
import { getDueStat } from '../records/pending';
import { CRCard } from './CRCard';
import { Header, ScoreAndStreak } from './Header';
import { ChapterRow, SheetRow } from './layout';
import { Rewards, Stats } from './rows';

function Sheet({ route, student, closeBottomSheet }: BottomSheetProps<typeof TIMELINE_BOTTOM_SHEET>) {
  const { data, headerData, type = 'primary', sessionAccuracy, streak } = route.params;
  const { GAP } = useTheme().LAYOUT;
  return (
    <>
      <Header
        header={headerData}
        type={headerData.title === 'Homework' ? 'secondary' : type}
        onPress={() => closeBottomSheet()}
      />
      {type === 'numDojo' && <ScoreAndStreak sessionAccuracy={sessionAccuracy} streak={streak} />}
      {type === 'puzzle' ? <CRCard data={data} studentId={student.id} /> : <Groups data={data} />}
      <View style={{ height: type === 'puzzle' ? GAP : 0 }} />
    </>
  );
}

function Groups({ data }: Pick<BottomSheetProps<typeof TIMELINE_BOTTOM_SHEET>['route']['params'], 'data'>) {
  const { GUTTER, GAP } = useTheme().LAYOUT;
  // Top of the last row inside the scrolled content, 0 until it is measured. The first row sits at
  // GAP because of the padding, so a list of one row draws no line.
  const [end, setEnd] = useState(0);
  // Chapters and sheets become one flat list, so that the same gap applies throughout and the last
  // row is easy to tell. A chapter without a title gives no row, but its sheets still show.
  const rows = Object.entries(data).flatMap(([key, { chapterTitle, sheets }]) => [
    ...(chapterTitle ? [{ key, chapterTitle }] : []),
    ...sheets.map((sheet, place) => ({ key: `${key} ${place}`, sheet })),
  ]);
  const measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) => setEnd(layout.y);
  return (
    <SheetScroll
      style={styles.scroll}
      contentContainerStyle={{ paddingHorizontal: GUTTER, paddingVertical: GAP, gap: GAP }}
      showsVerticalScrollIndicator={false}
    >
      {end > GAP && (
        <View style={[styles.line, { top: GAP + 8, left: GUTTER + 10 }]}>
          <DashedLine color="BLUE_3" length={end - GAP} />
        </View>
      )}
      {rows.map((row, place) => (
        <View key={row.key} onLayout={place === rows.length - 1 ? measure : undefined}>
          {'sheet' in row ? (
            <Item sheet={row.sheet} />
          ) : (
            <ChapterRow title={row.chapterTitle} color={COLORS.SKY_DARK} />
          )}
        </View>
      ))}
    </SheetScroll>
  );
}

/**
 * The check is for undefined, so a due date of 0 would still count as one. Pending sheets show
 * when they are due, others their stats.
 */
const Item = ({ sheet }: { sheet: TimelineSheetItem }) => (
  <SheetRow icon={<TimelineIcon icon={sheet.icon} />}>
    <Text>{[sheet.nodeLabel, sheet.sheetName].filter(Boolean).join(' • ')}</Text>
    {sheet.dueDate === undefined ? (
      <Stats stats={sheet.subTitles} accuracy={accuracyOf(sheet.accuracy)} />
    ) : (
      <Due date={sheet.dueDate} />
    )}
    <Rewards rewards={sheet.rewards} />
  </SheetRow>
);

/**
 * A component of its own because useNow is a hook and must not be called under a condition; rows
 * without a due date thus don't use the clock.
 */
const Due = ({ date }: { date: number }) => <Stats stats={[getDueStat(date, useNow(30_000))]} accuracy={0} />;

/**
 * Shrinking lets the list scroll within the room that is left instead of pushing past the sheet's
 * edge.
 */
const styles = StyleSheet.create({ scroll: { flexShrink: 1 }, line: { position: 'absolute' } });

export const BottomTimeline = withBottomSheet(Sheet, { contentScrollable: true });
