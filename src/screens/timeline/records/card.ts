/*
 * Condenses the logs that belong together into one timeline card, along with all that its bottom
 * sheet shows after a press. The last log decides the kind of card. From there the logs are read
 * against the lookup tables in "known" for programs, chapters, rooms and teachers, and turned into
 * icons, a header and sheets grouped by chapter. The tables may be incomplete, so a failed lookup
 * falls back to a default or an empty text.
 */
import { format } from 'date-fns/format';
import type {
  TimelineReward,
  TimelineSheetGroup,
  TimelineSheetHeader,
  TimelineSheetItem,
} from '../../../routes/params';
import type { TimelineData, TimelineLog } from '../../../store/resources/records/timeline';
import { counted } from '../../../utils/words';
import { coinIcon, getIcon, isPuzzle, ProgramFilters, stoneIcon } from '../icons/iconMap';
import { dayLabel } from './dates';
import type { TimelineCard } from './types';

type Known = Partial<TimelineData>;

const LEVELS: Record<string, string> = { PUZZLE_EASY: 'Easy', PUZZLE_MEDIUM: 'Medium', PUZZLE_HARD: 'Hard' };
/**
 * For a level that isn't listed the trim removes the space after the colon.
 */
const levelOf = ({ card_data }: TimelineLog) => `Puzzle level: ${LEVELS[card_data.node_type ?? ''] ?? ''}`.trim();

/**
 * Uses || so that an empty filter counts as maths too.
 */
export const filterOf = ({ program_id }: TimelineLog, { programs_data }: Known) =>
  programs_data?.[String(program_id)]?.program_filter || ProgramFilters.MATHS;

/** "85%" as 85 */
export const accuracyOf = (accuracy?: string) => Number.parseFloat(accuracy ?? '') || 0;

function chapterOf({ sub_group_id }: TimelineLog, { group_data }: Known) {
  const { chapter_position = '', chapter_name, title } = group_data?.[String(sub_group_id)] ?? {};
  const name = (chapter_name || title || '').trim();
  // Without a name the label is empty as well, never a bare "3. ", so callers can test the label
  // alone. With position 3 and the name "Fractions" it is "3. Fractions".
  return { name, label: name && `${chapter_position}. ${name}` };
}

/**
 * The flag chooses between two looks of a finished sheet: with its accuracy for the card on the
 * timeline, without it in the sheet list, where the accuracy is a field of its own.
 */
const statusIcon = (log: TimelineLog, known: Known, withValue: boolean) => {
  const { node_status = '', node_type: nodeType, accuracy: value } = log.card_data;
  return getIcon(node_status, { value, withValue, nodeType, filter: filterOf(log, known) });
};

type Reward = NonNullable<TimelineLog['card_data']['sheet_rewards']>[number];

/** A badge that this app doesn't know is left out alone. */
function rewardsOf({ card_type, card_data }: TimelineLog): TimelineReward[] {
  if (card_type === 'NUM_DOJO_NODE')
    return (card_data.task_rewards ?? []).map(({ coins, task_stone }: Reward) => {
      // Here the coin is silver and stays even when there is no stone. With a stone the two share
      // one reward, and the flag tells that coins are part of it.
      const coin = coinIcon(coins, 'silver');
      const url = task_stone?.badge_image_url;
      return url ? { rewardIcon: stoneIcon(url), coinIcon: coin, containsCoins: true } : { rewardIcon: coin };
    });
  // Task rewards are used only when the sheet rewards are absent; an empty list of sheet rewards
  // still takes precedence.
  return (card_data.sheet_rewards ?? card_data.task_rewards ?? []).flatMap(({ badge, coins }) => {
    // A badge takes the place of the coins, so they are drawn only for a reward without one.
    const rewardIcon = badge ? getIcon(badge) : coinIcon(coins);
    return rewardIcon ? { rewardIcon } : [];
  });
}

/**
 * Sheets and tasks carry the same facts under different names. Here they are brought into one
 * shape, with the sheet's value preferred.
 */
const itemOf = (log: TimelineLog, known: Known): TimelineSheetItem => {
  const { node_label = '', worksheet_name, task_name, sheet_stats, task_stats, ...data } = log.card_data;
  return {
    nodeLabel: node_label,
    sheetName: worksheet_name || task_name || '',
    subTitles: sheet_stats ?? task_stats ?? [],
    accuracy: data.accuracy,
    learnosityActivityRef: data.learnosity_activity_ref,
    lastAttemptState: data.last_attempt_state,
    rewards: rewardsOf(log),
    icon: statusIcon(log, known, false),
  };
};

/**
 * The service counts in seconds and dates in milliseconds, hence the factor. The time is shown in
 * the device's own time zone.
 */
const clockTime = (seconds = 0) => format(seconds * 1000, 'h:mm a');

