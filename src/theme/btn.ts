/*
 * Measures and colour pairs of the older buttons, worked out once as the module loads, so a later
 * change of the window's size doesn't reach them.
 */
import { COLORS } from './colors';
import { LAYOUT } from './layout';
import { toRGBA } from './toRGBA';

const { GUTTER } = LAYOUT;

/**
 * With a gutter of 16 the heights are 48, 40, 32 and 24. Each radius is more than half its height,
 * 40 against 24 for `normal`, which makes the ends fully round. Keep that relation when changing
 * either row.
 */
export const BTN = {
  HEIGHT: { normal: 3 * GUTTER, small: 2.5 * GUTTER, xsmall: 2 * GUTTER, xxsmall: 1.5 * GUTTER },
  BORDER_RADIUS: { normal: 2.5 * GUTTER, small: 2.5 * GUTTER, xsmall: 1.75 * GUTTER, xxsmall: 1.75 * GUTTER },
  GUTTER: { normal: 2 * GUTTER, small: 1.5 * GUTTER, xsmall: GUTTER, xxsmall: GUTTER },
  FONT_SIZE: { normal: 'medium', small: 'medium', xsmall: 'smaller', xxsmall: 'smaller' },
  FONT_WEIGHT: { normal: 'bold', small: 'semibold', xsmall: 'bold', xxsmall: 'bold' },
} as const;

/** Base colour first, face colour second. */
export const BTNS = {
  primary: { TEXT_COLOR: COLORS.WHITE, BG_COLORS: [COLORS.SUN_DARK, COLORS.SUN] },
  secondary: { TEXT_COLOR: COLORS.WHITE, BG_COLORS: [COLORS.SKY_XDARK, COLORS.SKY_DARK] },
  'milky-secondary': { TEXT_COLOR: COLORS.SKY_DARK, BG_COLORS: [COLORS.SKY_DARK, COLORS.WHITE] },
  'milky-green': { TEXT_COLOR: COLORS.CARIBBEAN_GREEN, BG_COLORS: [COLORS.AERO_BLUE, COLORS.WHITE] },
  'milky-gray': {
    TEXT_COLOR: toRGBA(COLORS.BLACK, 0.3) as string,
    BG_COLORS: [toRGBA(COLORS.BLACK, 0.12) as string, COLORS.WHITE],
  },
  'milky-yellow': { TEXT_COLOR: COLORS.SUN, BG_COLORS: [COLORS.SUN, COLORS.WHITE] },
} as const;
