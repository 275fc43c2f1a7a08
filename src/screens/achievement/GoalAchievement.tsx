/*
 * Celebrates a newly mastered goal, as an animated page and as a card for sharing. Both draw the
 * same headline and the same description from useTexts; the page adds the number of completed
 * goals in its corner. It passes no url and no children to StagedPage.
 */
import { View } from 'react-native';
import { useActiveStudent } from '../../hooks/useActiveStudent';
import burst from '../../lottie/packaged/goal-burst.lottie.json';
import fan from '../../lottie/packaged/goal-fan.lottie.json';
import type { AchievementOf } from '../../routes/params';
import { COLORS } from '../../theme/colors';
import { Count } from './comps/Count';
import { Description, Headline } from './comps/texts';
import { GoalBadge, GoalCardBadge, GoalCardTop } from './drawings';
import { ShareCard } from './stage/ShareCard';
import { StagedPage } from './stage/StagedPage';
import { describe, withGrade } from './texts';

type Props = { data: AchievementOf<'GOAL'> };

/**
 * A missing goal name becomes an empty string, so the headline and the description both work with
 * a string. The description comes back as pieces, not as an element, because page and card colour
 * it differently.
 */
function useTexts({ goalName = '', chapterName, blockDescription }: Props['data']) {
  const { name, grade } = useActiveStudent();
  return {
    headline: (
      <Headline title="New goal mastered!" line={withGrade(goalName, grade)} chapter={chapterName} color={COLORS.SUN} />
    ),
    pieces: describe(blockDescription, '{goal_name}', goalName, name),
  };
}

export function GoalAchievement({ data }: Props) {
  const { headline, pieces } = useTexts(data);
  return (
    <StagedPage
      badge={GoalBadge}
      fan={fan}
      burst={burst}
      corner={<Count value={data.completedGoalsCount} />}
      header={headline}
      text={<Description pieces={pieces} />}
      card={<GoalShareout data={data} />}
    />
  );
}

/**
 * Sets the colour of the description itself, where the page leaves it to Description's default.
 */
function GoalShareout({ data }: Props) {
  const { headline, pieces } = useTexts(data);
  return (
    <ShareCard top={GoalCardTop} badge={GoalCardBadge}>
      {headline}
      <View style={{ height: 24 }} />
      <Description pieces={pieces} color={COLORS.TEXT_REGULAR} />
    </ShareCard>
  );
}
