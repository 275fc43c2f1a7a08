/*
 * Checks the pure helpers that order, find and group electives and work out progress. Small
 * records with one-letter ids stand in for full ones, and ids joins them into a string, so that an
 * order can be compared at a glance.
 */
import { expect, test } from 'vitest';
import type { ElectiveRecord } from '../../store/resources/electives';
import {
  getElectiveDataFromAllElectives,
  getElectivesData,
  getElectivesGroupedbyCourseName,
  getProgress,
} from './electivesData';

/**
 * Leaving out is_recommended gives a record with no user_program at all, which is a different case
 * from one that says false.
 */
const elective = (id: string, is_recommended?: boolean, course_name = 'X') =>
  ({
    tov_program: { id },
    course: { course_name },
    user_program: is_recommended === undefined ? undefined : { is_recommended },
  }) as ElectiveRecord;
const ids = (list: ElectiveRecord[]) => list.map(({ tov_program }) => tov_program.id).join('');

const CURRICULUM = {
  unassigned_programs: [elective('B', true), elective('A'), elective('C', true)],
  active_programs: [elective('D'), elective('E')],
  completed_programs: [elective('F')],
};

// B and C are recommended and keep their own order, A follows, then the active D and E. F is
// completed and so isn't offered.
test('offers recommended ones first, then the others, then the active ones', () => {
  expect(ids(getElectivesData(CURRICULUM))).toBe('BCADE');
  expect(ids(getElectivesData(CURRICULUM, 'C'))).toBe('BADE');
  expect(getElectivesData(undefined)).toEqual([]);
});

test('finds an elective wherever it stands, the active record first', () => {
  // A also stands among the unassigned ones. Comparing with toBe asks for this very object, so a
  // match on the id alone wouldn't pass.
  const active = elective('A', true);
  expect(getElectiveDataFromAllElectives({ ...CURRICULUM, active_programs: [active] }, 'A')).toBe(active);
  expect(getElectiveDataFromAllElectives(CURRICULUM, 'F')).toBeDefined();
  expect(getElectiveDataFromAllElectives(CURRICULUM, 'Z')).toBeUndefined();
});

test('groups the catalogue by course, in the order the courses come', () => {
  // An object would list the key "7" before "Y"; the expected order holds only if insertion order
  // is kept.
  const list = [elective('a', false, 'Y'), elective('b', true, '7'), elective('c', true, 'Y')];
  const groups = getElectivesGroupedbyCourseName({ unassigned_programs: list });
  expect([...groups].map(([name, group]) => name + ids(group))).toEqual(['Yac', '7b']);
});

test.each([
  [{ total: 8, completed: 2 }, 25],
  [{ total: 0, completed: 0 }, 0],
  [{ completed: 3 }, 0],
  [undefined, 0],
])('%j is %i per cent', (progress, expected) => expect(getProgress(progress)).toBe(expected));
