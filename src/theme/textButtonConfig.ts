/*
 * Sizes of text buttons: label type, underline and icon.
 */
import type { TextTypeName } from './textTypes';

type TextButtonSize = {
  textVariant: TextTypeName;
  /**
   * Not scaled by the gutter, unlike the icon's measures.
   */
  underlineHeight: number;
  /** How far below the label the underline ends. */
  underlineOffset: number;
  iconsize: number;
  iconPadding: number;
};

export type TextButtonSizeName = 'small' | 'regular' | 'medium';

export function getTextButtonConfig(gutter: number) {
  // Shared by `small` and `regular`: at a gutter of 16, an icon of 20 with 8 beside it, against 24
  // and 12 for `medium`.
  const small = { iconsize: 1.25 * gutter, iconPadding: 0.5 * gutter };
  const sizes: Record<TextButtonSizeName, TextButtonSize> = {
    small: { textVariant: 'cta3', underlineHeight: 1, underlineOffset: 0, ...small },
    regular: { textVariant: 'cta2', underlineHeight: 2, underlineOffset: 2, ...small },
    medium: {
      textVariant: 'cta1',
      underlineHeight: 2,
      underlineOffset: 2,
      iconsize: 1.5 * gutter,
      iconPadding: 0.75 * gutter,
    },
  };
  return { sizes };
}
