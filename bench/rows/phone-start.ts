/*
 * Measures how much script the phone's build runs at its start, signed out and signed in, beside a
 * near-empty app as the yardstick. measureStarts makes both builds, runs a separate Node process
 * and reads the figures from its output. The rows don't measure by themselves: the first one asked
 * starts the run, and each picks its number from the shared result.
 */
import { readFileSync } from 'node:fs';
import { exportOne, keepBuild } from '../../scripts/builds.ts';
import { phoneBuild } from '../../scripts/phoneBuild.ts';
import { tool } from '../../scripts/tool.ts';
import type { Row } from '../bench.ts';

type Start = { modules: number; time: number };
type Starts = Record<'empty' | 'signedOut' | 'signedIn', Start>;

const EMPTY = 'bench/near-empty/index.tsx';
const FOLDER = 'dist/near-empty';

/** All starts in one run, so that they can be compared. */
async function measureStarts(): Promise<Starts> {
  await phoneBuild();
  await keepBuild(FOLDER, readFileSync(EMPTY, 'utf8'), (fresh) =>
    exportOne(EMPTY, 'bench/near-empty/metro.config.ts', `${fresh}/android.js`),
  );
  // Phones have no compiler that makes scripts quicker while they run.
  const engine = [process.execPath, '--no-opt', '--no-sparkplug', '--no-maglev', '--no-flush-bytecode'];
  const { ok, said } = await tool([...engine, 'bench/phoneStart.ts', `${FOLDER}/android.js`]);
  if (!ok) throw new Error(said);
  // The JSON must be the last line. A line break after it would leave an empty last line, and the
  // parse would throw.
  return JSON.parse(said.split('\n').at(-1) ?? '');
}

/**
 * Holds the promise rather than the result, so rows asked while the run goes on share it too. A
 * failed run is kept as well, and the later rows then fail with the same error.
 */
let starts: Promise<Starts> | undefined;
const row = (name: string, unit: Row['unit'], read: (starts: Starts) => number, aim?: number): Row => ({
  name: `Phone, ${name}`,
  unit,
  aim,
  async measure() {
    starts ??= measureStarts();
    return read(await starts);
  },
});

/**
 * The "as many times" rows divide two times of the same run: 450 ms against 300 ms gives 1.5.
 */
export const rows: Row[] = [
  row('near-empty app: scripts until the first button', 'ms', ({ empty }) => empty.time),
  row('near-empty app: modules run', 'modules', ({ empty }) => empty.modules),
  row('signed out: scripts until the first button', 'ms', ({ signedOut }) => signedOut.time),
  row('signed out: as many times the near-empty app', 'times', (all) => all.signedOut.time / all.empty.time, 1.5),
  row('signed out: modules run', 'modules', ({ signedOut }) => signedOut.modules),
  row('signed in: scripts until the home is complete', 'ms', ({ signedIn }) => signedIn.time),
  row('signed in: as many times the near-empty app', 'times', (all) => all.signedIn.time / all.empty.time, 3.3),
  row('signed in: modules run', 'modules', ({ signedIn }) => signedIn.modules),
];
