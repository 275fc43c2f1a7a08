import { setTimeout as sleep, setImmediate as turn } from 'node:timers/promises';

type Job = { id: number; at: number; run: () => void };

export type Time = ReturnType<typeof makeTime>;

/**
 * The phone's own time, in milliseconds since it was switched on. It stands still while scripts run, and jumps from one
 * job to the next while somebody waits. With an answer from outside on its way it goes no faster than ours.
 */
export function makeTime() {
  const jobs: Job[] = [];
  let now = 0;
  let last = 0;
  let awaited = 0;
  let answered = Promise.withResolvers<void>();

  function plan(run: () => void, delay = 0) {
    last += 1;
    const at = now + Math.max(0, delay);
    const after = jobs.findLastIndex((job) => job.at <= at);
    jobs.splice(after + 1, 0, { id: last, at, run });
    return last;
  }
  function cancel(id: number) {
    const i = jobs.findIndex((job) => job.id === id);
    if (i >= 0) jobs.splice(i, 1);
  }

  /** Something that takes its own time outside the phone. */
  async function outside<Result>(work: Promise<Result>) {
    awaited += 1;
    try {
      return await work;
    } finally {
      awaited -= 1;
      answered.resolve();
      answered = Promise.withResolvers();
    }
  }

  /** Does all that is due. Each job is a turn of its own, with its promises after it, as on a phone. */
  async function settle() {
    await turn();
    while (jobs[0] && jobs[0].at <= now) {
      jobs.shift()?.run();
      await turn();
    }
  }

  /** Goes on to the next moment at which something may happen; false when that is not before `end`. */
  async function goOn(end: number) {
    const next = Math.min(jobs[0]?.at ?? end, end);
    if (awaited > 0) {
      const late = sleep(next - now, true, { ref: false });
      if (!(await Promise.race([late, answered.promise]))) return true;
    }
    now = next;
    return now < end;
  }

  /** Lets so much time pass. */
  async function pass(time: number) {
    const end = now + time;
    do await settle();
    while (await goOn(end));
    await settle();
  }

  return { now: () => now, plan, cancel, outside, settle, goOn, pass, stop: () => void jobs.splice(0) };
}
