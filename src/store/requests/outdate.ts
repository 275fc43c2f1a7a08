import type { ResourceRecord } from './records';
import type { ResourceKey } from './resourceTypes';

export const stale = <T>(record: ResourceRecord<T>): ResourceRecord<T> =>
  record.isStale ? record : { ...record, isStale: true };

/** What is out of date after a change, after a long absence, and when the line is back after a break. */
export const MARKS = {
  change: stale,
  /** What is being read is not old. */
  absence: (record: ResourceRecord) => (record.isProcessing ? record : stale(record)),
  /** What got no answer. */
  break: (record: ResourceRecord) =>
    record.error && (record.isProcessed || record.__CODE__ === -1) ? stale(record) : record,
};

export const OUTDATED = 'RECORDS_OUTDATED';

/** Marks records of these resources, or of all: whoever shows one reads it again. */
export const outdate = (after: keyof typeof MARKS, keys?: readonly ResourceKey[]) => ({
  type: OUTDATED,
  payload: { after, keys },
});
