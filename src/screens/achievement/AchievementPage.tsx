import { type ParamListBase, useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { useEffect } from 'react';
import type { Achievement } from '../../routes/params';
import { AppCreated } from './AppCreated';
import { BeltAchievement } from './belt/BeltAchievement';
import { ChapterAchievement } from './ChapterAchievement';
import { GoalAchievement } from './GoalAchievement';
import { Ground } from './stage/Ground';

/** A type that this app doesn't know has no page. */
export default function AchievementPage({ data }: { data: Achievement }) {
  const navigation = useNavigation<StackNavigationProp<ParamListBase>>();
  // Nothing shows through any more, and what moves here needs the phone's whole strength.
  useEffect(() => navigation.setOptions({ detachPreviousScreen: true }), [navigation]);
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
      return <Ground />;
  }
}
