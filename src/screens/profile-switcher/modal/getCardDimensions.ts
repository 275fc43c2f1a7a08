import { MAX_STUDENTS_LIMIT } from '../../../constants/limits';

/** In gutters. */
export const ROW_HEIGHT = 2.25;

type Layout = { GUTTER: number; CONTAINER_WIDTH: number };

/** As wide as the switcher in the header; as high as the children and "Add New" need, three rows at most. */
export function getCardDimensions(children: number, { GUTTER, CONTAINER_WIDTH }: Layout) {
  const rows = Math.min(children + 1, MAX_STUDENTS_LIMIT);
  return { width: 0.575 * CONTAINER_WIDTH, height: (ROW_HEIGHT * rows + (rows - 1) + 2) * GUTTER };
}
