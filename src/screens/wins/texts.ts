/**
 * Words the belt texts and works out a percentage; the texts share one choice between singular and
 * plural.
 */
const goals = (count: number) => `${count} ${count > 1 ? 'goals' : 'goal'}`;

export function nextBeltStatusText(goalsToGo?: number | null, lastAchieved?: string | null): string {
  if (lastAchieved === 'Black') return 'You have earned all the belts!';
  // 0, null and undefined all take the second text, even when a belt such as Green is given.
  return goalsToGo ? `Next belt: ${goals(goalsToGo)} away` : 'You have no belts earned';
}

export const goalsForBeltText = (earned: boolean, count: number) => `${earned ? 'Mastered' : 'Master'} ${goals(count)}`;
export const goalsAwayText = (count: number) => `${goals(count)} away`;

/** In per cent; without both numbers nothing is filled. */
export const shareOf = (achieved = 0, total = 0) => (achieved && total ? (achieved * 100) / total : 0);