function headerOf(log: TimelineLog, known: Known, day: Date): TimelineSheetHeader {
  const { group_type = '', group_id, card_data } = log;
  // Puzzles are caught first, since their header shows the sheet's name and level whatever group
  // they belong to.
  if (isPuzzle(card_data.node_type))
    return { title: card_data.worksheet_name ?? '', dateTimeLabel: levelOf(log), mainIcon: getIcon('PUZZLEClass') };
  const filter = filterOf(log, known);
  const mainIcon = getIcon(`${group_type}Class`, { filter });
  if (group_type === 'HW') return { title: 'Homework', dateTimeLabel: dayLabel(day), mainIcon };
  if (group_type === 'NUM_DOJO') return { title: 'Num Dojo', dateTimeLabel: dayLabel(day), mainIcon };
  const room = known.teacher_classrooms_data?.[String(group_id)];
  const teacher = known.teachers_data?.[String(room?.teacher_id)]?.name;
  // Worked out even without a room, when both times default to 0, but shown only if there is one.
  const times = `${clockTime(room?.scheduled_start_time)} - ${clockTime(room?.scheduled_end_time)}`;
  return {
    title: teacher ? `${filter} with ${teacher}` : '',
    dateTimeLabel: room ? `${dayLabel(new Date((room.date ?? 0) * 1000))} . ${times}`.toUpperCase() : dayLabel(day),
    mainIcon,
  };
}

/**
 * Collects the sheets under their chapter. The underscore keeps a key from being a plain number,
 * so the object holds the chapters in the order in which they first appear.
 */
function sheetGroups(logs: readonly TimelineLog[], known: Known) {
  const groups: { [key: string]: TimelineSheetGroup } = {};
  for (const log of logs) {
    const { name, label } = chapterOf(log, known);
    // The id alone may be missing, so the name is part of the key. Logs with neither all fall
    // under "_", in one group with an empty title.
    const key = `${log.sub_group_id ?? ''}_${name}`;
    groups[key] ??= { chapterTitle: label, sheets: [] };
    groups[key].sheets.push(itemOf(log, known));
  }
  return groups;
}

/** Of several tasks the score is the mean of the finished ones. */
function practiceOf(logs: readonly TimelineLog[]) {
  const scores = logs
    .filter(({ card_data }) => card_data.node_status === 'COMPLETED')
    .map(({ card_data }) => accuracyOf(card_data.accuracy));
  // Completed tasks with "80%" and "91%" give 85.5, rounded to 86; a failed one with "40%" doesn't
  // lower it. With none completed the mean is 0, which also avoids dividing by zero.
  const mean = scores.length > 0 ? Math.round(scores.reduce((sum, score) => sum + score, 0) / scores.length) : 0;
  const [only] = logs;
  // A single task shows its own accuracy even if it isn't finished, while sessionAccuracy remains
  // the mean and is then 0.
  const shown = logs.length === 1 && only ? Math.round(accuracyOf(only.card_data.accuracy)) : mean;
  // The 0 in front keeps the result from falling below zero, and from being -Infinity for an empty
  // list.
  const streak = Math.max(0, ...logs.map(({ card_data }) => Number(card_data.streak) || 0));
  // An accuracy of "0%" is a text that isn't empty and so counts as known. A streak of 0 on its
  // own doesn't, and the title stays 'Daily practice'.
  const isKnown = logs.some(({ card_data }) => card_data.accuracy ?? card_data.streak);
  const title = isKnown ? `Score: ${shown}/100. Streak: ${counted(streak, 'day')}` : 'Daily practice';
  return { title, sessionAccuracy: mean, streak };
}

/** The card of what belongs together on a day; none for a group of a kind that this app doesn't know. */
export function getCard(logs: readonly TimelineLog[], known: Known, day: Date): TimelineCard | undefined {
  // An empty list has no first log and gives no card. The order of the logs matters, because the
  // header is taken from the first and the kind from the last.
  const [first] = logs;
  const last = logs.at(-1);
  if (!first || !last) return undefined;
  const { group_type = '' } = last;
  // This lookup doubles as the test for a known kind and comes before the puzzle case, so a puzzle
  // in an unknown group gets no card either.
  const mainIcon = getIcon(group_type, { filter: filterOf(last, known) });
  if (!mainIcon) return undefined;
  if (isPuzzle(last.card_data.node_type))
    // Whatever came before, the last attempt counts.
    return {
      title: last.card_data.worksheet_name ?? '',
      subTitle: levelOf(last),
      type: 'puzzle',
      icons: [last].flatMap((log) => statusIcon(log, known, true) ?? []),
      mainIcon: getIcon('PUZZLEClass'),
      classData: headerOf(last, known, day),
      onClickData: sheetGroups([last], known),
    };
  // The part that practice and chapter cards share. A status without an icon is skipped in the
  // row, but its sheet still appears in the groups.
  const card = {
    icons: logs.flatMap((log) => statusIcon(log, known, true) ?? []),
    mainIcon,
    classData: headerOf(first, known, day),
    onClickData: sheetGroups(logs, known),
  };
  // Practice brings its own title along with the accuracy and the streak.
  if (group_type === 'NUM_DOJO') return { ...card, ...practiceOf(logs), subTitle: 'Num Dojo', type: 'normal' };
  // The set names each chapter once, in order of first appearance, and empty labels are dropped by
  // the empty array. Three logs from "1. Sets", "2. Angles" and "1. Sets" give "1. Sets, 2.
  // Angles".
  const chapters = new Set(logs.flatMap((log) => chapterOf(log, known).label || []));
  const title = [...chapters].join(', ') || (group_type === 'HW' ? 'Homework' : 'Classwork');
  return { ...card, title, subTitle: '', type: 'iconic' };
}
