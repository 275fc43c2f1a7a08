/*
 * Lays out one day as a column: the date, a monthly report if there is one, the day's entries,
 * then its classes. An entry becomes a pressable card that opens the bottom sheet, and
 * achievements that came with it are stacked above it as cards that open a modal. The records
 * arrive with their icons and texts already chosen, so this code picks only the layout, the
 * colours and the route.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { CardBoundary } from '../../../components/boundary/CardBoundary';
import { Container } from '../../../components/Container';
import { Text } from '../../../components/older/Text';
import { RectangleButton } from '../../../components/press-depth/RectangleButton';
import { RemoteImage } from '../../../components/RemoteImage';
import { SVGImage } from '../../../components/SVGImage';
import { useOpenRoute } from '../../../hooks/openRoute';
import { CHART_IMG } from '../../../img';
import { ACHIEVEMENT_MODAL, MPR_SCREEN, TIMELINE_BOTTOM_SHEET } from '../../../routes';
import { COLORS } from '../../../theme/colors';
import { useTheme } from '../../../theme/useTheme';
import { getScaledImageByWidth } from '../../../utils/sizes';
import { Arrow } from '../icons/drawings';
import { ProgramFilters } from '../icons/iconMap';
import { sheetParams, type TimelineAchievement, type TimelineDay, type TimelineEntry } from '../records/types';
import { IconicSection, NormalSection, Section, SimpleSection } from './sections';

/** All that a child did on a day. */
export const TimelineView = memo(function TimelineView({ dateLogs }: { dateLogs: TimelineDay }) {
  const { GAP } = useTheme().LAYOUT;
  const { dateLabel, isToday, report, entries, classData } = dateLogs;
  return (
    <Container inherit={false} gutterX={1}>
      <Text
        size="small"
        weight="bold"
        role="heading"
        color={isToday ? COLORS.GRAY : COLORS.GRAY_XLIGHT}
        style={styles.date}
      >
        {dateLabel}
      </Text>
      <View style={{ gap: GAP }}>
        {report && <ReportButton {...report} />}
        {entries.map((entry) => (
          <CardBoundary key={entry.id}>
            <Entry entry={entry} />
          </CardBoundary>
        ))}
        {classData.map((line, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a day's classes keep their order.
          <SimpleSection key={place} {...line} />
        ))}
      </View>
    </Container>
  );
});

/**
 * Builds the card of the work itself first, then returns it bare or puts it at the foot of its
 * achievements.
 */
function Entry({ entry: { logData, achievementData } }: { entry: TimelineEntry }) {
  const { GAP, GUTTER } = useTheme().LAYOUT;
  const open = useOpenRoute();
  const { title, subTitle, mainIcon, icons, type } = logData;
  // An entry with achievements takes the iconic layout whatever its own type is; without them only
  // the type 'iconic' does, so 'puzzle' and 'normal' both end up in the normal one.
  const isChain = achievementData.length > 0;
  const card = (
    <Section onPress={() => open(TIMELINE_BOTTOM_SHEET, sheetParams(logData))}>
      {isChain || type === 'iconic' ? (
        <IconicSection title={title} icons={icons} mainIcon={mainIcon} />
      ) : (
        <NormalSection
          title={title}
          subTitle={subTitle}
          mainIcon={mainIcon}
          textColor={COLORS.BLACK}
          subTitleColor={COLORS.TEXT_LIGHT}
        />
      )}
    </Section>
  );
  // Past this point there is at least one achievement. The vertical line comes first among the
  // children so that the cards, drawn later, cover it and it shows only in the gaps between them.
  if (!isChain) return card;
  return (
    <View style={{ gap: GAP }}>
      <View style={[styles.chain, { left: 2.3 * GUTTER, backgroundColor: COLORS.SKY_DARK }]} />
      {achievementData.map((achievement, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: two goals may have come at once, and they keep their order.
        <Reached key={place} achievement={achievement} />
      ))}
      {card}
    </View>
  );
}

/**
 * The rest pattern takes filter and data out, so only the texts and the icon are spread into the
 * section. The data goes to the modal as it is.
 */
function Reached({ achievement: { filter, data, ...texts } }: { achievement: TimelineAchievement }) {
  const open = useOpenRoute();
  // A filter other than coding, not just maths, gets the sky colours.
  const isCoding = filter === ProgramFilters.CODING;
  return (
    <Section
      borderColor={isCoding ? COLORS.SUN_DARK : COLORS.SKY_XDARK}
      color={isCoding ? COLORS.SUN : COLORS.SKY_DARK}
      onPress={() => open(ACHIEVEMENT_MODAL, { data })}
    >
      <NormalSection {...texts} />
    </Section>
  );
}

/**
 * The type leaves out the null case, so the caller has to check that the day has a report before
 * it renders this. Month and year are all that the report screen is given; the id serves only as
 * the button's label.
 */
function ReportButton({ id, month, year }: NonNullable<TimelineDay['report']>) {
  const { GUTTER, GAP } = useTheme().LAYOUT;
  const open = useOpenRoute();
  return (
    <RectangleButton
      label={id}
      bgColors={[COLORS.BG_GHOST, COLORS.WHITE]}
      onPress={() => open(MPR_SCREEN, { month, year })}
    >
      <View style={[styles.row, { padding: 0.75 * GUTTER, gap: 0.75 * GUTTER }]}>
        <RemoteImage {...CHART_IMG} {...getScaledImageByWidth(CHART_IMG, 2.5 * GUTTER)} alt="" />
        <View style={styles.text}>
          <Text weight="bold">Monthly Progress Report</Text>
          <Text>{`${month} ${year}`}</Text>
        </View>
        <View style={styles.corner}>
          <SVGImage SVGComponent={Arrow} width={GAP / 2} fill="none" />
        </View>
      </View>
    </RectangleButton>
  );
}

/**
 * The chain is placed absolutely with top and bottom at 0, so it stretches over the whole stack
 * without taking a place in the column or adding a gap. Its left offset depends on the theme and
 * is set where it is used.
 */
const styles = StyleSheet.create({
  date: { marginBottom: 4 },
  chain: { position: 'absolute', top: 0, bottom: 0, width: 2 },
  row: { flexDirection: 'row', alignItems: 'center' },
  text: { flex: 1 },
  corner: { alignSelf: 'flex-start' },
});
