/*
 * Makes the simulated records behind the screen templates and reshapes them for display.
 * getUpdatedState moves a record to a new state, filling it with random rows when processed;
 * getResources hands records over for their status, while getRows and getSections flatten and
 * group their data. All of them return new values or pass records through, and none changes a
 * record it is given.
 */
import { uuid1 } from '../../../device/random';
import type { ResourceRecord } from '../../../store/requests';

export type DummyRow = { id: string; value: string; category: string };
/**
 * All fields are optional, so an empty object is a valid record: one with no state and no rows.
 */
export type Simulated = Partial<Omit<ResourceRecord, 'data'>> & { data?: DummyRow[] };

/**
 * The one list of states: the State type and the widget's radio buttons both derive from it.
 */
export const STATES = ['processing', 'processed', 'failed', 'stale'] as const;
export type State = (typeof STATES)[number];

/**
 * Shared by several callers as one object, so it must not be mutated.
 */
export const DEFAULT_RESOURCE: Simulated = {};

const SENTENCES = [
  'Lorem ipsum dolor sit amet.',
  'Consectetur adipiscing elit sed do.',
  'Eiusmod tempor incididunt ut labore.',
  'Et dolore magna aliqua.',
  'Ut enim ad minim veniam.',
  'Quis nostrud exercitation ullamco.',
  'Laboris nisi ut aliquip ex ea.',
  'Duis aute irure dolor.',
  'Excepteur sint occaecat cupidatat.',
  'Sunt in culpa qui officia.',
];
const CATEGORIES = [1, 2, 3, 4, 5].map((number) => `Category ${number}`);

/**
 * Scaling by length - 1 keeps the rounded index in range: for ten texts, 0 to 9. The list must not
 * be empty.
 */
const anyOf = (texts: string[]) => texts[Math.round(Math.random() * (texts.length - 1))] as string;

/**
 * Rows are drawn afresh at each call, so two calls with the same length give different content.
 */
export const getDummyData = (length: number): DummyRow[] =>
  Array.from({ length }, () => ({ id: uuid1(), value: anyOf(SENTENCES), category: anyOf(CATEGORIES) }));

/** The record as a request in this state leaves it; what it holds stays until there is something new. */
export const getUpdatedState = (record: Simulated, state: State, dataLength: number): Simulated => ({
  ...record,
  isProcessing: state === 'processing',
  isProcessed: state === 'processed',
  isProcessingFailed: state === 'failed',
  isStale: state === 'stale',
  ...(state === 'processed' && { data: getDummyData(dataLength) }),
});

/** As screens hand them over: one record as it is, several or none as a list. */
export function getResources(r1?: Simulated, r2?: Simulated) {
  // Absent records are dropped first, so a lone r2 is handed over just as a lone r1 would be.
  const records = [r1, r2].filter((record) => record !== undefined) as ResourceRecord[];
  const [only] = records;
  return records.length === 1 && only ? only : records;
}

export type MarkedRow = DummyRow & { resource: 'r1' | 'r2' };

/**
 * All rows of r1 come before those of r2, each marked with its source. A record that is missing or
 * has no data adds no rows.
 */
export const getRows = (r1?: Simulated, r2?: Simulated): MarkedRow[] => [
  ...(r1?.data ?? []).map((row) => ({ ...row, resource: 'r1' as const })),
  ...(r2?.data ?? []).map((row) => ({ ...row, resource: 'r2' as const })),
];

export type Section = { id: string; title: string; data: MarkedRow[] };

/** By category, in the order in which the categories first come. */
export function getSections(rows: readonly MarkedRow[]): Section[] {
  // A Map keeps the order of first insertion, and setting a known key again doesn't move it. Rows
  // of categories two, one, two thus give section two with both its rows, then section one.
  const sections = new Map<string, Section>();
  for (const row of rows) {
    const known = sections.get(row.category) ?? { id: row.category, title: row.category, data: [] };
    known.data.push(row);
    sections.set(row.category, known);
  }
  return [...sections.values()];
}
