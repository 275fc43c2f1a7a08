type Mode = 'F' | 'D' | 'R';
type ModeStats = { mode: string; mistake: number; delay: number; avg: number };
export type TableStats = { avg: number; avg_1_10: number; avg_11_20: number; mode_stats: ModeStats[] };

/** `q` as in "7x8"; `seconds` is how long the answer took. */
type Answer = { q: string; a: number; mode: Mode; seconds: number };
export type TablesAttempt = { table_of: number; limit: number; modes: { mode: Mode }[]; answers?: Answer[] };

const MODES: Mode[] = ['F', 'D', 'R'];
/** An answer within the first costs nothing, one after the second is worth half. */
const [QUICK, SLOW] = [3, 9];

const rounded = (number: number) => Math.round(number * 100) / 100;
const mean = (numbers: number[]) => numbers.reduce((sum, one) => sum + one, 0) / numbers.length;
const factorOf = ({ q }: Answer) => Number(q.split('x')[1]);
const isRight = (answer: Answer) => Number(answer.q.split('x')[0]) * factorOf(answer) === answer.a;
const delayOf = ({ seconds }: Answer) => Math.min(1, Math.max(0, (seconds - QUICK) / (SLOW - QUICK)));
const worth = (answer: Answer) => (isRight(answer) ? 1 - delayOf(answer) / 2 : 0);

/** From 0 to 5: the highest is for all three modes. */
const levelOf = (stats: ModeStats[]) => Math.round((5 * stats.reduce((sum, { avg }) => sum + avg, 0)) / MODES.length);

/** How well a child knows the tables of 1 to 20: the first ones best. */
export const tables = (best: number): TableStats[] =>
  Array.from({ length: 20 }, (_, i) => {
    const grade = Math.max(0, rounded(best - i / 20));
    const known = (mode: Mode, share: number) => ({ mode, mistake: 10, delay: 20, avg: rounded(share * grade) });
    const mode_stats = grade ? [known('F', 1), known('D', 0.8), known('R', 0.6)] : [];
    return { avg: levelOf(mode_stats), avg_1_10: grade, avg_11_20: rounded(0.8 * grade), mode_stats };
  });

/** For whoever presses buttons instead of playing. */
const SAMPLE: TableStats = {
  avg: 2,
  avg_1_10: 0.6,
  avg_11_20: 0.2,
  mode_stats: [
    { mode: 'F', mistake: 60, delay: 20, avg: 0.9 },
    { mode: 'D', mistake: 50, delay: 30, avg: 0.3 },
    { mode: 'R', mistake: 0, delay: 0, avg: 0 },
  ],
};

/** The played modes and numbers are judged anew, the others stay. */
export function statsAfter(before: TableStats, { answers }: TablesAttempt): TableStats {
  if (!answers?.length) return SAMPLE;
  const mode_stats = MODES.map((mode) => {
    const own = answers.filter((answer) => answer.mode === mode);
    if (own.length === 0)
      return before.mode_stats.find((stats) => stats.mode === mode) ?? { mode, mistake: 0, delay: 0, avg: 0 };
    const mistake = Math.round(100 * (1 - mean(own.map((answer) => Number(isRight(answer))))));
    return { mode, mistake, delay: Math.round(100 * mean(own.map(delayOf))), avg: rounded(mean(own.map(worth))) };
  });
  const averageOf = (played: Answer[], known: number) => (played.length ? rounded(mean(played.map(worth))) : known);
  return {
    avg: levelOf(mode_stats),
    avg_1_10: averageOf(
      answers.filter((answer) => factorOf(answer) <= 10),
      before.avg_1_10,
    ),
    avg_11_20: averageOf(
      answers.filter((answer) => factorOf(answer) > 10),
      before.avg_11_20,
    ),
    mode_stats,
  };
}
