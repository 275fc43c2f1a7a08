/*
 * Shows the streak button in the header from the child's summary, and gives it the press action
 * that fits the route it stands on.
 */
import type { StudentRecord } from '../../../../constants/records';
import { useResource } from '../../../../hooks/useResource';
import { CurrentStreak } from './CurrentStreak';
import { useStreakPress } from './useStreakPress';

type Props = {
  student: Pick<StudentRecord, 'id'>;
  theme: 'light' | 'dark';
  routeName: string;
  closeModal?: () => void;
};

/** The header listens for the summary; without days there is nothing to show. */
export function StreakContainer({ student, theme, routeName, closeModal }: Props) {
  const { data } = useResource('streakSummary', student.id, { reads: 'never' });
  const press = useStreakPress({ routeName, closeModal });
  // Stands after both hooks, which must run on each render, also on one that shows nothing.
  if (!data?.date_wise_sessions?.length) return null;
  return <CurrentStreak data={data} theme={theme} onPress={press} />;
}
