/*
 * Sizes, line heights and face names of the older text. The numbers depend on the window's width,
 * the names do not.
 */
import { windowSize } from '../device/windowSize';

const SIZES = { small: 11, normal: 14, medium: 16, large: 19, xlarge: 24, xxlarge: 32, xxxlarge: 40 };
const LINE_HEIGHTS = { small: 16, normal: 20, medium: 20, large: 24, xlarge: 32, xxlarge: 40, xxxlarge: 48 };

export type FontSizeName = keyof typeof SIZES;
type Sizes = Record<FontSizeName, number>;

const each = (sizes: Sizes, change: (size: number) => number) =>
  Object.fromEntries(Object.entries(sizes).map(([name, size]) => [name, change(size)])) as Sizes;

/** Sizes and line heights of the older text. On tablets the lines grow more than the letters. */
export function getFont(width: number) {
  // Up to and including 480 the tables are returned as they are. For `medium`, 16 on 20, a width
  // of 600 gives 18 on 22, as 22.5 is rounded down, and a width of 1000 gives 20 on 26.
  if (width <= 480) return { DEFAULT: 'athletics', SIZES, LINE_HEIGHTS } as const;
  const [letters, lines] = width > 800 ? [1.25, 1.3] : [1.125, 1.125];
  return {
    DEFAULT: 'athletics',
    SIZES: each(SIZES, (size) => size * letters),
    LINE_HEIGHTS: each(LINE_HEIGHTS, (line) => Math.floor(line * lines)),
  } as const;
}

/**
 * Measured once at load; a window that changes its width later keeps these sizes.
 */
export const FONT = getFont(windowSize().width);

/** Upright face, italic face: there are no italic files, so both are the same. */
const face = (name: string) => [name, name] as const;

/**
 * A full face name is FAMILY followed by a weight's entry, as in `Athletics-Bold`. The families
 * don't offer the same weights: `semibold` is only in quicksand, `black` only in athletics.
 */
export const FONTS = {
  quicksand: {
    FAMILY: 'Quicksand-',
    WEIGHTS: {
      light: face('Light'),
      normal: face('Regular'),
      medium: face('Medium'),
      semibold: face('SemiBold'),
      bold: face('Bold'),
    },
  },
  athletics: {
    FAMILY: 'Athletics-',
    WEIGHTS: {
      light: face('Light'),
      normal: face('Regular'),
      medium: face('Medium'),
      bold: face('Bold'),
      black: face('Black'),
    },
  },
  usans: {
    FAMILY: 'UntitledSans-',
    WEIGHTS: { normal: face('Regular'), medium: face('Medium') },
  },
} as const;
