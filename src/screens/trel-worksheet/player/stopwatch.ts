const SYNC_EVERY = 10_000;

/** Counts the seconds spent on a sheet, without those that the app spends in the background. Times in milliseconds. */
export function makeStopwatch(timeSpent: number, now: number) {
  let start = now;
  let lastSync = now;
  let pausedAt: number | null = null;
  return {
    pause(at: number) {
      pausedAt ??= at;
    },
    /** False when there was no pause: some phones say "active" twice. */
    resume(at: number) {
      if (pausedAt === null) return false;
      start += at - pausedAt;
      pausedAt = null;
      return true;
    },
    beat(at: number) {
      const isSyncDue = at - lastSync > SYNC_EVERY;
      if (isSyncDue) lastSync = at;
      return { spent: timeSpent + (at - start) / 1000, isSyncDue };
    },
  };
}

/** What is left, as 00 : 09 : 58. */
export function getTime(remaining: number) {
  const fields = [Math.floor(remaining / 3600) % 24, Math.floor(remaining / 60) % 60, Math.floor(remaining % 60)];
  return fields.map((field) => String(field).padStart(2, '0')).join(' : ');
}

const BANDS = [
  ['#B4EC51', '#429321'],
  ['#FAD961', '#F76B1C'],
  ['#F5515F', '#F5515F'],
] as const;

/** Green for the first third of the time, red for the last. */
export const getBand = (progress: number) => BANDS[Math.floor(progress / 33.34)] ?? BANDS[2];

type Times = { time_spent?: number; vm_time_spent?: number };

/** Two counts of the same time; one that is missing altogether makes the other worthless. */
export const getTimeSpent = (node: Times) =>
  'time_spent' in node && 'vm_time_spent' in node ? Math.max(node.time_spent ?? 0, node.vm_time_spent ?? 0) : 0;
