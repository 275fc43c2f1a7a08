/*
 * Derives the two statuses of a block from its sheets: one from the sheets that are due, one from
 * the optional ones, neither touching the other.
 */
import type { ChapterSheet } from '../../store/resources/trelChapters';

export const BLOCK_STATUS = {
  ADDED: 'ADDED',
  IN_PROGRESS: 'IN PROGRESS..',
  COMPLETED: 'COMPLETED',
  MASTERED: 'MASTERED',
} as const;

export type BlockStatusText = (typeof BLOCK_STATUS)[keyof typeof BLOCK_STATUS];
export type OptionalStatus = 'COMPLETED' | 'NOT_COMPLETED' | undefined;

type Attempt = Pick<ChapterSheet, 'is_optional' | 'started_on' | 'completed_on'>;

export function getBlockStatus(sheets: readonly Attempt[], blockType?: string) {
  const due = sheets.filter((sheet) => !sheet.is_optional);
  const optional = sheets.filter((sheet) => sheet.is_optional);
  const areCompleted = (some: readonly Attempt[]) => some.every((sheet) => sheet.completed_on);

  let blockStatus: BlockStatusText = BLOCK_STATUS.ADDED;
  // A completion without a start does not count, and with no due sheets the block stays ADDED;
  // every() alone would call an empty list completed.
  if (due.some((sheet) => sheet.started_on)) {
    const done = blockType === 'GOAL' ? BLOCK_STATUS.MASTERED : BLOCK_STATUS.COMPLETED;
    blockStatus = areCompleted(due) ? done : BLOCK_STATUS.IN_PROGRESS;
  }
  // Stays undefined when there are no optional sheets, which is not the same as NOT_COMPLETED.
  let optionalStatus: OptionalStatus;
  if (optional.length) optionalStatus = areCompleted(optional) ? 'COMPLETED' : 'NOT_COMPLETED';
  return { blockStatus, optionalStatus };
}
