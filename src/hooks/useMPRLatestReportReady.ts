import { format } from 'date-fns/format';
import { useAppSelector } from '../store/hooks';
import { useActiveStudent } from './useActiveStudent';
import { useNow } from './useNow';

/** Whether this month's report of an enrolled child is still to be looked at. */
export function useMPRLatestReportReady(): boolean {
  const { id, enrolled_in_intel } = useActiveStudent();
  const month = format(useNow(60_000), 'MMM_yyyy').toUpperCase();
  const isSeen = useAppSelector(({ app }) => app.mprTabLastViewed?.[id]?.[month] === true);
  return enrolled_in_intel === true && !isSeen;
}
