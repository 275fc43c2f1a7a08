/*
 * Holds the rules of the times tables without any drawing. playOf turns a choice into questions,
 * attemptOf turns the answers into what is sent for storing, and readSummary turns the app's
 * payload into what the summary page shows. The question's id carries mode and sum through a
 * round: attemptOf takes it apart, and readSummary works out the solution from the same short form
 * of the sum. Values from outside are unknown here and get fallbacks.
 */
import { isRight, type Play, type Question } from '../questions';
import type { Answered } from '../Round';

/** Forward, dodge and reverse: in which order the questions come. */
export type Mode = 'F' | 'D' | 'R';
/**
 * The order of modes does not matter: playOf and attemptOf both go by the order of MODES.
 */
export type Choice = { tableOf: number; length: number; modes: Mode[] };

export const MODES: { mode: Mode; name: string }[] = [
  { mode: 'F', name: 'Forward' },
  { mode: 'D', name: 'Dodge' },
  { mode: 'R', name: 'Reverse' },
];
export const LENGTHS = [10, 20];
export const TABLES = 20;
/**
 * Time is given for the whole round: 30 questions get 240 seconds together.
 */
const SECONDS_PER_QUESTION = 8;

/** 1 to `length`, in the mode's order. */
export function factorsOf(mode: Mode, length: number, random = Math.random): number[] {
  // Dodge moves one factor at a time from this list to the mixed one, so each comes exactly once:
  // with 0.5 and ten factors, index 5 takes out the 6 first. random must stay below 1, as
  // Math.random does, or splice may take nothing and the loop does not get on.
  const factors = Array.from({ length }, (_, i) => i + 1);
  if (mode === 'R') return factors.reverse();
  if (mode === 'F') return factors;
  const mixed: number[] = [];
  while (factors.length > 0) mixed.push(...factors.splice(Math.floor(random() * factors.length), 1));
  return mixed;
}

/** One mode after the other. */
export function playOf({ tableOf, length, modes }: Choice, random?: () => number): Play {
  // Filtering MODES, not walking through modes, fixes the order: R and F chosen are played as F,
  // then R. The mode in the id keeps 7 × 8 in Forward apart from 7 × 8 in Reverse.
  const questions = MODES.filter(({ mode }) => modes.includes(mode)).flatMap(({ mode, name }) =>
    factorsOf(mode, length, random).map(
      (factor): Question => ({
        id: `${mode}:${tableOf}x${factor}`,
        kind: name,
        text: `${tableOf} × ${factor}`,
        options: [],
        answer: String(tableOf * factor),
      }),
    ),
  );
  const seconds = SECONDS_PER_QUESTION * questions.length;
  return { questions, seconds, look: 'cards', columns: 1, theme: 'field', multiple: false };
}

/** What the app stores: how each question went, and the wrong answers once more. */
export function attemptOf({ tableOf, length, modes }: Choice, answered: Answered[]) {
  const said = ({ question, given, seconds }: Answered) => {
    // "D:7x8" gives the mode "D" and the sum "7x8", so the id's form in playOf must not change
    // alone.
    const [mode, q] = question.id.split(':');
    return { q, a: Number(given), mode, seconds };
  };
  // totalAttempted counts the answers given, which may be fewer than the questions of the play.
  return {
    table_of: tableOf,
    limit: length,
    totalAttempted: answered.length,
    incorrects: answered
      .filter(({ question, given }) => !isRight(question, given))
      .map((one) => {
        const { q, a } = said(one);
        return { q, a };
      }),
    modes: MODES.filter(({ mode }) => modes.includes(mode)).map(({ mode }) => ({ mode })),
    answers: answered.map(said),
  };
}

type Thing = Record<string, unknown>;
/**
 * Anything but an array counts as empty. The entries themselves are not checked, so levelsIn reads
 * them with care: a missing entry, or an avg of 0 or no number, becomes 1.
 */
const listOf = (value: unknown) => (Array.isArray(value) ? (value as Thing[]) : []);

/** A level for each table; whoever has never played one begins at 1. */
export const levelsIn = (stats: unknown): number[] =>
  Array.from({ length: TABLES }, (_, i) => Number(listOf(stats)[i]?.avg) || 1);

export type Summary = {
  name: string;
  tableOf: number;
  prevLevel: number;
  nextLevel: number;
  attempts: number;
  /**
   * said stays text, as it is only shown; right is worked out here and not taken from the payload.
   */
  mistakes: { sum: string; right: number; said: string }[];
  messages: string[];
  /**
   * One for each table up to TABLES, even if the payload has fewer.
   */
  levels: number[];
};

/** Nothing when the event brings no summary. */
export function readSummary(payload: string): Summary | null {
  // Covers the reading of the fields as well as the parsing, so missing params also end as null.
  try {
    const { game, params } = JSON.parse(payload);
    if (game !== 'table.summary') return null;
    const mistakes = listOf(params.incorrects).map(({ q, a }) => {
      // "7x8" becomes 7 and 8, and the solution 56. A part that is missing counts as 0.
      const [table = 0, factor = 0] = String(q).split('x').map(Number);
      return { sum: `${table} × ${factor}`, right: table * factor, said: String(a) };
    });
    // Of the student's name only the first word is kept. A level of 0 or no number becomes 1, and
    // attempts fall back to 0.
    return {
      name:
        String(params.studentName ?? '')
          .trim()
          .split(' ')[0] ?? '',
      tableOf: Number(params.tableOf),
      prevLevel: Number(params.prevLevel) || 1,
      nextLevel: Number(params.nextLevel) || 1,
      attempts: Number(params.noOfAttempts) || 0,
      mistakes,
      messages: listOf(params.messages).map(String),
      levels: levelsIn(params.tables),
    };
  } catch {
    return null;
  }
}
