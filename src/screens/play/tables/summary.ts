/*
 * Turns an attempt and the table figures before and after it into what the game's summary shows.
 * getSummaryParams picks the played table's entry for both levels and passes the current one to
 * getImprovementMessages, which weighs mistakes, delays, range and the weakest mode. isSameLevel
 * serves useCountedOnce, which compares a table's figures to tell whether an attempt has arrived.
 */
import type { StudentRecord } from '../../../constants/records';
import type { TableStats } from '../../../store/resources/records/practice';

/** What the game tells of one play-through; the service gets all of it. */
export type TablesAttempt = {
  table_of: number;
  limit?: number;
  totalAttempted?: number;
  /** Only the game knows what stands in them. */
  incorrects?: readonly unknown[];
  modes?: readonly { mode: string }[];
};

type Entry = Pick<TableStats[number], 'mode_stats' | 'avg_1_10' | 'avg_11_20'>;
type ModeStats = NonNullable<Entry['mode_stats']>;

/** What a play-through may change of its table. */
const changing = ({ avg, avg_1_10, avg_11_20, mode_stats = [] }: Partial<TableStats[number]> = {}) =>
  JSON.stringify([avg, avg_1_10, avg_11_20, mode_stats.map((one) => [one.mode, one.mistake, one.delay, one.avg])]);
/**
 * Two absent entries count as equal, and so do an absent one and one without figures. The order of
 * mode_stats matters, since the JSON texts are compared.
 */
export const isSameLevel = (a?: TableStats[number], b?: TableStats[number]) => changing(a) === changing(b);

const MODES: Partial<Record<string, string>> = { F: 'Forward', D: 'Dodge', R: 'Reverse' };
const sum = (numbers: number[]) => numbers.reduce((total, one) => total + one, 0);

/** The mode that lags far behind the others. */
function weakestMode(played: ModeStats): string | undefined {
  const levels = played.map(({ avg = 0 }) => avg);
  const mean = sum(levels) / levels.length;
  // One mode has nothing to lag behind, and a mean of 0 would be divided by below.
  if (levels.length < 2 || mean === 0) return undefined;
  const variance = sum(levels.map((level) => (level - mean) ** 2)) / (levels.length - 1);
  // The spread must exceed half the mean. Levels 0.9 and 0.3 have mean 0.6 and deviation about
  // 0.42, roughly 71 percent, so a mode is named.
  if ((100 * Math.sqrt(variance)) / mean <= 50) return undefined;
  // On a tie the later mode wins. A letter that MODES doesn't know gives undefined, and so no
  // hint.
  return MODES[played[levels.lastIndexOf(Math.min(...levels))]?.mode ?? ''];
}

/** What would help most, two hints at most. */
export function getImprovementMessages({ modes = [] }: Pick<TablesAttempt, 'modes'>, entry: Entry = {}): string[] {
  const { mode_stats = [], avg_1_10: low = 0, avg_11_20: high = 0 } = entry;
  const played = mode_stats.filter(({ mode }) => modes.some((one) => one.mode === mode));
  // Dividing by the modes chosen, not by those with figures, makes a mode without figures count as
  // 0. With no modes the divisor is 1, which avoids NaN.
  const average = (key: 'mistake' | 'delay') => sum(played.map((one) => one[key] ?? 0)) / (modes.length || 1);
  const weakest = weakestMode(played);
  // The order is the ranking, because the cut to two keeps the first ones that apply.
  return [
    average('mistake') > 50 && 'Try to avoid making mistakes',
    average('delay') > 50 && 'Try to answer question faster',
    low > 0.3 && high < low / 2 && 'Practice this table up to higher numbers',
    weakest && `Do more ${weakest} practice`,
  ]
    .filter((message) => typeof message === 'string')
    .slice(0, 2);
}

type Given = {
  student: Pick<StudentRecord, 'name'>;
  attempt: TablesAttempt;
  prevStats: TableStats;
  currentStats: TableStats;
};

/** What the game's summary is drawn from. */
export function getSummaryParams({ student, attempt, prevStats, currentStats }: Given) {
  const { table_of, limit, totalAttempted, incorrects = [] } = attempt;
  // Tables count from 1 and the array from 0. An average of 0 or none shows as level 1.
  const levelIn = (stats: TableStats) => stats[table_of - 1]?.avg || 1;
  const messages = getImprovementMessages(attempt, currentStats[table_of - 1]);
  return {
    studentName: student.name,
    tableOf: table_of,
    limit,
    prevLevel: levelIn(prevStats),
    nextLevel: levelIn(currentStats),
    noOfAttempts: totalAttempted,
    noOfMistakes: incorrects.length,
    incorrects,
    noOfMessages: messages.length,
    messages,
    tables: currentStats,
  };
}
