/*
 * Text colours and card looks that are the same at every screen size.
 */
import { platform } from '../device/platform';
import { COLORS } from './colors';

export const TEXT = {
  PADDING: 4,
  COLORS: {
    normal: COLORS.TEXT_REGULAR,
    light: COLORS.TEXT_LIGHT,
    lighter: COLORS.TEXT_LIGHTER,
    primary: COLORS.SKY_DARK,
    white: COLORS.WHITE,
    black: COLORS.BLACK,
  },
};

/**
 * The platform is asked once, at load, to choose the elevation.
 */
export const CARD = {
  elevation: platform.os() === 'ios' ? 8 : 3,
  borderRadius: 12,
  backgroundColor: COLORS.WHITE,
  shadowColor: COLORS.DUSTY_GRAY,
};
