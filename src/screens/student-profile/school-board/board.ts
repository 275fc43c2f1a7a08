/*
 * Translates between a stored school and board and the form that edits them, where a board is
 * either picked from a list or typed.
 */
import type { SelectionOption } from '../../../components/inputs/RadioInput';
import type { SchoolBoardValue } from '../../../routes/params';

export const OTHER = 'Other';
export const BOARD_OPTIONS: SelectionOption<string>[] = ['CBSE', 'ICSE/ISC', 'IB', 'IGCSE', 'State Board', OTHER].map(
  (board) => ({ id: board, label: board }),
);

/** A board that isn't in the list was typed: it opens as "Other". */
export function startOf({ school, board }: SchoolBoardValue) {
  const isListed = BOARD_OPTIONS.some(({ id }) => id === board);
  // A board stored as "Other" is itself in the list, so it gets the same choice as a typed one,
  // and its text is kept in the other field.
  const choice = board ? (isListed ? board : OTHER) : undefined;
  return { school: school ?? '', choice, other: choice === OTHER ? (board ?? '') : '' };
}

type Form = ReturnType<typeof startOf>;

/**
 * The typed name counts only while "Other" is chosen; left over from before, it is neither
 * required nor returned.
 */
export const isFilled = ({ school, choice, other }: Form) => Boolean(school && choice && (choice !== OTHER || other));
export const chosenOf = ({ school, choice, other }: Form) => ({ school, board: choice === OTHER ? other : choice });
