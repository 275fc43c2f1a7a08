import { readFile } from 'node:fs/promises';
import { tool } from './tool.ts';

/** How one check went; tests count one by one, everything else as one. */
export type Outcome = { name: string; passed: number; failed: number; said: string };
type Counts = Pick<Outcome, 'passed' | 'failed'>;

const outcomes: Outcome[] = [];

/** Runs one check, prints its line, and what it said if it failed. Never throws: the other checks go on. */
export async function check(name: string, work: () => Promise<Partial<Outcome> | string>) {
  const start = performance.now();
  const result = await work().catch((error: Error) => ({ failed: 1, said: error.message || String(error) }));
  const found = typeof result === 'string' ? { said: result } : result;
  const outcome = { name, failed: 0, passed: found.failed ? 0 : 1, said: '', ...found };
  outcomes.push(outcome);
  const seconds = `${((performance.now() - start) / 1000).toFixed(1)} s`.padStart(8);
  console.log(
    `${outcome.failed ? 'FAILED' : 'ok    '} ${name.padEnd(16)}${seconds}  ${outcome.failed ? '' : outcome.said}`,
  );
  if (outcome.failed) console.log(`\n${outcome.said.trim()}\n`);
  return outcome.failed === 0;
}

/** A command that fails by its exit code; `count` reads from its report how many tests there were. */
export const command =
  (line: string, env?: Record<string, string>, count?: () => Promise<Counts>) =>
  async (): Promise<Partial<Outcome>> => {
    const { ok, said } = await tool(line.split(' '), { FORCE_COLOR: '0', ...env });
    const counts = await count?.().catch(() => undefined);
    if (!ok) return { passed: 0, ...counts, failed: Math.max(1, counts?.failed ?? 0), said };
    return { passed: 1, ...counts, said: counts ? `${counts.passed} passed` : '' };
  };

export const readReport = async (path: string) => JSON.parse(await readFile(path, 'utf8'));

/** The last lines: what failed, and how many. */
export function finish() {
  const sum = (key: 'passed' | 'failed') => outcomes.reduce((total, outcome) => total + outcome[key], 0);
  const failed = outcomes.filter((outcome) => outcome.failed).map((outcome) => outcome.name);
  if (failed.length) console.log(`\nFailed: ${failed.join(', ')}`);
  console.log(`\n${sum('passed')} passed, ${sum('failed')} failed`);
  process.exitCode = failed.length ? 1 : 0;
}
