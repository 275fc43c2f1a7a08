import type { Id } from '../../../constants/records';
import { invalidateList as staleFeeds } from '../../../store/resources/feeds';
import { invalidateItem as staleProgress } from '../../../store/resources/progress';
import { invalidateItem as staleStreak } from '../../../store/resources/streakSummary';
import { invalidateList as staleTimeline } from '../../../store/resources/timeline';
import { invalidateItem as staleRewards } from '../../../store/resources/winsSummary';

/** Marks all that a stored task changes. */
export const staleRecords = (studentId: Id) => [
  staleFeeds(),
  staleStreak(studentId),
  staleRewards(studentId),
  staleTimeline(),
  staleProgress(studentId),
];
