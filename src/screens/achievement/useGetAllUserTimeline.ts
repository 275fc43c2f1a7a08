/*
 * Reads one minute of the active child's timeline and picks the achievement of the wanted type
 * from it. The result is undefined while no data is there, and also when the moment, the type or
 * the child is missing.
 */
import { useActiveStudent } from '../../hooks/useActiveStudent';
import { useResourceList } from '../../hooks/useResource';
import type { Achievement } from '../../routes/params';
import { findAchievement, minuteBefore } from './findAchievement';

/** What the active child achieved in the minute before a link's moment. */
export function useGetAllUserTimeline(ts?: string, type?: string): Achievement | undefined {
  const { intel_enrollment_id: studentId } = useActiveStudent();
  const minute = type && studentId ? minuteBefore(ts) : undefined;
  // The hook below cannot be skipped, so without a minute it still gets a complete query, paired
  // with reads of 'never'.
  const query = { studentId: studentId ?? '', ...(minute ?? { from_ts: 0, to_ts: 0 }) };
  const { data } = useResourceList('timeline', query, { reads: minute ? 'once' : 'never' });
  return minute && type && data ? findAchievement(data, type) : undefined;
}
