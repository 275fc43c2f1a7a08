import { format } from 'date-fns/format';
import type { CalendarEvent } from '../../device/calendar.types';
import type { Meeting } from '../../store/resources/upcomingPTM';

const HALF_AN_HOUR = 30 * 60;

type When = Required<Pick<Meeting, 'scheduled_on'>>;

export const isTimed = <M extends Pick<Meeting, 'scheduled_on'>>(meeting: M): meeting is M & When =>
  meeting.scheduled_on !== undefined;

const startAndEnd = ({ scheduled_on }: When) =>
  [new Date(scheduled_on * 1000), new Date((scheduled_on + HALF_AN_HOUR) * 1000)] as const;

/** "Mar 05, 2024 at 6:30-7:00PM", in the phone's own time. */
export function getSlotLabel(meeting: Pick<Meeting, 'scheduled_on'>): string {
  if (!isTimed(meeting)) return '';
  const [start, end] = startAndEnd(meeting);
  return `${format(start, "MMM dd, yyyy 'at' h:mm")}-${format(end, 'h:mma')}`;
}

/** The same moment everywhere. */
export function getCalendarEvent(meeting: When): CalendarEvent {
  const [start, end] = startAndEnd(meeting);
  return { title: 'Tovalen PTM', startDate: start.toISOString(), endDate: end.toISOString() };
}

/** All that is left then is to cancel it. */
export const isRescheduleRequested = ({ ptm_state }: Pick<Meeting, 'ptm_state'>) =>
  ptm_state === 'RESCHEDULE_REQUESTED';

/** Clicks on anything about a meeting say which one. */
export const clickParams = ({ id, ptm_state }: Pick<Meeting, 'id' | 'ptm_state'>) => ({
  ptmId: id,
  ptmState: ptm_state,
});
