/*
 * Checks the list of items behind the tab and the belt texts, without rendering anything. outline
 * squeezes a list into one line of text, so that a whole tab can be compared at a glance.
 */
import { expect, test } from 'vitest';
import type { ElementReward, StoneCategory } from '../../store/resources/records/rewards';
import { goalsAwayText, goalsForBeltText, nextBeltStatusText } from './texts';
import { getFlatListItems, type WinsItem } from './winsItems';

/**
 * The records have nothing but a name and are cast to T, because the rows are merely counted.
 */
const named = <T>(count: number) => Array.from({ length: count }, (_, n) => ({ name: `${n}` })) as T[];

/** "Gems 3 1": a title, and how many tiles its rows have; "#" for a lock. */
const outline = (items: WinsItem[]) =>
  items
    .flatMap((item) => {
      if (item.type === 'title') return `${item.heading}${item.locked ? '#' : ''}`;
      if (item.type === 'belt') return 'belt row';
      return item.type === 'separator' ? [] : String(item.data.length);
    })
    .join(' ');

test('sections, rows of three, and locks', () => {
  const summary = {
    stones: named<StoneCategory>(4),
    belts: [{ program_id: 1, last_achieved: 'Green' }],
    elements: named<ElementReward>(7),
    chips: [],
  };
  // Four stones make rows of 3 and 1, seven elements rows of 3, 3 and 1; without chips only their
  // title is left.
  expect(outline(getFlatListItems(summary, 0, true))).toBe('Gems 3 1 Green belt belt row elements 3 3 1 chips');
  // An empty summary keeps all four titles and the belt row. Gems stay open without enrolment.
  expect(outline(getFlatListItems({}, 4.25, false))).toBe('Gems belt# belt row elements# chips#');
  expect(getFlatListItems({}, 4.25, false).at(-1)).toEqual({ type: 'separator', background: 'WHITE', heightX: 4.25 });
});

test.each([
  [0, 'Black', 'You have earned all the belts!'],
  [3, 'Green', 'Next belt: 3 goals away'],
  [1, null, 'Next belt: 1 goal away'],
  [null, 'Green', 'You have no belts earned'],
])('%s goals to go, last belt %s', (goals, last, text) => expect(nextBeltStatusText(goals, last)).toBe(text));

test('one goal is a goal', () => {
  expect([goalsForBeltText(true, 12), goalsForBeltText(false, 1)]).toEqual(['Mastered 12 goals', 'Master 1 goal']);
  expect([goalsAwayText(1), goalsAwayText(6)]).toEqual(['1 goal away', '6 goals away']);
});
