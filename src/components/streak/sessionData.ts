/*
 * Turns a StreakSummary into what the streak card shows, and keeps no state: getSessionData makes
 * the cells, wordsOf puts a cell into words for screen readers, and statusOf settles the status
 * and the button's label. Dates are compared as strings, which works because ISO calendar dates
 * sort in order of time. Today is the summary's `current_date`, not the phone's clock.
 */
import { addDays } from 'date-fns/addDays';
import { format } from 'date-fns/format';
import { formatISO } from 'date-fns/formatISO';
import { parseISO } from 'date-fns/parseISO';
import type { StreakSummary } from '../../store/resources/streakSummary';
import { counted } from '../../utils/words';

type Day = NonNullable<StreakSummary['date_wise_sessions']>[number];

/** A cell of the strip of days; one without a kind stays blank. */
export type StreakDayCell = {
  id: number;
  date: string;
  day: string;
  kind?: 'coins' | 'ring' | 'empty' | 'missed';
  /** On a badge. */
  coins?: number;
  totalTasks?: number;
  completedTasks?: number;
  fillStreakBar?: boolean;
  isCurrentDay?: boolean;
};

/**
 * Indexed by getDay(), which counts from Sunday as 0.
 */
const LETTERS = 'SMTWTFS';

/** Read as the phone's own day, a calendar date has the same weekday in every time zone. */
const letterOf = (date: string) => LETTERS[parseISO(date).getDay()] ?? '';
const dayBefore = (date: string) => formatISO(addDays(parseISO(date), -1), { representation: 'date' });

export function getSessionData(summary: StreakSummary): StreakDayCell[] {
  const { date_wise_sessions: days = [], current_date: today = '', first_session_date: first } = summary;
  const { current_streak: current = 0, most_recent_streak: latest = 0 } = summary;
  const yesterday = today && dayBefore(today);

  const cellOf = (entry: Day, id: number): StreakDayCell => {
    const { date, played = false, rewards, total_tasks: totalTasks, completed_tasks: completedTasks } = entry;
    const cell = { id, date, day: letterOf(date) };
    const coins = rewards?.coins ?? 0;
    const fillStreakBar = !!first && date >= first && date <= today;
    // Today is settled first, so the rules below can't make it empty or missed. If played and
    // rewarded, 3 of 3 tasks give coins and 2 of 3 a ring; without a total the cell stays blank.
    if (date === today) {
      const isCounted = totalTasks !== undefined && completedTasks !== undefined;
      // Coins are shown today only if both counts are known and don't contradict each other.
      const badge = isCounted && completedTasks <= totalTasks ? { coins } : {};
      const counts = { totalTasks, completedTasks, isCurrentDay: true };
      if (!played) return { ...cell, kind: 'ring', ...counts, ...badge };
      if (!rewards) return cell;
      const kind = totalTasks === undefined ? undefined : totalTasks === completedTasks ? 'coins' : 'ring';
      return { ...cell, kind, ...counts, ...badge };
    }
    if (played) return rewards ? { ...cell, kind: 'coins', coins, fillStreakBar } : cell;
    if (rewards) return completedTasks === undefined ? cell : { ...cell, kind: 'empty', coins, fillStreakBar };
    // Only yesterday can be missed, and only if it ended a streak: with a latest streak of 5 and a
    // current one of 0 it gets the warning, while other days without play stay empty.
    const isMissed = date === yesterday && !!first && first <= yesterday && latest > 0 && current <= 0;
    return { ...cell, kind: isMissed ? 'missed' : 'empty', fillStreakBar };
  };
  // The ids were given before the reversal, so they fall from left to right.
  return days.map(cellOf).reverse();
}

/** What the drawing of a day tells, in words. */
export function wordsOf({ date, kind, coins, isCurrentDay, completedTasks, totalTasks, fillStreakBar }: StreakDayCell) {
  // An empty day within the streak's span is read out as missed, too, although its drawing is the
  // plain one.
  const isLeftOut = kind === 'missed' || (kind === 'empty' && fillStreakBar);
  return [
    format(parseISO(date), 'EEEE, d MMMM'),
    isCurrentDay && 'today',
    kind === 'ring' && totalTasks && `${completedTasks ?? 0} of ${counted(totalTasks, 'workout')} done`,
    isLeftOut && 'missed',
    coins !== undefined && counted(coins, 'coin'),
  ]
    .filter(Boolean)
    .join(', ');
}

export type StreakStatus = 'startStreak' | 'activeStreak' | 'lostStreak' | 'resumeStreak';

/** What can be done today, and how the streak stands. */
export function statusOf(summary: StreakSummary, hasSession: boolean) {
  const { date_wise_sessions: days = [], current_date, current_streak: current } = summary;
  const { most_recent_streak: latest = 0 } = summary;
  const { completed_tasks: done = 0, total_tasks: total = 0 } = days.find(({ date }) => date === current_date) ?? {};
  // 1 of 3 is begun; 0 of 3 and 3 of 3 are not, nor is a day without an entry.
  const isBegun = done > 0 && total > 0 && done < total;
  // Null means nothing to play: no session, no days, or today's tasks all done.
  const label = hasSession && days.length > 0 ? (isBegun ? 'Resume Game' : done ? null : 'Start Game') : null;
  // The first match wins, so a game to resume outranks a running streak. Without a session a begun
  // day has no label and is judged by the streak counts alone.
  let status: StreakStatus = 'startStreak';
  if (label === 'Resume Game') status = 'resumeStreak';
  else if (current && current > 0) status = 'activeStreak';
  else if (!current && latest > 0) status = 'lostStreak';
  return { label, status, isBegun };
}
