/*
 * Celebrates a finished chapter with the goals mastered in it, as an animated page and as a card
 * for sharing. Both take their headline and lead-in from useTexts and list the goals through
 * Mastered, one below the other. They part ways in the layout: the page lists goals in one column
 * however many there are, while the card has limited room and changes its arrangement when there
 * are too many.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '../../components/older/Text';
import { useActiveStudent } from '../../hooks/useActiveStudent';
import burst from '../../lottie/packaged/chapter-burst.lottie.json';
import fan from '../../lottie/packaged/chapter-fan.lottie.json';
import type { AchievementOf } from '../../routes/params';
import { COLORS } from '../../theme/colors';
import { useTheme } from '../../theme/useTheme';
import { getShortName } from '../../utils/students';
import { Corner } from './comps/Corner';
import { Headline } from './comps/texts';
import { ChapterBadge, ChapterCardBadge, ChapterCardTop, ChapterMark } from './drawings';
import { Rising } from './stage/motion';
import { ShareCard } from './stage/ShareCard';
import { StagedPage } from './stage/StagedPage';
import { withGrade } from './texts';

type Props = { data: AchievementOf<'CHAPTER'> };

/**
 * Only the exact subject 'Coding' gets the sun colour; every other one, a missing one included,
 * gets the sky. The subject stands in the headline together with the active student's grade, and
 * the lead-in ends in a colon because the goals follow it.
 */
function useTexts({ subject, chapterName }: Props['data']) {
  const { name, grade } = useActiveStudent();
  return {
    headline: (
      <Headline
        title="Chapter completed!"
        line={withGrade(subject, grade)}
        chapter={chapterName}
        color={subject === 'Coding' ? COLORS.SUN : COLORS.SKY}
      />
    ),
    line: (
      <Text weight="bold" align="center" color={COLORS.GRAY}>
        {`${getShortName(name)} has now mastered:`}
      </Text>
    ),
  };
}

/**
 * The goals may be missing. Then endsEarly is true and the list below the lead-in is empty. An
 * empty array is not the same: it is truthy, so endsEarly stays false although no goal is drawn
 * either.
 */
export function ChapterAchievement({ data }: Props) {
  const { GAP, GUTTER } = useTheme().LAYOUT;
  const { chapterGoals, studentWorkUrl } = data;
  const { headline, line } = useTexts(data);
  return (
    <StagedPage
      badge={ChapterBadge}
      fan={fan}
      burst={burst}
      corner={<Corner />}
      header={headline}
      text={line}
      endsEarly={!chapterGoals}
      url={studentWorkUrl}
      card={<ChapterShareout data={data} />}
    >
      <View style={{ marginTop: GAP, gap: GUTTER }}>
        {chapterGoals?.map(({ name }, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: two goals may have one name.
          <Mastered key={place} goalName={name} />
        ))}
      </View>
    </StagedPage>
  );
}

/**
 * Used by page and card alike, so a change to the bullet or to the movement shows in both.
 */
function Mastered({ goalName }: { goalName: string }) {
  const { GUTTER } = useTheme().LAYOUT;
  return (
    <Rising by={GUTTER}>
      <Text align="center" color={COLORS.GRAY}>{`• ${goalName}`}</Text>
    </Rising>
  );
}

/** The card doesn't grow: from there on several goals share a line. */
const MOST_LINES = 3;

function ChapterShareout({ data }: Props) {
  const { GUTTER } = useTheme().LAYOUT;
  const { headline, line } = useTexts(data);
  // The default lets the count and the map below work without further checks when there are no
  // goals.
  const { chapterGoals = [] } = data;
  // Three goals still stand in a column, GUTTER apart. A fourth turns the list into centred rows
  // that wrap, with GUTTER between neighbours and 4 between rows.
  const several = chapterGoals.length > MOST_LINES;
  return (
    <ShareCard subject="BLUE" top={ChapterCardTop} badge={ChapterCardBadge} mark={ChapterMark}>
      {headline}
      <View style={{ height: 24 }} />
      {line}
      <View style={[{ marginTop: 24, columnGap: GUTTER }, several ? styles.sideBySide : { rowGap: GUTTER }]}>
        {chapterGoals.map(({ name }, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: two goals may have one name.
          <Mastered key={place} goalName={name} />
        ))}
      </View>
    </ShareCard>
  );
}

/**
 * Brings its own rowGap, because the column's rowGap is left out when this style is chosen.
 */
const styles = StyleSheet.create({
  sideBySide: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', rowGap: 4 },
});
