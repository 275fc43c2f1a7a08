/*
 * Works out the words and numbers of a sheet's result and renders nothing. getSheetSummaryOptions
 * and getSheetCompletionStatus each branch on nodeType, with a default for types they don't list:
 * one gives the tiles, the other the status line. getSkillShares and inRows do the arithmetic for
 * showing skills. All of them depend on their arguments alone.
 */
import { formatNumber, toTenths } from '../../../utils/numbers';

type Summary = {
  nodeType?: string;
  attemptedWidgets?: number;
  correctWidgets?: number;
  perfectHits?: number;
  /** In per cent. */
  accuracy?: number;
  completionTime?: string;
};
export type SummaryOption = { id: string; label: string; value: string };

/** What the service didn't tell is no 0. */
const UNKNOWN = '--';

/**
 * Only the number 1 gives the singular, so 0 and the unknown mark both take the plural.
 */
const counted = (noun: string, count: number | string) => (count === 1 ? noun : `${noun}s`);

/** What the tiles of a finished sheet say. */
export function getSheetSummaryOptions(summary: Summary): SummaryOption[] {
  // Missing perfect hits count as 0, unlike the other two counts, which stay unknown.
  const { nodeType, attemptedWidgets = UNKNOWN, correctWidgets = UNKNOWN, perfectHits = 0 } = summary;
  const questions = (done: string) => [`${counted('question', attemptedWidgets)} ${done}`, attemptedWidgets] as const;
  // Ids follow the place in the list, which makes them unique within one sheet and fit to be keys.
  // Numbers are formatted, so 7 becomes 07; ready texts such as 79.5% pass through as they are.
  const options = (...tiles: (readonly [label: string, value: string | number])[]) =>
    tiles.map(([label, value], place) => ({
      id: `option-${place + 1}`,
      label,
      value: typeof value === 'number' ? formatNumber(value) : value,
    }));
  // Compared with undefined, so that an accuracy of 0 is still shown as a number.
  const share = ['accuracy', `${summary.accuracy === undefined ? UNKNOWN : toTenths(summary.accuracy)}%`] as const;

  switch (nodeType) {
    case 'DIAGNOSTIC':
      return options(questions('solved'), share);
    case 'REMEDIAL':
    case 'LEARNING':
    case 'RECAP':
    case 'PRACTICE':
      return options(questions('solved'), [`perfect ${counted('hit', perfectHits)}`, perfectHits]);
    case 'ASSESSMENT':
    case 'REVISION':
      return options(questions('attempted'), [`correct ${counted('answer', correctWidgets)}`, correctWidgets]);
    // The accuracy is shown as unknown even if one was given, in line with the status text that
    // says a teacher will check the answers.
    case 'SUBJECTIVE':
      return options(questions('attempted'), ['accuracy', `${UNKNOWN}%`]);
    case 'CHAPTER_ASSESSMENT':
      return options(questions('attempted'), share, ['completion time', summary.completionTime ?? UNKNOWN]);
    default:
      return options(questions('attempted'), share);
  }
}

export const COMPLETED = 'You have completed the sheet';

/**
 * Whether the sheet is passed is decided by the caller; targetAccuracy only fills the default
 * branch's text.
 */
export function getSheetCompletionStatus(nodeType: string | undefined, passed: boolean, targetAccuracy = 0) {
  switch (nodeType) {
    case 'DIAGNOSTIC':
    case 'REMEDIAL':
    case 'LEARNING':
    case 'PRACTICE':
    case 'RECAP':
      return COMPLETED;
    case 'ASSESSMENT':
    case 'REVISION':
    case 'CHAPTER_ASSESSMENT':
      return passed ? 'You have cleared the test' : 'You did not clear the test';
    case 'SUBJECTIVE':
      return 'Your teacher will check your answers soon';
    default:
      return passed ? COMPLETED : `You did not meet the target accuracy (${targetAccuracy}%)`;
  }
}

/** Of a skill's questions [correct, incorrect, unattempted], the share of the correct ones and the rest, in per cent. */
export function getSkillShares([correct = 0, incorrect = 0, unattempted = 0]: readonly number[] = []) {
  const all = correct + incorrect + unattempted;
  // Without questions the division below would be 0 / 0 and give NaN.
  if (!all) return { share: 0, rest: 0 };
  const share = Math.round((100 * correct) / all);
  // Subtracted rather than rounded by itself: 5 of 8 gives 63 and 37, where rounding 37.5 as well
  // would make 101 in total.
  return { share, rest: 100 - share };
}

/** As few rows as can be, and as even, with no more than so many in each. */
export function inRows<Item>(items: readonly Item[], most: number) {
  // A limit below 1 is raised to 1, as dividing by 0 would ask for endless rows. An empty list
  // gives no rows.
  const rows = Math.ceil(items.length / Math.max(1, most));
  // Dividing by the number of rows evens them out: five items with four at most make two rows of
  // up to 3, so the slices hold 3 and 2.
  const each = Math.ceil(items.length / rows);
  return Array.from({ length: rows }, (_, row) => items.slice(row * each, (row + 1) * each));
}
