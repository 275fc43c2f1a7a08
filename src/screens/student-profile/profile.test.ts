import { expect, test } from 'vitest';
import type { StudentRecord } from '../../constants/records';
import { fieldsOf, getDefaultDOBDate, hasChanged, isNameTaken, studentUpdateBody } from './profile';

const child = (record: object) => record as StudentRecord;
const ASHA = child({ id: 'st-1', name: 'Asha', grade: '0', school: null, board: null, date_of_birth: null });

test('sends a grade of 0, and no date that nobody picked', () => {
  expect(studentUpdateBody(fieldsOf(ASHA)).attributes).toEqual({ name: 'Asha', grade: 0, school_name: '', board: '' });
});

test('notices changes, but not null for nothing', () => {
  const before = fieldsOf(ASHA);
  expect(hasChanged({ ...before, school: undefined }, before)).toBe(false);
  expect(hasChanged({ ...before, dob: '2020-03-05' }, before)).toBe(true);
});

test("refuses another child's name, whatever its capitals and blanks, and allows the own one", () => {
  const family = [ASHA, child({ id: 'st-2', name: 'Ben Rao' }), child({ id: 'st-3' }), child({ id: 'st-4', name: '' })];
  expect(isNameTaken(family, 'st-1', ' ben RAO ')).toBe(true);
  expect(isNameTaken(family, 'st-2', 'BEN rao')).toBe(false);
  expect(isNameTaken(family, 'st-1', ' ')).toBe(false);
});

test('a date that cannot be read counts as none', () => {
  expect(fieldsOf(child({ ...ASHA, date_of_birth: 'soon' }))).toEqual(fieldsOf(ASHA));
});

test('a child in grade 3 was born about eight years ago', () => {
  expect(getDefaultDOBDate(3, new Date(2027, 0, 12)).getFullYear()).toBe(2019);
});
