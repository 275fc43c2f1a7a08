/*
 * Derives the app's basic measures from a screen size. Width picks a scale, the scale sets the
 * gutter, and most other measures are multiples of that gutter.
 */
import { PixelRatio } from 'react-native';

export type Size = { width: number; height: number };

function getScale(width: number) {
  // Both limits belong to the lower step: 480 still has scale 1, and 800 still has 1.25.
  if (width > 800) return 1.3;
  return width > 480 ? 1.25 : 1;
}

/**
 * A width of 600 gives a gutter of 20, a gap of 25 and icons of 30.
 */
export function getBaseLayout(width: number) {
  const scale = getScale(width);
  return { GUTTER: 16 * scale, GAP: 20 * scale, ICON_NORMAL: 24 * scale, IMAGE_RATIO: scale };
}

/** The centred column that content stands in. */
export function getContainerWidth(width: number) {
  // The column jumps here: at 560 it is still 480 wide, at 561 it is 560.
  if (width > 560) return 560;
  return Math.min(width, 480);
}

/** Which of a picture's three files suits the screen. */
function getPixelRatio(density: number) {
  if (density >= 2.5) return 3;
  return density < 1.5 ? 1 : 2;
}

export function getLayout({ width, height }: Size) {
  const base = getBaseLayout(width);
  const { GUTTER } = base;
  return {
    ...base,
    CONTAINER_WIDTH: getContainerWidth(width),
    DEVICE_WIDTH: width,
    DEVICE_HEIGHT: height,
    APP_BAR_HEIGHT: 3.5 * GUTTER,
    MODAL_GUTTER: 1.5 * GUTTER,
    BOTTOM_SHEET_BORDER_RADIUS: GUTTER,
    BOTTOM_SHEET_DRAG_HANDLER_HEIGHT: 2 * GUTTER,
    HOME_TABS_HEIGHT: 3.5 * GUTTER,
    HOME_TABS_HEADER_HEIGHT: 3.5 * GUTTER,
    TABS_HEIGHT: 2.5 * GUTTER,
    BTN_DEPTH: 0.25 * GUTTER,
    PIXEL_RATIO: getPixelRatio(PixelRatio.get()) as 1 | 2 | 3,
  };
}

export type Layout = ReturnType<typeof getLayout>;
