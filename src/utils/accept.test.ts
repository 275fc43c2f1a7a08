/*
 * Tries out shapes, functions that take an unknown value and return what is usable of it, or
 * UNFIT. The table is mostly about how far a fault spreads: an optional field is dropped, a needed
 * one spoils its record, a list leaves out the entry, and `every` refuses the whole list.
 */
import { expect, test } from 'vitest';
import {
  anything,
  byKey,
  day,
  every,
  flag,
  id,
  list,
  moment,
  must,
  nullOr,
  number,
  oneOf,
  part,
  places,
  record,
  something,
  text,
  UNFIT,
} from './accept';

const sheet = record({ id: must(id), title: text, done: flag });
const chapter = record({ name: must(text), sheets: must(list(sheet)), tests: list(sheet) });
/**
 * Inside `places` an entry that doesn't fit becomes an empty record, so `{ level: 2 }` keeps its
 * index of 1.
 */
const figure = record({ level: must(number) });
/**
 * Null and absence differ here: null becomes undefined, a missing field becomes the 0 given as
 * second argument.
 */
const trial = record({ accuracy: nullOr(number, 0) });
/**
 * A missing `part` is filled in at each depth, so readers can reach `teacher.pets` without checks.
 */
const report = record({ teacher: part(record({ name: text, pets: part(record({ cat: text })) })) });
/**
 * A kind must be listed: `toString` is refused although plain objects inherit a property of that
 * name.
 */
const card = oneOf('kind', { A: record({ data: must(sheet) }), B: record({}) });

test.each([
  ['a text for a number', number, '5', UNFIT],
  ['a number for an id', id, 5, 5],
  ['null for a record', record({}), null, UNFIT],
  ['a list for a record', record({}), [], UNFIT],
  ['a record for a list', list(id), {}, UNFIT],
  ['a record without what it needs', chapter, { sheets: [] }, UNFIT],
  ['a need of its record that is strange', chapter, { name: 'I', sheets: {} }, UNFIT],
  ['a strange entry, left out alone', list(sheet), [{ id: 1 }, null, {}, { id: 2 }], [{ id: 1 }, { id: 2 }]],
  ['a strange entry where all are needed', every(sheet), [{ id: 1 }, {}], UNFIT],
  ['null, and a strange value, that may be missing', sheet, { id: 1, title: null, done: 'yes' }, { id: 1 }],
  ['a date that no calendar has', moment, 1e15, UNFIT],
  ['a day that can’t be read', day, '2027-13-45', UNFIT],
  ['a day that no month has, though engines read it as a later one', day, '2027-02-30', UNFIT],
  ['nothing, where something goes on', something, null, UNFIT],
  ['null, where it goes back as it came', record({ id: must(anything) }), { id: null }, { id: null }],
  ['a strange entry that has its place', places(figure), ['odd', { level: 2 }, null], [{}, { level: 2 }, {}]],
  ['null that says something', trial, { accuracy: null }, { accuracy: undefined }],
  ['the same field without a word', trial, {}, { accuracy: 0 }],
  ['parts that are missing', report, { teacher: null }, { teacher: { pets: {} } }],
  ['fields that nobody named', chapter, { name: 'I', sheets: [], more: null }, { name: 'I', sheets: [], more: null }],
  ['entries by key', byKey(list(id)), { a: [1, null], b: 5, c: [] }, { a: [1], c: [] }],
  ['a card of a known kind', card, { kind: 'A', data: { id: 1 } }, { kind: 'A', data: { id: 1 } }],
  ['a card of a known kind with strange data', card, { kind: 'A', data: [] }, UNFIT],
  ['a card of another kind', card, { kind: 'toString', data: { id: 1 } }, UNFIT],
])('%s', (_, shape, value, accepted) => {
  const before = structuredClone(value);
  expect(shape(value)).toEqual(accepted);
  // The copy taken beforehand shows that a shape leaves its input untouched, even when it returns
  // something different.
  expect(value).toEqual(before);
});

test('what had not to be changed is the same object', () => {
  const whole = { id: 1, title: 'Halves', more: [null] };
  // The null title forces a copy of the second sheet, and with it of the list and the answer, but
  // not of `whole`.
  const answer = { name: 'I', sheets: [whole, { id: 2, title: null }], tests: [whole] };
  const accepted = chapter(answer);
  expect(accepted).toMatchObject({ tests: answer.tests });
  expect(accepted).toHaveProperty('sheets.0', whole);
  // Only `toBe` proves identity, since `toHaveProperty` is content with equal values. The check
  // against UNFIT narrows the type.
  expect(accepted !== UNFIT && accepted.sheets[0]).toBe(whole);
  // A second pass finds nothing to change and so returns its argument itself.
  expect(chapter(accepted)).toBe(accepted);
  expect(byKey(sheet)({ whole })).toHaveProperty('whole', whole);
});
