/*
 * Celebrates a project that the child has created, once as an animated page and once as a card for
 * sharing. AppCreated puts badge, animations and texts into StagedPage and hands it the finished
 * card as an element. Both get their words from useTexts with the same data, so page and card
 * can't drift apart.
 */
import { View } from 'react-native';
import { Text } from '../../components/older/Text';
import { useActiveStudent } from '../../hooks/useActiveStudent';
import burst from '../../lottie/packaged/project-burst.lottie.json';
import fan from '../../lottie/packaged/project-fan.lottie.json';
import type { AchievementOf } from '../../routes/params';
import { COLORS } from '../../theme/colors';
import { useTheme } from '../../theme/useTheme';
import { getShortName } from '../../utils/students';
import { Corner } from './comps/Corner';
import { Description } from './comps/texts';
import { ProjectBadge, ProjectCardBadge, ProjectCardTop, ProjectMark } from './drawings';
import { ShareCard } from './stage/ShareCard';
import { StagedPage } from './stage/StagedPage';
import { describe } from './texts';

type Props = { data: AchievementOf<'PROJECT_CREATED'> };

/**
 * A hook, as it reads the active student; the name is therefore not part of the achievement. The
 * project's name comes from chapterName and replaces {project_name} in the description:
 * "{student_name} made {project_name}" for Asha Rao and "My quiz" gives "Asha made My quiz".
 */
function useTexts({ chapterName, worksheetDescription }: Props['data']) {
  const { name } = useActiveStudent();
  return {
    headline: (
      <Text role="heading" size="medium" weight="bold" align="center" color={COLORS.SUN}>
        {`${getShortName(name)} created a new project!`}
      </Text>
    ),
    description: <Description pieces={describe(worksheetDescription, '{project_name}', chapterName, name)} />,
  };
}

export function AppCreated({ data }: Props) {
  const { GAP } = useTheme().LAYOUT;
  const { headline, description } = useTexts(data);
  return (
    <StagedPage
      badge={ProjectBadge}
      fan={fan}
      burst={burst}
      corner={<Corner />}
      header={<View style={{ marginBottom: GAP / 2 }}>{headline}</View>}
      text={description}
      gapX={3}
      textRises={{ by: GAP, fade: 100 }}
      url={data.studentWorkUrl}
      card={<ProjectShareout data={data} />}
    />
  );
}

/**
 * Calls useTexts itself instead of taking the texts as props, so the data alone is enough to draw
 * it. The plain view in between keeps headline and description GAP apart.
 */
function ProjectShareout({ data }: Props) {
  const { GAP } = useTheme().LAYOUT;
  const { headline, description } = useTexts(data);
  return (
    <ShareCard subject="Coding" top={ProjectCardTop} badge={ProjectCardBadge} mark={ProjectMark}>
      {headline}
      <View style={{ height: GAP }} />
      {description}
    </ShareCard>
  );
}
