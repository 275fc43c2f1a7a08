import type { Achievement } from '../../routes/params';
import { AppCreated } from './AppCreated';
import { BeltAchievement } from './belt/BeltAchievement';
import { ChapterAchievement } from './ChapterAchievement';
import { GoalAchievement } from './GoalAchievement';

/** A type that this app doesn't know has no page. */
export default function AchievementPage({ data }: { data: Achievement }) {
  switch (data.achievementType) {
    case 'BELT':
      return <BeltAchievement data={data} />;
    case 'GOAL':
      return <GoalAchievement data={data} />;
    case 'CHAPTER':
      return <ChapterAchievement data={data} />;
    case 'PROJECT_CREATED':
      return <AppCreated data={data} />;
    default:
      return null;
  }
}
