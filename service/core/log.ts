import type { IncomingHttpHeaders } from 'node:http';
import { parsePhoneNumber } from 'libphonenumber-js/min';
import type { Fields, Query } from './endpoint.ts';

export type Entry = {
  n: number;
  at: number;
  method: string;
  path: string;
  query: Query;
  headers: IncomingHttpHeaders;
  body: unknown;
  /** Null while the answer is awaited, 0 when the connection was cut. */
  status: number | null;
  suspect: string[];
};

export class Log {
  #entries: Entry[] = [];

  add(entry: Omit<Entry, 'n' | 'status'>) {
    const added: Entry = { n: this.#entries.length + 1, status: null, ...entry };
    this.#entries.push(added);
    return added;
  }

  after(n: number) {
    return this.#entries.slice(n);
  }
}

const OWN_HEADERS = ['app-type', 'user-type', 'access-token', 'current-student-id', 'learnosity-host'];
const SLIPS = /\b(undefined|null|NaN|fake-id)\b|\/\//;

/** Marks of a request that a sound app never sends. */
export function suspectsIn(url: string, headers: IncomingHttpHeaders, childIds: string[] | undefined) {
  const found: string[] = [];
  const slip = SLIPS.exec(url)?.[0];
  if (slip) found.push(`path has "${slip}"`);
  for (const name of OWN_HEADERS) {
    const inHeader = SLIPS.exec(String(headers[name] ?? ''))?.[0];
    if (inHeader) found.push(`${name} has "${inHeader}"`);
  }
  if (headers['app-type'] !== 'PENDRA') found.push(`app-type is ${headers['app-type'] ?? 'missing'}`);
  const child = headers['current-student-id'];
  if (child !== undefined && childIds && !childIds.includes(String(child)))
    found.push(`current-student-id ${child} is no child of this account`);
  return found;
}

/** A number and its dial code, each where it belongs: else a code goes to a stranger, or to nobody. */
export function wrongNumbersIn(body: Fields) {
  const said = [body, body.attributes, body.parent] as ({ phone?: string; country_code?: string } | undefined)[];
  return said.flatMap(({ phone, country_code: code } = {}) => {
    if (!phone || !code) return [];
    const number = parsePhoneNumber(`+${code}${phone}`);
    return number?.isValid() && number.countryCallingCode === code ? [] : [`+${code} ${phone} is no number`];
  });
}
