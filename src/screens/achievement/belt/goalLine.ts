import type { AchievementOf } from '../../../routes/params';

/** "12/40 Goals Mastered" */
export const goalLine = ({ completedGoalsCount = 0, totalGoalsCount = 0 }: AchievementOf<'BELT'>) =>
  `${completedGoalsCount}/${totalGoalsCount} Goals Mastered`;
