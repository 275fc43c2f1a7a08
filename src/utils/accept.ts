// What an answer must hold before anybody trusts it, in words that read like a sentence:
// `record({ id: must(id), title: text, goals: list(goal) })`. `Accepted` gives the type of the same text.

import { isValid } from 'date-fns/isValid';
import { parseISO } from 'date-fns/parseISO';

export const UNFIT = Symbol('unfit');

/** Gives the value as far as it is accepted: the same object, wherever nothing had to be changed. */
export type Shape<T> = (value: unknown, code?: number) => T | typeof UNFIT;
export type Accepted<S> = S extends (value: unknown) => infer Result ? Exclude<Result, typeof UNFIT> : never;

type Thing = { [key: string]: unknown };

const isThing = (value: unknown): value is Thing =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

export const text: Shape<string> = (value) => (typeof value === 'string' ? value : UNFIT);
export const number: Shape<number> = (value) => (typeof value === 'number' ? value : UNFIT);
export const flag: Shape<boolean> = (value) => (typeof value === 'boolean' ? value : UNFIT);
export const textOrNumber: Shape<string | number> = (value) =>
  typeof value === 'string' || typeof value === 'number' ? value : UNFIT;
export const id = textOrNumber;

/** For what nobody reads, or of which only counts that it is there. */
export const anything: Shape<unknown> = (value) => value;

/** What goes on to a game, a page or back to the service, whatever its form. */
export const something: Shape<unknown> = (value) => value ?? UNFIT;

/** Of the year 9999. Far beyond it a date can't be made, and drawing it would fail. */
const LAST_SECOND = 253402300799;

/** Seconds since 1970. */
export const moment: Shape<number> = (value) =>
  typeof value === 'number' && Math.abs(value) <= LAST_SECOND ? value : UNFIT;

/** A calendar day, as "2025-03-12". What draws it later is asked: engines read days that don't exist, each in its own way. */
export const day: Shape<string> = (value) =>
  typeof value === 'string' && /^\d{4}-\d\d-\d\d/.test(value) && isValid(parseISO(value)) ? value : UNFIT;

/** What costs only itself: absent, null or strange, it is undefined. */
export const maybe =
  <T>(shape: Shape<T>): Shape<T | undefined> =>
  (value) => {
    const accepted = value === undefined || value === null ? undefined : shape(value);
    return accepted === UNFIT ? undefined : accepted;
  };

type Must<T> = { must: Shape<T> };

/** Marks a field that its record can't do without. */
export const must = <T>(shape: Shape<T>): Must<T> => ({ must: shape });

/** For a field where null says something of its own, and is undefined then. What is absent or strange counts as `otherwise`. */
export const nullOr = <T>(shape: Shape<T>, otherwise: T): Must<T | undefined> =>
  must((value) => {
    const accepted = value === null ? undefined : shape(value);
    return accepted === UNFIT ? otherwise : accepted;
  });

type Fields = { [key: string]: Shape<unknown> | Must<unknown> };
/** Written out, so that editors show the fields and not how they were made. */
type Plain<T> = { [Key in keyof T]: T[Key] } & unknown;
type Filled<F extends Fields> = Plain<
  { [Key in keyof F as F[Key] extends Must<unknown> ? Key : never]: F[Key] extends Must<infer T> ? T : never } & {
    [Key in keyof F as F[Key] extends Must<unknown> ? never : Key]?: Accepted<F[Key]>;
  }
>;

/** A field costs only itself, unless it is a must. What is not named here stays as it came. */
export function record<F extends Fields>(fields: F): Shape<Filled<F>> {
  const shapes = Object.entries(fields).map(
    ([key, field]) => [key, typeof field === 'function' ? maybe(field) : field.must] as const,
  );
  return (value) => {
    if (!isThing(value)) return UNFIT;
    let accepted = value;
    for (const [key, shape] of shapes) {
      const field = shape(value[key]);
      if (field === UNFIT) return UNFIT;
      if (field === value[key]) continue;
      if (accepted === value) accepted = { ...value };
      accepted[key] = field;
    }
    return accepted as Filled<F>;
  };
}

/** The list itself, wherever nothing had to be changed. */
const listOf = <T>(held: unknown[], accepted: T[]) =>
  accepted.length === held.length && accepted.every((one, i) => one === held[i]) ? (held as T[]) : accepted;

/** A record within a record: where it is missing, an empty one stands there. */
export const part = <T>(shape: Shape<T>): Must<T> =>
  must((value) => {
    const accepted = shape(value);
    return accepted === UNFIT ? shape({}) : accepted;
  });

/** An entry that doesn't fit is left out alone. */
export const list =
  <T>(entry: Shape<T>): Shape<T[]> =>
  (value) => {
    if (!Array.isArray(value)) return UNFIT;
    return listOf(value, value.map((one) => entry(one)).filter((one) => one !== UNFIT) as T[]);
  };

/** Entries that are found by their place: one that doesn't fit leaves an empty record there. */
export const places =
  <T>(entry: Shape<T>): Shape<Partial<T>[]> =>
  (value) => {
    if (!Array.isArray(value)) return UNFIT;
    return listOf(value, value.map((one) => entry(one)).map((one) => (one === UNFIT ? {} : one)) as Partial<T>[]);
  };

/** Where a list without one of its entries would be a lie. */
export const every =
  <T>(entry: Shape<T>): Shape<T[]> =>
  (value) => {
    const accepted = list(entry)(value);
    return accepted !== UNFIT && accepted.length === (value as unknown[]).length ? accepted : UNFIT;
  };

/** Entries under keys of the service's own, such as ids or days; one that doesn't fit is left out alone. */
export const byKey =
  <T>(entry: Shape<T>): Shape<{ [key: string]: T }> =>
  (value) => {
    if (!isThing(value)) return UNFIT;
    const entries = Object.entries(value).map(([key, one]) => [key, entry(one)] as const);
    const same = entries.every(([key, one]) => one === value[key]);
    return (same ? value : Object.fromEntries(entries.filter(([, one]) => one !== UNFIT))) as { [key: string]: T };
  };

type Kinds<Tag extends string, S extends { [kind: string]: Shape<unknown> }> = {
  [Kind in keyof S & string]: Plain<{ [Key in Tag]: Kind } & Accepted<S[Kind]>>;
}[keyof S & string];

/** Cards of several kinds, told apart by the word in their field `tag`. A kind that isn't named doesn't fit. */
export const oneOf =
  <Tag extends string, S extends { [kind: string]: Shape<unknown> }>(tag: Tag, kinds: S): Shape<Kinds<Tag, S>> =>
  (value) => {
    const kind = isThing(value) && value[tag];
    const shape = typeof kind === 'string' && Object.hasOwn(kinds, kind) && kinds[kind];
    return (shape ? shape(value) : UNFIT) as Kinds<Tag, S> | typeof UNFIT;
  };
