/*
 * Checks how sheets are grouped into sections and blocks, how the list is cut to its first blocks,
 * which sheets a block keeps and which statuses follow from them. The functions are called
 * directly on plain objects, with no screen drawn.
 */
import { expect, test } from 'vitest';
import type { ChapterSheet } from '../../store/resources/trelChapters';
import { getBlockStatus } from './blockStatus';
import { getBlockSheets, getFirstBlocks, getSections } from './sections';

/**
 * The cast lets a sheet go without its remaining fields. `other` is spread last, so it replaces a
 * whole top-level value such as permissions and does not merge into it.
 */
const sheet = (id: string, section_code: string, block_type = 'GOAL', other: object = {}) =>
  ({
    block: { id, name: id, block_type, tab_code: 'MASTERY', section_code },
    node_type: 'LEARNING',
    permissions: { can_do: { code: 'UNLOCKED' } },
    ...other,
  }) as ChapterSheet;

test('whole numbers come first, goals count from 1 in each section', () => {
  // Section 2 comes before Later although it is given after it, and blocks 7 and 12 come before
  // b3. The second b3 joins the group of the first and takes no new number; 7 is no goal and takes
  // none either, so 12 gets 0 and b3 gets 1. The EXTRA sheet is filtered out, and its section 1
  // goes with it.
  const sections = getSections([
    sheet('b3', 'Later'),
    sheet('12', 'Later'),
    sheet('7', 'Later', 'TESTS'),
    sheet('x', '2'),
    sheet('b3', 'Later'),
    { ...sheet('y', '1'), block: { ...sheet('y', '1').block, tab_code: 'EXTRA' } },
  ]);
  expect(
    sections.map(({ code, blocks }) => [code, ...blocks.map(({ blockId, goalIndex }) => [blockId, goalIndex])]),
  ).toEqual([
    ['2', ['x', 0]],
    ['Later', ['7', undefined], ['12', 0], ['b3', 1]],
  ]);
  expect(getSections(undefined)).toEqual([]);
});

test('the first blocks keep their sections and numbers', () => {
  const sections = getSections([
    sheet('a', 'I'),
    sheet('b', 'I'),
    sheet('c', 'II'),
    sheet('d', 'II'),
    sheet('e', 'III'),
  ]);
  const first = getFirstBlocks(sections, 3);
  expect(first.map(({ code, blocks }) => code + blocks.map(({ blockId }) => blockId).join(''))).toEqual(['Iab', 'IIc']);
  expect(getFirstBlocks(sections, 5)).toEqual(sections);
});

test('a locked brush-up shows nowhere, an open one does', () => {
  const locked = { node_type: 'REMEDIAL', permissions: { can_do: { code: 'LOCKED' } } };
  // The first two sheets differ only in their permissions, and b falls out by its id.
  const sheets = [sheet('a', '1', 'GOAL', locked), sheet('a', '1', 'GOAL', { node_type: 'REMEDIAL' }), sheet('b', '1')];
  expect(getBlockSheets(sheets, 'a')).toEqual([sheets[1]]);
});

const [DUE, OPTIONAL] = [{ is_optional: false }, { is_optional: true }];
const [STARTED, DONE] = [{ started_on: 1 }, { started_on: 1, completed_on: 2 }];
const NOT_YET = {};

// The first case has a due sheet completed but never started, the last one has no due sheet at
// all: both stay ADDED.
test.each([
  [
    'nothing started',
    [
      { ...DUE, ...NOT_YET },
      { ...DUE, ...NOT_YET, completed_on: 1 },
    ],
    'GOAL',
    'ADDED',
    undefined,
  ],
  [
    'under way',
    [
      { ...DUE, ...STARTED },
      { ...DUE, ...DONE },
    ],
    'GOAL',
    'IN PROGRESS..',
    undefined,
  ],
  [
    'a goal done',
    [
      { ...DUE, ...DONE },
      { ...OPTIONAL, ...STARTED },
    ],
    'GOAL',
    'MASTERED',
    'NOT_COMPLETED',
  ],
  [
    'a test done',
    [
      { ...DUE, ...DONE },
      { ...OPTIONAL, ...DONE },
    ],
    'TESTS',
    'COMPLETED',
    'COMPLETED',
  ],
  ['optional sheets only', [{ ...OPTIONAL, ...DONE }], 'GOAL', 'ADDED', 'COMPLETED'],
])('%s', (_, sheets, type, blockStatus, optionalStatus) => {
  expect(getBlockStatus(sheets, type)).toEqual({ blockStatus, optionalStatus });
});
