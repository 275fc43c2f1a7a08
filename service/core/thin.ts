import { Answer } from './answers.ts';

/** What is left of a record; `true` leaves all of it. Under "*" stands what is left of every entry, whatever its key. */
export type Left = true | { [field: string]: Left };

const isRecord = (value: unknown): value is Record<string, unknown> => typeof value === 'object' && value !== null;

export function thinned(value: unknown, left: Left): unknown {
  if (left === true || !isRecord(value)) return value;
  if (Array.isArray(value)) return value.map((entry) => thinned(entry, left));
  const fields = Object.entries(value).flatMap(([field, one]) => {
    const rest = left[field] ?? left['*'];
    return rest === undefined ? [] : [[field, thinned(one, rest)] as const];
  });
  return Object.fromEntries(fields);
}

export const thinAnswer = (answer: unknown, left: Left = true) =>
  answer instanceof Answer
    ? new Answer(answer.status, thinned(answer.body, left), answer.headers)
    : thinned(answer ?? {}, left);
