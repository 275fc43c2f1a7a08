/*
 * Describes buttons in two independent halves: sizes, which grow with the gutter passed in, and
 * variants, which name colours for three states. Any size can go with any variant. Colours remain
 * names here, to be looked up in the palette by whoever draws the button.
 */
import type { ColorName } from './clrs';
import type { TextTypeName } from './textTypes';

export type ButtonState = 'inactive' | 'active' | 'disabled';
type Colors = Record<ButtonState, ColorName>;
type Variant = { backgroundColorName: Colors; colorName: Colors; borderColorName: Colors };

/**
 * Takes the states by position, so each row of a variant reads inactive, active, disabled.
 */
const colors = (inactive: ColorName, active: ColorName, disabled: ColorName): Colors => ({
  inactive,
  active,
  disabled,
});

/**
 * `satisfies` checks the entries but keeps their keys, so ButtonVariantName is a union of these
 * names and not just string. Every config returned shares this one table, so it must not be
 * modified.
 */
const VARIANTS = {
  primary: {
    backgroundColorName: colors('YELLOW_4', 'BLACK', 'GREY_3'),
    colorName: colors('BLACK', 'WHITE', 'BLACK'),
    borderColorName: colors('BLACK', 'BLACK', 'GREY_3'),
  },
  secondary: {
    backgroundColorName: colors('WHITE', 'BLACK', 'GREY_3'),
    colorName: colors('BLACK', 'WHITE', 'BLACK'),
    borderColorName: colors('BLACK', 'BLACK', 'GREY_3'),
  },
  'secondary-inverted': {
    backgroundColorName: colors('TRANSPARENT', 'WHITE', 'GREY_3'),
    colorName: colors('WHITE', 'BLACK', 'BLACK'),
    borderColorName: colors('WHITE', 'BLACK', 'GREY_3'),
  },
  blue: {
    backgroundColorName: colors('BLUE_4', 'WHITE', 'GREY_3'),
    colorName: colors('WHITE', 'BLUE_6', 'BLUE_6'),
    borderColorName: colors('BLUE_6', 'BLUE_6', 'GREY_3'),
  },
  green: {
    backgroundColorName: colors('GREEN_4', 'WHITE', 'GREY_3'),
    colorName: colors('WHITE', 'GREEN_4', 'GREEN_6'),
    borderColorName: colors('GREEN_6', 'GREEN_6', 'GREY_3'),
  },
} satisfies Record<string, Variant>;

type ButtonSize = {
  height: number;
  paddingHorizontal: number;
  textVariant: TextTypeName;
  iconsize: number;
  iconPadding: number;
};

export type ButtonVariantName = keyof typeof VARIANTS;
export type ButtonSizeName = 'xsmall' | 'small' | 'regular' | 'medium' | 'large';

export function getButtonConfig(gutter: number) {
  // Numbers are multiples of the gutter. At 16, `small` gets a height of 40, padding of 24, an
  // icon of 20 and 12 beside it.
  const size = (
    height: number,
    paddingHorizontal: number,
    textVariant: TextTypeName,
    iconsize: number,
    iconPadding: number,
  ): ButtonSize => ({
    height: height * gutter,
    paddingHorizontal: paddingHorizontal * gutter,
    textVariant,
    iconsize: iconsize * gutter,
    iconPadding: iconPadding * gutter,
  });
  // From `regular` upwards only the height differs: 48, 56 and 64 at a gutter of 16.
  const sizes: Record<ButtonSizeName, ButtonSize> = {
    xsmall: size(2, 1, 'cta2', 1.25, 0.5),
    small: size(2.5, 1.5, 'cta2', 1.25, 0.75),
    regular: size(3, 1.5, 'cta1', 1.5, 1),
    medium: size(3.5, 1.5, 'cta1', 1.5, 1),
    large: size(4, 1.5, 'cta1', 1.5, 1),
  };
  return { sizes, variants: VARIANTS as Record<ButtonVariantName, Variant> };
}
