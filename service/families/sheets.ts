/** How far a child has got with a worksheet: its state, or the percentage it was finished with. */
export type Progress = 'LOCKED' | 'UNLOCKED' | 'IN_PROGRESS' | number;
/**
 * In percent, and reaching it is enough: 80 clears a sheet, 79 doesn't.
 */
export const TARGET = 80;

/**
 * Needs a text for each code that `progressFields` can give, as the code is the key.
 */
const REASONS = {
  LOCKED: 'Finish the sheets before this one first.',
  UNLOCKED: 'You can start this sheet.',
  IN_PROGRESS: 'You can go on where you stopped.',
  NOT_CLEARED: `Try again to reach ${TARGET}%.`,
  COMPLETED: 'You have finished this sheet.',
};

/** The fields of a sheet that follow from its progress. */
export const progressFields = (progress: Progress, when: number | null) => {
  // Goes by the type and not by the value, so a sheet finished with 0 is done too.
  const isDone = typeof progress === 'number';
  // A state is its own code; a percentage becomes one of two, so 85 gives COMPLETED and 60 gives
  // NOT_CLEARED.
  const code = !isDone ? progress : progress >= TARGET ? 'COMPLETED' : 'NOT_CLEARED';
  // At most one of start, resume, redo and reattempt is true, and for a locked sheet none is. A
  // finished sheet has `when` as both its start and its end. From 80 to 90 it wins TETRA, above 90
  // OCTO, with 10 coins either way.
  return {
    accuracy: isDone ? progress : null,
    can_start: code === 'UNLOCKED',
    can_resume: code === 'IN_PROGRESS',
    can_review: isDone,
    can_redo: code === 'NOT_CLEARED',
    can_reattempt: code === 'COMPLETED',
    started_on: isDone || code === 'IN_PROGRESS' ? when : null,
    completed_on: isDone ? when : null,
    rewards: isDone && progress >= TARGET ? [{ badge: progress > 90 ? 'OCTO' : 'TETRA', coins: 10 }] : [],
    permissions: {
      can_do: { access: code !== 'LOCKED', code, reason: REASONS[code] },
      can_access_mobile: { access: true, code: '' },
    },
  };
};

export type Block = { id: string; name: string; block_type: string; tab_code: string; section_code: string };
/**
 * A block type that isn't listed here gets the section MORE.
 */
const SECTIONS: Record<string, string> = { PREREQ: 'GET READY', GOAL: 'LEARN', TESTS: 'TESTS', RECAP: 'RECAP' };

/**
 * `block` spreads `more` last, so it can replace any field, even those that follow from the
 * progress.
 */
type Row = [node_type: string, title: string, progress: Progress, more?: object];

/** A part of a chapter with its sheets, numbered from `first`. */
export const block = (id: string, block_type: string, name: string, first: number, rows: Row[], when: number) =>
  rows.map(([node_type, title, progress, more], i) => ({
    id: `sn-${first + i}`,
    worksheet_id: `ws-${first + i}`,
    node_id: `n-${first + i}`,
    node_type,
    title,
    block: { id, name, block_type, tab_code: 'MASTERY', section_code: SECTIONS[block_type] ?? 'MORE' } as Block,
    is_optional: false,
    is_subjective: false,
    attempt_location: 'ANY',
    is_timed: false,
    sheet_time: null as number | null,
    target_accuracy: TARGET,
    ...progressFields(progress, when),
    ...more,
  }));
/**
 * Follows from what `block` returns; fields that come only through `more` are not part of it.
 */
export type Sheet = ReturnType<typeof block>[number];
