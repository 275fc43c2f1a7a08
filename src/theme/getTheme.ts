/*
 * Gathers constant tables and size-dependent configs into the one object that components read as
 * their theme.
 */
import { DefaultTheme } from '@react-navigation/native';
import { BTN, BTNS } from './btn';
import { getButtonConfig } from './buttonConfig';
import { type CLRS, getColors } from './clrs';
import { COLORS } from './colors';
import { FONT, FONTS } from './fonts';
import { getLayout, type Size } from './getLayout';
import { getInputConfig } from './inputConfig';
import { CARD, TEXT } from './olderTables';
import { getTextButtonConfig } from './textButtonConfig';
import { TEXT_INPUT } from './textInput';
import { getTextTypes } from './textTypes';

/**
 * Spreading copies the library's default theme, which is shared, and replaces only the background.
 */
export function getNavigation(colors: typeof CLRS) {
  return { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: colors.BLACK } };
}

/**
 * `size` reaches only LAYOUT, TXT and the configs built from the gutter. BTN, FONT and TEXT_INPUT
 * were fixed when their modules loaded. The height matters to DEVICE_HEIGHT alone.
 */
export function getTheme(size: Size) {
  const layout = getLayout(size);
  const colors = getColors();
  return {
    COLORS,
    TEXT,
    CARD,
    FONT,
    FONTS,
    TEXT_INPUT,
    BTN,
    BTNS,
    LAYOUT: layout,
    CLRS: colors,
    TXT: getTextTypes(size.width),
    INPUT: getInputConfig(layout.GUTTER),
    BUTTON: getButtonConfig(layout.GUTTER),
    TEXT_BUTTON: getTextButtonConfig(layout.GUTTER),
    NAVIGATION: getNavigation(colors),
  };
}

export type Theme = ReturnType<typeof getTheme>;
