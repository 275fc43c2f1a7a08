/*
 * Works out where a child is in a sheet, which questions lie before and after, and which tiles are
 * shown. A sheet is a list of items, each with its own questions, so a place is a pair of indexes.
 * `getPosition` first pulls the page's place into range and then looks up the neighbours, while
 * the tiles are first cut to what may be seen and then put in rows. Nothing here keeps state or
 * changes the lists it is given.
 */
import type { PlayerNavigation, PlayerQuestion } from './protocol';

type Items = PlayerNavigation['items'];
export type PlacedQuestion = PlayerQuestion & { itemIndex: number; questionIndex: number };

/**
 * A place outside the sheet, -1 included, gives undefined, so the callers need no range checks of
 * their own.
 */
const at = (items: Items, itemIndex: number, questionIndex: number): PlacedQuestion | undefined => {
  const question = items[itemIndex]?.questions[questionIndex];
  return question && { ...question, itemIndex, questionIndex };
};

export const getCurrentQuestion = at;

/**
 * From the first question of an item it goes back to the last one of the item before: from 1, 0 to
 * 0, 1 if item 0 has two questions. At the very start both indexes become -1, and nothing is
 * found.
 */
export const getPreviousQuestion = (items: Items, itemIndex: number, questionIndex: number) =>
  questionIndex > 0
    ? at(items, itemIndex, questionIndex - 1)
    : at(items, itemIndex - 1, (items[itemIndex - 1]?.questions.length ?? 0) - 1);

export const getNextQuestion = (items: Items, itemIndex: number, questionIndex: number) =>
  at(items, itemIndex, questionIndex + 1) ?? at(items, itemIndex + 1, 0);

/**
 * Of two entries, 99 becomes 1 and -4 becomes 0. An empty or missing list gives 0, since the outer
 * `Math.max` catches its -1.
 */
const nearest = (index: number, { length }: readonly unknown[] = []) => Math.max(0, Math.min(index, length - 1));

/** Where the child is in the sheet, and where the arrows lead. The page may name a place that the sheet doesn't have. */
export function getPosition({ items, ...place }: PlayerNavigation, navigationMode?: string) {
  const itemIndex = nearest(place.itemIndex, items);
  const questionIndex = nearest(place.questionIndex, items[itemIndex]?.questions);
  const current = getCurrentQuestion(items, itemIndex, questionIndex);
  const previous = getPreviousQuestion(items, itemIndex, questionIndex);
  const next = getNextQuestion(items, itemIndex, questionIndex);
  // An arrow needs a neighbour that is loaded, not just one that exists. Only the way forward
  // depends on the current question; the way back stays open in LINEAR mode.
  return {
    itemIndex,
    questionIndex,
    previous,
    next,
    totalItems: items.length,
    lonelyQuestion: items[itemIndex]?.questions.length === 1,
    backwardDisabled: !previous?.loaded,
    forwardDisabled: !next?.loaded || (navigationMode === 'LINEAR' && !current?.completed),
  };
}
export type Position = ReturnType<typeof getPosition>;

/** 3 as 04: people count from one. */
export const itemNumber = (itemIndex: number) => String(itemIndex + 1).padStart(2, '0');

/** Who has to go in order sees the way as far as the first open item. */
export function getShownItems(items: Items, navigationMode?: string): Items {
  // This is -1 when all items are completed, and then the whole list is shown.
  const open = items.findIndex(({ completed }) => !completed);
  return navigationMode === 'LINEAR' && open >= 0 ? items.slice(0, open + 1) : items;
}

const IN_A_ROW = 3;

export const getGroups = (items: Items) =>
  Array.from({ length: Math.ceil(items.length / IN_A_ROW) }, (_, group) => {
    // The index of the row's first item in the list. Adding a tile's place in its row gives the
    // tile's own index; the last row may be shorter.
    const baseIndex = group * IN_A_ROW;
    return { id: `group-${baseIndex}`, baseIndex, items: items.slice(baseIndex, baseIndex + IN_A_ROW) };
  });
