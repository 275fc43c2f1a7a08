// What an answer must hold before anybody trusts it, in words that read like a sentence:
// `record({ id: must(id), title: text, goals: list(goal) })`. `Accepted` gives the type of the same text.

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

/** For what nobody reads, or only somebody else: a game, a page. */
export const anything: Shape<unknown> = (value) => value;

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

/** An entry that doesn't fit is left out alone. */
export const list =
  <T>(entry: Shape<T>): Shape<T[]> =>
  (value) => {
    if (!Array.isArray(value)) return UNFIT;
    const accepted = value.map((one) => entry(one)).filter((one) => one !== UNFIT);
    return accepted.length === value.length && accepted.every((one, i) => one === value[i]) ? value : accepted;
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
