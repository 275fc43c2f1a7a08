/*
 * Checks which edits of a child's fields count as changes and what is sent for them, along with
 * the rules for duplicate names, unreadable dates and the default birthday.
 */
import { expect, test } from 'vitest';
import type { StudentRecord } from '../../constants/records';
import { changesOf, fieldsOf, getDefaultDOBDate, hasChanged, isNameTaken } from './profile';

/**
 * The cast lets a test give only the fields it needs.
 */
const child = (record: object) => record as StudentRecord;
const ASHA = child({ id: 'st-1', name: 'Asha', grade: '0', school: null, board: null, date_of_birth: null });

/**
 * Grade 3 replaces the parsed 0, so that the case with a grade of 0 is a real change.
 */
const BEFORE = { ...fieldsOf(ASHA), school: 'Hill', board: 'IB', grade: 3 };

test.each([
  ['a name, as typed', { name: 'Asha ' }, { name: 'Asha ' }],
  ['a grade of 0', { grade: 0 }, { grade: 0 }],
  ['a first date', { dob: '2020-03-05' }, { date_of_birth: '2020-03-05' }],
  ['a school that is gone', { school: undefined, board: null }, { school_name: '', board: '' }],
])('sends %s, and nothing else', (_, change, sent) => {
  expect(changesOf({ ...BEFORE, ...change }, BEFORE)).toEqual(sent);
});

// The record has null for school and board; null, undefined and an empty text all become an empty
// text before they are compared.
test('nothing and null are the same: there is nothing to save', () => {
  const before = fieldsOf(ASHA);
  expect(hasChanged({ ...before, school: undefined, board: '', grade: 0, dob: undefined }, before)).toBe(false);
});

// The name equals the first known set but not the second, and one difference is enough.
test('what a lost save may have stored goes out again, also when it is typed back', () => {
  expect(changesOf(BEFORE, BEFORE, { ...BEFORE, name: 'Ash' })).toEqual({ name: 'Asha' });
});

// The last two children have no name, so a blank entry must not match them.
test("refuses another child's name, whatever its capitals and blanks, and allows the own one", () => {
  const family = [ASHA, child({ id: 'st-2', name: 'Ben Rao' }), child({ id: 'st-3' }), child({ id: 'st-4', name: '' })];
  expect(isNameTaken(family, 'st-1', ' ben RAO ')).toBe(true);
  expect(isNameTaken(family, 'st-2', 'BEN rao')).toBe(false);
  expect(isNameTaken(family, 'st-1', ' ')).toBe(false);
});

test('a date that cannot be read counts as none', () => {
  expect(fieldsOf(child({ ...ASHA, date_of_birth: 'soon' }))).toEqual(fieldsOf(ASHA));
});

// 3 + 5 = 8 years before January 2027 is January 2019.
test('a child in grade 3 was born about eight years ago', () => {
  expect(getDefaultDOBDate(3, new Date(2027, 0, 12)).getFullYear()).toBe(2019);
});
