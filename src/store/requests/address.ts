import type { Id } from '../../constants/records';

type Plain = string | number | boolean | null | undefined;
export type Params = { readonly [key: string]: Plain | readonly Plain[] };

/** Stands in for the active child while there is none; nothing may be asked for it. */
export const NOBODY = 'fake-id';

function sound(value: Plain) {
  const text = String(value ?? '');
  if (text === NOBODY) throw new Error('a request for nobody');
  return encodeURIComponent(text);
}

/** One part of a path. Encoding does not help against dots: "%2E%2E" leads up as well. */
function segment(id: Plain) {
  const text = sound(id);
  if (text === '.' || text === '..') throw new Error('an id that leads elsewhere');
  return text;
}

function queryText(params: Params) {
  const pairs = Object.entries(params).flatMap(([key, value]) =>
    (Array.isArray(value) ? value : [value])
      .filter((one) => one !== undefined && one !== null)
      .map((one) => `${encodeURIComponent(key)}=${sound(one)}`),
  );
  return pairs.join('&');
}

/**
 * Makes the tag for addresses below `base`: ids are encoded as one segment each, an object becomes a query.
 * Throws for an address that must not be asked; the request then fails without being sent.
 */
export const addresses =
  (base: string) =>
  (texts: TemplateStringsArray, ...values: (Id | null | undefined | Params)[]) => {
    const part = (value: (typeof values)[number]) =>
      typeof value === 'object' && value !== null ? queryText(value) : segment(value);
    const path = texts.reduce((all, text, i) => all + part(values[i - 1]) + text);
    if (path.split('?')[0]?.includes('//')) throw new Error('an id is missing');
    return base + path;
  };
