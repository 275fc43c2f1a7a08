// Runs in an engine that only interprets, as phones do, and prints what it found: see rows/phone-start.ts.
import { readFileSync } from 'node:fs';
import { type Profiler, Session } from 'node:inspector/promises';
import { NOON } from '../e2e/served.ts';
import { modulesUntil, telling } from '../phone/modules.ts';
import { signedIn } from '../phone/signedIn.ts';
import { phoneScript } from '../scripts/phoneBuild.ts';
import { startService } from '../service/index.ts';
import type { LoginResponse } from '../src/constants/records.ts';

const RUNS = 7;
/**
 * The address by which the profile's frames are told apart; if it didn't match the script's own,
 * the share would be 0.
 */
const SCRIPTS = 'android.js';

/** The part of the work that was done by the phone's scripts, or for them, and not by the phone around them. */
function shareOfScripts({ nodes }: Profiler.Profile) {
  const byId = new Map(nodes.map((node) => [node.id, node]));
  const sum = { scripts: 0, all: 0 };
  const add = (id: number, caller: string) => {
    const { callFrame, hitCount = 0, children = [] } = byId.get(id) as Profiler.ProfileNode;
    if (callFrame.functionName === '(idle)') return;
    // Built-in functions have no address and count for whoever called them: a sort called from the
    // phone's script is the script's work. Walking down from the root hands the owner on.
    const owner = callFrame.url || caller;
    sum.all += hitCount;
    if (owner === SCRIPTS) sum.scripts += hitCount;
    for (const child of children) add(child, owner);
  };
  add(nodes[0]?.id ?? 0, '');
  return sum.scripts / sum.all;
}

/** Counts the processor's time, not the clock's: the machine may do other things beside it. */
async function measure(start: (seen: () => void) => Promise<number>) {
  const session = new Session();
  session.connect();
  await session.post('Profiler.enable');
  // In microseconds: ten samples in each millisecond, so that short work shows in the shares, too.
  await session.post('Profiler.setSamplingInterval', { interval: 100 });
  await session.post('Profiler.start');
  const before = process.threadCpuUsage();
  let time = 0;
  let stopped: Promise<Profiler.StopReturnType> | undefined;
  // `start` calls back once its text is seen. The time is read first there, before stopping the
  // profiler adds work of its own.
  const modules = await start(() => {
    const { user, system } = process.threadCpuUsage(before);
    time = (user + system) / 1000;
    stopped = session.post('Profiler.stop');
  });
  if (!stopped) throw new Error('Nothing was seen');
  const { profile } = await stopped;
  session.disconnect();
  // 800 ms of processor time with three quarters of the samples in the scripts gives 600 ms.
  return { modules, time: time * shareOfScripts(profile) };
}

const service = await startService({ port: 0, now: NOON });
const control = async (path: string, body = {}) => {
  const answer = await fetch(`${service.url}/__control/${path}`, { method: 'POST', body: JSON.stringify(body) });
  return answer.json();
};
const app = telling(phoneScript('android', service.url));
/**
 * The first argument is the path of the near-empty app's built script; without it the read throws.
 */
const empty = telling(readFileSync(process.argv[2] ?? '', 'utf8'));
const starts = {
  empty: (seen: () => void) => modulesUntil({ script: empty, text: 'Pressed 0 times', seen }),
  signedOut: (seen: () => void) => modulesUntil({ script: app, text: 'Lets go!', seen }),
  async signedIn(seen: () => void) {
    // Each round begins with the service as new, so that one login doesn't change what the next
    // one finds. This is done before the script starts, but inside the measured time.
    await control('reset');
    const answer = (await control('session', { login: 'par-1' })) as LoginResponse;
    return modulesUntil({ script: app, text: 'Play now', storage: signedIn(answer, 'st-101'), seen });
  },
};
const found = Object.fromEntries(Object.keys(starts).map((name) => [name, [] as { modules: number; time: number }[]]));
// The first round compiles, which phones have behind them.
for (let round = 0; round <= RUNS; round += 1)
  for (const [name, start] of Object.entries(starts)) {
    const one = await measure(start);
    if (round > 0) found[name]?.push(one);
  }
/**
 * Sorted by time, place 3 of 7 is the median run. Its module count comes from the same run, not
 * from a median of its own.
 */
const middle = Object.entries(found).map(([name, all]) => [
  name,
  all.sort((one, other) => one.time - other.time)[RUNS >> 1],
]);
console.log(JSON.stringify(Object.fromEntries(middle)));
// The service is still running, so the process is ended outright.
process.exit();
