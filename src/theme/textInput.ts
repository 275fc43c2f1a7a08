/*
 * Looks of the older text inputs, fixed at load.
 */
import { COLORS } from './colors';
import { LAYOUT } from './layout';

const { GUTTER, GAP } = LAYOUT;

/**
 * `large` follows GAP, not GUTTER: 85 against 48 for `normal` at scale 1.
 */
export const TEXT_INPUT = {
  BORDER_COLOR: { normal: COLORS.GRAY_XXLIGHT, focused: COLORS.SKY_DARK, error: COLORS.HEART },
  BORDER_RADIUS: { normal: GUTTER, small: 0.75 * GUTTER },
  GUTTER: { normal: GUTTER, small: 0.75 * GUTTER },
  HEIGHT: { large: 4.25 * GAP, normal: 3 * GUTTER, small: 2.5 * GUTTER },
  FONT_SIZE: { normal: 'medium', small: 'small' },
} as const;
