import { parseISO } from 'date-fns/parseISO';
import type { Achievement } from '../../routes/params';
import type { TimelineData } from '../../store/resources/records/timeline';
import { DAY } from '../../utils/dates';
import { TimelineDataToFineData } from '../timeline/records/days';
import type { TimelineDay, TimelineEntry } from '../timeline/records/types';

const MINUTE = 60;

/** The minute that ends at a link's moment; nothing for what is no moment. */
export function minuteBefore(ts?: string) {
  const to_ts = ts && /^\d+$/.test(ts) ? Number(ts) : 0;
  return Number.isSafeInteger(to_ts) && to_ts > 0 ? { from_ts: to_ts - MINUTE, to_ts } : undefined;
}

/** A day's own groups are homework, then classwork; most groups are named after their class. */
function entriesOf({ entries }: TimelineDay): TimelineEntry[] {
  const named = entries.find(({ id }) => id === 'HW') ?? entries.find(({ id }) => id === 'CW');
  if (named) return [named];
  return ['HW', 'CW'].flatMap((kind) => entries.filter((entry) => entry.kind === kind));
}

/** "12-03-2025" */
const secondsOf = (day: string) => parseISO(day.split('-').reverse().join('-')).getTime() / 1000;

/** The first achievement of that type in any day of the answer: the service may file a log under another day than we. */
export function findAchievement(answer: TimelineData, type: string): Achievement | undefined {
  if (!answer.oldest_log_ts) return undefined;
  return Object.keys(answer.user_logs ?? {})
    .map(secondsOf)
    .sort((a, b) => b - a)
    .flatMap((day) => TimelineDataToFineData(answer, { fromTs: day, toTs: day + DAY - 1 }, new Date(0)))
    .flatMap(entriesOf)
    .flatMap(({ achievementData }) => achievementData)
    .find(({ data }) => data.achievementType === type.toUpperCase())?.data;
}
